import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableChatBoxScreen extends ObservableScreen {
  /** What the first short lesson has brought. */
  @observable accessor star = 0;
}
