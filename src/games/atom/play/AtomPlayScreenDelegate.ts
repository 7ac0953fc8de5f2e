/*
 * Runs a game from the first question to its end. Each word built right is voiced, and `next` then
 * lays out another, waits for a new batch or shows the result; running out of moves opens the
 * game-over box instead. The learning timer runs from the set-up to either end and rests while the
 * pause box is open. Both boxes get the same `restart` and `quit`. Call `clearGame` when the
 * screen goes.
 */
import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { type BatchedPlay, TermBatchDelegate } from "../../framework/fetching/TermBatchDelegate";
import { startOver } from "../../framework/play/startOver";
import { atomStrings } from "../atomStrings";
import { AtomBoardDelegate } from "../board/AtomBoardDelegate";
import type { ObservableAtomPlayScreen } from "../board/ObservableAtomPlayScreen";
import { AtomQuestionIterator } from "./AtomQuestionIterator";

export interface AtomPlayParams {
  /** At least one of them can be asked for. */
  firstVocabularyBatch: readonly SavedTerm[];
  noMoreVocabulary: boolean;
  /** Fetches the terms of the next game, and opens it. */
  startGame(): void;
}

interface Tools {
  learningTimerDelegate: LearningTimerDelegate;
  speaker: GameSpeaker;
}

/** Plays word after word until the moves or the words run out. */
export class AtomPlayScreenDelegate extends AtomBoardDelegate<AtomPlayParams> {
  private readonly questions: AtomQuestionIterator;
  private readonly batches: TermBatchDelegate;

  constructor(
    screen: OpenScreen<AtomPlayParams, ObservableAtomPlayScreen>,
    private readonly tools: Tools,
  ) {
    super(screen);
    const { firstVocabularyBatch, noMoreVocabulary } = screen.passedProps;
    this.questions = new AtomQuestionIterator(firstVocabularyBatch);
    this.batches = new TermBatchDelegate(screen, "ATOM");
    // One action, so that observers see the flag and the first question change together.
    runInAction(() => {
      this.board.noMoreVocabulary = noMoreVocabulary;
      // This uses up the first question. The later `next` goes on with the second.
      this.board.question.reset(...this.questions.next());
    });
  }

  override initializeShellsAndParticles(): void {
    super.initializeShellsAndParticles();
    this.tools.learningTimerDelegate.startTimer();
    // The constructor has already taken a question, so a small first batch may be running low
    // before the first move.
    this.batches.fetchVocabularyIfBelowThreshold(this.batchedPlay);
  }

  /**
   * An arrow property, like `restart` and `quit`, because it is handed to a button as a bare
   * function and would lose `this` as a method.
   */
  readonly pause = (): void => {
    const { learningTimerDelegate } = this.tools;
    learningTimerDelegate.pauseTimer();
    this.screen.navigatorDelegate.showLightBox(ScreenName.ATOM_PAUSED_SCREEN, {
      restart: this.restart,
      quit: this.quit,
      // Only the way back into the game resumes the timer. After a restart or quit it stays
      // paused.
      onClose: () => learningTimerDelegate.resumeTimer(),
    });
  };

  /**
   * The new start is handed to `dismiss` as a callback instead of being run directly, so that an
   * open box is dealt with as part of it.
   */
  readonly restart = (): void =>
    this.screen.dialogDelegate.dismiss(() => startOver(this.screen, this.screen.passedProps.startGame));

  readonly quit = (): void =>
    this.screen.dialogDelegate.dismiss(() => this.screen.navigatorDelegate.dismissScreen());

  /** Nothing of the game goes on after this. */
  clearGame(): void {
    this.tools.learningTimerDelegate.stopTimer();
    this.tools.speaker.stop();
    this.batches.clearFetch();
  }

  protected override onAnswerCorrect(award: boolean): void {
    // Read before the call to `super`: as soon as `next` runs, the iterator's current term is the
    // following one.
    const term = this.questions.currentVocabulary();
    soundEffects.playCorrect();
    if (term && this.tools.speaker.readsAloud()) this.tools.speaker.speakTerm(term);
    super.onAnswerCorrect(award);
  }

  protected next(): void {
    const { board, questions } = this;
    // With one term queued, this call lays it out. The call after it finds the queue empty and
    // either finishes or shows the waiting box, which can come back here through `batchedPlay`.
    if (!questions.isDone()) {
      board.question.reset(...questions.next());
      this.layOutQuestion();
    } else if (board.noMoreVocabulary) this.finish();
    else this.batches.showWaitingLightBox(this.batchedPlay);
    // Comes after the question has been taken, so the number left no longer includes the one on
    // the board.
    this.batches.fetchVocabularyIfBelowThreshold(this.batchedPlay);
  }

  protected onOutOfMoves(): void {
    const { gameState, gameStats, question } = this.board;
    runInAction(() => {
      gameState.gameOver = true;
    });
    // Stopped, not paused, since the game-over box offers no way back into this game.
    this.tools.learningTimerDelegate.stopTimer();
    this.screen.navigatorDelegate.showLightBox(ScreenName.ATOM_GAME_OVER_SCREEN, {
      title: formatString(atomStrings.outOfMoves, question.answer),
      score: gameStats.score,
      correctCount: gameStats.correctCount,
      restart: this.restart,
      quit: this.quit,
    });
  }

  /**
   * The end of a game whose words have run out. Setting the flag is enough to make the view swap
   * the board for the result.
   */
  private finish(): void {
    runInAction(() => {
      this.board.gameState.showResult = true;
    });
    this.tools.learningTimerDelegate.stopTimer();
    soundEffects.playGameWin();
  }

  /**
   * Built anew on each read, but its functions all work on the same iterator, so the number left
   * is current whenever it is asked for.
   */
  private get batchedPlay(): BatchedPlay {
    const { board, questions } = this;
    return {
      screen: board,
      getNumberOfQuestionLeft: () => questions.getNumberOfQuestionLeft(),
      addVocabularyToQueue: (terms) => questions.addVocabulary(terms),
      // Wrapped, because `next` is a method and needs its `this`; `quit` is an arrow property and
      // can be passed as it is.
      next: () => this.next(),
      quit: this.quit,
    };
  }
}
