import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { formatString } from "@/core/strings/formatString";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { BatchedPlay, TermBatchDelegate } from "../../framework/fetching/TermBatchDelegate";
import { startOver } from "../../framework/play/startOver";
import { atomStrings } from "../atomStrings";
import type { AtomBoard } from "../board/AtomBoard";
import { AtomBoardDelegate } from "../board/AtomBoardDelegate";
import type { AtomQuestionIterator } from "./AtomQuestionIterator";

interface Tools {
  observer: Observer;
  batches: TermBatchDelegate;
  dialogDelegate: Pick<DialogDelegate, "dismiss" | "showWaiting" | "endWaiting">;
  navigatorDelegate: Pick<NavigatorDelegate, "showLightBox" | "dismissScreen">;
  learningTimerDelegate: Pick<
    LearningTimerDelegate,
    "startTimer" | "pauseTimer" | "resumeTimer" | "stopTimer"
  >;
  speaker: GameSpeaker;
  playCorrect(): void;
  playGameWin(): void;
  /** Of the start screen, which lies below. */
  startGame(): void;
}

/** Plays word after word until the moves or the words run out. */
export class AtomPlayScreenDelegate extends AtomBoardDelegate {
  constructor(
    screen: AtomBoard,
    private readonly questions: AtomQuestionIterator,
    private readonly tools: Tools,
  ) {
    super(tools.observer, screen);
  }

  override initializeShellsAndParticles(): void {
    super.initializeShellsAndParticles();
    this.tools.learningTimerDelegate.startTimer();
    this.tools.batches.fetchVocabularyIfBelowThreshold(this.batchedPlay);
  }

  readonly pause = (): void => {
    const { learningTimerDelegate, navigatorDelegate } = this.tools;
    learningTimerDelegate.pauseTimer();
    navigatorDelegate.showLightBox(ScreenName.ATOM_PAUSED_SCREEN, {
      restart: this.restart,
      quit: this.quit,
      onClose: () => learningTimerDelegate.resumeTimer(),
    });
  };

  readonly restart = (): void =>
    this.tools.dialogDelegate.dismiss(() => {
      const { observer, navigatorDelegate, startGame } = this.tools;
      startOver(this.screen, observer, navigatorDelegate, startGame);
    });

  readonly quit = (): void =>
    this.tools.dialogDelegate.dismiss(() => this.tools.navigatorDelegate.dismissScreen());

  /** Nothing of the game goes on after this. */
  clearGame(): void {
    const { learningTimerDelegate, speaker, batches } = this.tools;
    learningTimerDelegate.stopTimer();
    speaker.stop();
    batches.clearFetch();
  }

  protected override onAnswerCorrect(award: boolean): void {
    const term = this.questions.currentVocabulary();
    this.tools.playCorrect();
    if (term && this.tools.speaker.readsAloud()) this.tools.speaker.speakTerm(term);
    super.onAnswerCorrect(award);
  }

  protected next(): void {
    const { questions, screen } = this;
    if (!questions.isDone()) {
      screen.question.reset(...questions.next());
      this.layOutQuestion();
    } else if (screen.noMoreVocabulary) this.finish();
    else this.tools.batches.showWaitingLightBox(this.batchedPlay);
    this.tools.batches.fetchVocabularyIfBelowThreshold(this.batchedPlay);
  }

  protected onOutOfMoves(): void {
    const { gameState, gameStats, question } = this.screen;
    runInAction(() => {
      gameState.gameOver = true;
    });
    this.tools.learningTimerDelegate.stopTimer();
    this.tools.navigatorDelegate.showLightBox(ScreenName.ATOM_GAME_OVER_SCREEN, {
      title: formatString(atomStrings.outOfMoves, question.answer),
      score: gameStats.score,
      correctCount: gameStats.correctCount,
      restart: this.restart,
      quit: this.quit,
    });
  }

  private finish(): void {
    const { learningTimerDelegate, playGameWin } = this.tools;
    runInAction(() => {
      this.screen.gameState.showResult = true;
    });

    learningTimerDelegate.stopTimer();
    playGameWin();
  }

  private get batchedPlay(): BatchedPlay {
    const { screen, questions } = this;
    return {
      screen,
      dialogDelegate: this.tools.dialogDelegate,
      getNumberOfQuestionLeft: () => questions.getNumberOfQuestionLeft(),
      addVocabularyToQueue: (terms) => questions.addVocabulary(terms),
      next: () => this.next(),
      quit: this.quit,
    };
  }
}
