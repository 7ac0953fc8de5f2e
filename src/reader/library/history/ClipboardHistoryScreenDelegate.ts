import "./ClipboardHistoryParams";
import { observable, runInAction } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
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

export class ClipboardHistoryScreenDelegate {
  private isChosen = false;

  constructor(
    private readonly model: ObservableClipboardHistoryScreen,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly reader: Pick<
      ParamsOf<ScreenName.CLIP_BOARD_HISTORY_SCREEN>,
      "read" | "onBackFromHistory"
    >,
  ) {}

  /** Only now is an emptied list lost. */
  readonly back = (): void => {
    if (this.model.clipBoardTextHistory.length === 0) this.reader.onBackFromHistory({ resetHistory: true });
    this.navigatorDelegate.dismissScreen();
  };

  readonly empty = (): void => runInAction(() => void this.model.clipBoardTextHistory.clear());

  readonly selectClipBoardItem = async (index: number): Promise<void> => {
    const entry = this.model.clipBoardTextHistory[index];
    if (this.isChosen) return;
    this.isChosen = true;
    const text = await (entry &&
      this.reader.read(entry).catch((failure) => reportFailure(failure, "earlier texts")));
    if (text !== undefined) this.reader.onBackFromHistory({ text });
    this.navigatorDelegate.dismissScreen();
  };
}
