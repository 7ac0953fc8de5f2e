import type { Failure } from "@/core/actions/Failure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { TermBatchDelegate } from "../../framework/fetching/TermBatchDelegate";
import { chooseWordBook } from "../../framework/play/chooseWordBook";
import { showCantPlayDialog } from "../../framework/play/showCantPlayDialog";
import type { ObservableAtomScreen } from "../models/ObservableAtomScreen";
import { AtomQuestionIterator } from "../play/AtomQuestionIterator";

interface Tools {
  batches: TermBatchDelegate;
  requestDialogs: RequestDialogs;
  navigatorDelegate: NavigatorDelegate;
}

/** Fetches the first terms of each game. */
export class AtomScreenDelegate {
  private isStarting = false;

  constructor(
    private readonly screen: ObservableAtomScreen,
    private readonly tools: Tools,
  ) {}

  readonly back = (): void => this.tools.navigatorDelegate.dismissScreen();

  readonly selectCategory = (): void => chooseWordBook(this.tools.navigatorDelegate, this.screen);

  readonly goToTutorial = (): void => this.tools.navigatorDelegate.push(ScreenName.ATOM_TUTORIAL_SCREEN);

  readonly startGame = (): void => {
    if (this.isStarting) return;
    this.isStarting = true;
    const { batches, requestDialogs } = this.tools;
    RemoteLogger.logEvent("kest_game_start", { where: "review", game: "atom" });
    batches.prepareFetch(this.screen.selectedCategoryNames, {
      onPreparing: () => requestDialogs.showWaiting(strings.Preparing_wait),
      onPrepareSucceeded: () =>
        batches.fetch({ onFetchSucceeded: this.openGame, onFetchFailed: this.showFailedToStartDialog }),
      onPrepareFailed: this.showFailedToStartDialog,
    });
  };

  private readonly openGame = (firstVocabularyBatch: SavedTerm[], noMoreVocabulary: boolean): void => {
    const { requestDialogs, navigatorDelegate, batches } = this.tools;
    this.isStarting = false;
    if (new AtomQuestionIterator(firstVocabularyBatch).isDone()) {
      batches.clearFetch();
      showCantPlayDialog(requestDialogs);
      return;
    }
    requestDialogs.dismiss(() =>
      navigatorDelegate.push(ScreenName.ATOM_PLAY_SCREEN, {
        firstVocabularyBatch,
        noMoreVocabulary,
        startGame: this.startGame,
      }),
    );
  };

  private readonly showFailedToStartDialog = (failure: Failure): void => {
    this.isStarting = false;
    this.tools.batches.clearFetch();
    this.tools.requestDialogs.showFailure(failure, strings.FAILED_TO_START);
  };
}
