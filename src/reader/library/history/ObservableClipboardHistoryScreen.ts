import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { EarlierText } from "../ClipboardHistoryDelegate";

export class ObservableClipboardHistoryScreen extends ObservableScreen {
  /** A copy: the reader hears of changes when the learner goes back. */
  readonly clipBoardTextHistory;

  constructor(history: readonly EarlierText[]) {
    super();
    this.clipBoardTextHistory = observable.array([...history], { deep: false });
  }
}
