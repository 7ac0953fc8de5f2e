import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableChatBoxScreen extends ObservableScreen {
  /** What the first short lesson has brought. */
  @observable accessor star = 0;

  constructor(componentId: string) {
    super(componentId, ScreenName.CHAT_BOX_SCREEN);
  }
}
