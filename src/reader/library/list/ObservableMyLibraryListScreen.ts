import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableMyLibraryListScreen extends ObservableScreen {
  /** The place of the list that is shown, where there are several. */
  @observable accessor tabIndex = 0;
  @observable accessor searchInput = "";
}
