/*
 * Holds the copied history and the ways to leave its screen: with a chosen text, with word of an
 * emptied list, or with nothing. Each way out gives its answer first, if there is one, and then
 * dismisses the screen.
 */
import { observable, runInAction } from "mobx";
import { reportFailure } from "@/core/utils/reportFailure";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { EarlierText } from "../ClipboardHistoryDelegate";

/** What the list of earlier texts hands back. */
export interface HistoryAnswer {
  text?: string;
  /** The list was emptied. */
  resetHistory?: boolean;
}

export interface ClipboardHistoryParams {
  clipBoardTextHistory: readonly EarlierText[];
  /** Gives the whole of a text. */
  read(entry: EarlierText): Promise<string>;
  onBackFromHistory(answer: HistoryAnswer): void;
}

export class ObservableClipboardHistoryScreen extends ObservableScreen {
  /** A copy: the reader hears of changes when the learner goes back. */
  readonly clipBoardTextHistory;

  constructor(history: readonly EarlierText[]) {
    // Shallow, so the array itself is observed while the entries stay the plain objects they were.
    super();
    this.clipBoardTextHistory = observable.array([...history], { deep: false });
  }
}

export class ClipboardHistoryScreenDelegate {
  /**
   * Set at the first choice and not reset, so a second press during a slow read can't answer or
   * dismiss again.
   */
  private isChosen = false;

  constructor(
    private readonly screen: OpenScreen<ClipboardHistoryParams, ObservableClipboardHistoryScreen>,
  ) {}

  /** Only now is an emptied list lost. */
  readonly back = (): void => {
    // Only the length counts here, so a history that was empty from the start is answered in the
    // same way.
    if (this.screen.observableScreen.clipBoardTextHistory.length === 0)
      this.screen.passedProps.onBackFromHistory({ resetHistory: true });
    this.screen.navigatorDelegate.dismissScreen();
  };

  readonly empty = (): void =>
    runInAction(() => void this.screen.observableScreen.clipBoardTextHistory.clear());

  readonly selectClipBoardItem = async (index: number): Promise<void> => {
    const entry = this.screen.observableScreen.clipBoardTextHistory[index];
    if (this.isChosen) return;
    this.isChosen = true;
    // An index without an entry skips the read and gives undefined. A failed read is caught and
    // reported, so that the screen is still dismissed.
    const text = await (entry &&
      this.screen.passedProps.read(entry).catch((failure) => reportFailure(failure, "earlier texts")));
    if (text !== undefined) this.screen.passedProps.onBackFromHistory({ text });
    this.screen.navigatorDelegate.dismissScreen();
  };
}
