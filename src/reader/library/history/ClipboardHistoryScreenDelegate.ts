import { runInAction } from "mobx";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { HistoryAnswer } from "./ClipboardHistoryParams";
import type { ObservableClipboardHistoryScreen } from "./ObservableClipboardHistoryScreen";

export class ClipboardHistoryScreenDelegate {
  constructor(
    private readonly model: ObservableClipboardHistoryScreen,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly onBackFromHistory: (answer: HistoryAnswer) => void,
  ) {}

  /** Only now is an emptied list lost. */
  readonly back = (): void => {
    if (this.model.clipBoardTextHistory.length === 0) this.onBackFromHistory({ resetHistory: true });
    this.navigatorDelegate.dismissScreen();
  };

  readonly empty = (): void => runInAction(() => void this.model.clipBoardTextHistory.clear());

  readonly selectClipBoardItem = (index: number): void => {
    const entry = this.model.clipBoardTextHistory[index];
    if (entry) this.onBackFromHistory({ text: entry.text ?? "" });
    this.navigatorDelegate.dismissScreen();
  };
}
