import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableSaveWebBookmarkScreen extends ObservableScreen {
  @observable accessor name: string;

  constructor(componentId: string, name: string) {
    super(componentId, ScreenName.SAVE_WEB_BOOK_MARK_SCREEN);
    this.name = name;
  }
}
