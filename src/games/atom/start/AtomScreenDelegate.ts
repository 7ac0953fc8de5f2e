/*
 * Keeps the chosen categories of the atom game's start screen and carries a start through from the
 * tap to the play screen. startGame fetches a batch of terms behind a waiting dialog. openGame
 * then checks that the batch yields a question before it opens the play screen. The play screen
 * receives startGame as a parameter, so a further game can take the same way.
 */
import { observableRef } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { type TermBatch, TermBatchDelegate } from "../../framework/fetching/TermBatchDelegate";
import { chooseWordBook } from "../../framework/play/chooseWordBook";
import { explainTooFew } from "../../framework/play/showCantPlayDialog";
import { AtomQuestionIterator } from "../play/AtomQuestionIterator";

/** Where the atom game starts. */
export class ObservableAtomScreen extends ObservableScreen {
  /** Undefined: the whole word book. */
  @observableRef accessor selectedCategoryNames: readonly string[] | undefined;

  constructor(selectedCategoryNames?: readonly string[]) {
    super();
    this.selectedCategoryNames = selectedCategoryNames;
  }
}

/** Fetches the first terms of each game. */
export class AtomScreenDelegate {
  /**
   * True from the tap until the fetch has ended, so that a second tap meanwhile does nothing.
   */
  private isStarting = false;
  private readonly batches: TermBatchDelegate;
  private readonly requestDialogs: RequestDialogs;

  constructor(private readonly screen: OpenScreen<object, ObservableAtomScreen>) {
    this.batches = new TermBatchDelegate(screen, "ATOM");
    this.requestDialogs = new RequestDialogs(screen.dialogDelegate);
  }

  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

  readonly selectCategory = (): void => chooseWordBook(this.screen);

  readonly goToTutorial = (): void => this.screen.navigatorDelegate.push(ScreenName.ATOM_TUTORIAL_SCREEN);

  /**
   * An arrow property, because it is handed over as a bare callback, here to the play screen and
   * elsewhere to the view.
   */
  readonly startGame = async (): Promise<void> => {
    if (this.isStarting) return;
    this.isStarting = true;
    const { batches, requestDialogs } = this;
    const { selectedCategoryNames } = this.screen.observableScreen;
    // Logged before the fetch, so a start that fails later is logged too.
    RemoteLogger.logEvent("kest_game_start", { where: "review", game: "atom" });
    let batch: TermBatch;
    try {
      // The callback shows the waiting dialog. It is left to the batch delegate to call it.
      await batches.prepareFetch(selectedCategoryNames, () =>
        requestDialogs.showWaiting(strings.Preparing_wait),
      );
      batch = await batches.fetch();
    } catch (caught) {
      // Clears the fetch before the failure is shown. The return keeps openGame from running
      // without a batch.
      batches.clearFetch();
      requestDialogs.showFailure(toFailure(caught), strings.FAILED_TO_START);
      return;
    } finally {
      // Runs after success and after failure, so the button works again in both cases.
      this.isStarting = false;
    }
    this.openGame(batch);
  };

  private openGame({ vocabularyList, noMore }: TermBatch): void {
    const { batches, requestDialogs, startGame } = this;
    // A fresh iterator that is already done found no question in these terms. The fetch is then
    // cleared and the learner gets an explanation instead of a game.
    if (new AtomQuestionIterator(vocabularyList).isDone()) {
      batches.clearFetch();
      void explainTooFew(this.screen, requestDialogs, this.screen.observableScreen.selectedCategoryNames);
      return;
    }
    // The push waits in the callback of dismiss instead of following it directly, which ties
    // opening the play screen to the waiting dialog's dismissal.
    requestDialogs.dismiss(() =>
      this.screen.navigatorDelegate.push(ScreenName.ATOM_PLAY_SCREEN, {
        firstVocabularyBatch: vocabularyList,
        noMoreVocabulary: noMore,
        startGame,
      }),
    );
  }
}
