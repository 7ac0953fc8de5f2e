import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableMyLibraryListScreen extends ObservableScreen {
  /** The place of the list that is shown, where there are several. */
  @observable accessor tabIndex = 0;
  @observable accessor searchInput = "";

  constructor(componentId: string) {
    super(componentId, ScreenName.MY_LIBRARY_LIST_SCREEN);
  }
}
