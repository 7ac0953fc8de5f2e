import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { SavedText } from "../SavedText";

export class ObservableSaveClipboardScreen extends ObservableScreen {
  @observable accessor title: string;
  @observable accessor image: string;

  constructor(
    componentId: string,
    readonly saved: SavedText,
  ) {
    super(componentId, ScreenName.SAVE_CLIP_BOARD_SCREEN);
    this.title = saved.title ?? "";
    this.image = saved.image ?? "";
  }
}
