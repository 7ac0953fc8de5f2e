import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { EarlierText } from "../ClipboardHistoryDelegate";

export class ObservableClipboardHistoryScreen extends ObservableScreen {
  /** A copy: the reader hears of changes when the learner goes back. */
  readonly clipBoardTextHistory;

  constructor(componentId: string, history: readonly EarlierText[]) {
    super(componentId, ScreenName.CLIP_BOARD_HISTORY_SCREEN);
    this.clipBoardTextHistory = observable.array([...history], { deep: false });
  }
}
