import { runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { gameStrings } from "@/exercises/gameStrings";
import type { TimerDelegate } from "@/exercises/play/TimerDelegate";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { BatchedPlay, TermBatchDelegate } from "../framework/fetching/TermBatchDelegate";
import { showCantPlayDialog } from "../framework/play/showCantPlayDialog";
import type { ReflexScreenModel } from "./createReflexModel";
import type { ObservableReflexQuestion } from "./ObservableReflexQuestion";
import type { ReflexQuestionIterator } from "./ReflexQuestionIterator";

export type ReflexAnswer = "YES" | "NO";

interface Tools {
  observer: Observer;
  batches: TermBatchDelegate;
  timerDelegate: TimerDelegate;
  dialogDelegate: DialogDelegate;
  requestDialogs: RequestDialogs;
  navigatorDelegate: NavigatorDelegate;
  learningTimerDelegate: LearningTimerDelegate;
  playGameWin(): void;
}

/** Milliseconds that a character takes to be read, after the first look. Chinese says more with each. */
const READING = 60;
const FIRST_LOOK = 2000;

/** Most questions have the same time. A long meaning has as much as it takes to be read. */
export function getReflexTime({ randomMeaning }: ObservableReflexQuestion): number {
  const { length } = randomMeaning.replace(/\p{Script=Han}/gu, "---");
  return Math.max(config.reflex.timePerQuestion, FIRST_LOOK + READING * length);
}

/** Whether the meaning shown is the term's own. */
export const isReflexAnswerCorrect = (
  { correctMeaning, randomMeaning }: ObservableReflexQuestion,
  answer: ReflexAnswer,
): boolean => (correctMeaning === randomMeaning) === (answer === "YES");

/** Plays until the first mistake, or until every word was right. */
export class ReflexScreenDelegate {
  /** A question waits for its answer: a second touch, or one beside a light box, does nothing. */
  private isAsking = false;
  /** Counts the games, so that terms fetched for an earlier one don't come into the next. */
  private play = 0;

  constructor(
    private readonly screen: ReflexScreenModel,
    private readonly questions: ReflexQuestionIterator,
    private readonly tools: Tools,
  ) {}

  readonly startGame = (): void => {
    const { batches, requestDialogs } = this.tools;
    const play = ++this.play;
    const ifCurrent =
      <Values extends unknown[]>(effect: (...values: Values) => void) =>
      (...values: Values) => {
        if (play === this.play) effect(...values);
      };
    RemoteLogger.logEvent("kest_game_start", { where: "review", game: "reflex" });
    batches.prepareFetch(this.screen.selectedCategoryNames, {
      onPreparing: ifCurrent(() => requestDialogs.showWaiting(strings.Preparing_wait)),
      onPrepareSucceeded: ifCurrent(() =>
        batches.fetch({
          onFetchSucceeded: ifCurrent(this.begin),
          onFetchFailed: ifCurrent(this.showFailure),
        }),
      ),
      onPrepareFailed: ifCurrent(this.showFailure),
    });
  };

  readonly handleSelectAnswer = (answer: ReflexAnswer): void => {
    const { gameState, gameStats, result } = this.screen;
    const { currentQuestion } = gameState;
    if (!currentQuestion || !this.isAsking) return;
    this.isAsking = false;
    this.tools.timerDelegate.stopTimer();
    const isRight = isReflexAnswerCorrect(currentQuestion, answer);
    runInAction(() => {
      gameStats.indexQuestion++;
      if (isRight) {
        gameStats.score++;
        result.correctAttempts++;
      }
    });
    if (!isRight) {
      this.gameOver(gameStrings.wrongAnswer);
      return;
    }
    this.tools.batches.fetchVocabularyIfBelowThreshold(this.batchedPlay);
    this.next();
  };

  readonly pause = (): void => {
    const { timerDelegate, learningTimerDelegate, navigatorDelegate } = this.tools;
    if (!this.isAsking) return;
    this.isAsking = false;
    timerDelegate.stopTimer();
    learningTimerDelegate.pauseTimer();
    navigatorDelegate.showLightBox(ScreenName.REFLEX_PAUSED_SCREEN, {
      continue: this.continue,
      restart: this.restart,
      quit: this.quit,
    });
  };

  readonly restart = (): void => {
    const { screen, tools } = this;
    this.clearGame();
    runInAction(() => {
      tools.timerDelegate.stopAndResetTimer(config.reflex.timePerQuestion);
      screen.gameState.reset(false, false, config.reflex.timePerQuestion, false);
      screen.gameStats.reset(0, 0, 1);
      screen.result.reset();
    });
    this.questions.reset();
    tools.dialogDelegate.dismiss(this.startGame);
  };

  readonly quit = (): void => {
    const { dialogDelegate, navigatorDelegate } = this.tools;
    this.clearGame();
    dialogDelegate.dismiss(() => navigatorDelegate.dismissScreen());
  };

  /** Nothing of the game goes on after this. */
  clearGame(): void {
    const { timerDelegate, learningTimerDelegate, batches } = this.tools;
    this.play++;
    this.isAsking = false;
    timerDelegate.stopTimer();
    learningTimerDelegate.stopTimer();
    batches.clearFetch();
  }

  private readonly begin = (terms: SavedTerm[], noMore: boolean, total = terms.length): void => {
    const { screen, questions, tools } = this;
    questions.addVocabularyToQueueAndShuffle(terms);
    runInAction(() => {
      screen.noMoreVocabulary = noMore;
    });
    if (questions.getNumberOfQuestionLeft() === 0) {
      showCantPlayDialog(tools.requestDialogs);
      tools.batches.clearFetch();
      return;
    }
    tools.dialogDelegate.dismiss(() => {
      // A swipe that was meant for an answer must not end the game.
      tools.navigatorDelegate.mergeOptions({ popGesture: false });
      runInAction(() => {
        screen.gameStats.reset(0, 0, total);
        screen.gameState.started = true;
      });
      this.next();
    });
  };

  private readonly showFailure = (failure: Failure): void => {
    this.tools.batches.clearFetch();
    this.tools.requestDialogs.showFailure(failure);
  };

  private next(): void {
    const { screen, questions } = this;
    const { learningTimerDelegate, timerDelegate } = this.tools;
    if (questions.getNumberOfQuestionLeft() === 0) {
      if (screen.noMoreVocabulary) this.finish();
      else this.tools.batches.showWaitingLightBox(this.batchedPlay);
      return;
    }
    const question = questions.next();
    runInAction(() => {
      screen.gameState.currentQuestion = question;
    });
    learningTimerDelegate.startTimer();
    timerDelegate.stopAndResetTimer(question && getReflexTime(question));
    this.startCountdown();
  }

  private readonly continue = (): void => {
    const { dialogDelegate, learningTimerDelegate } = this.tools;
    dialogDelegate.dismiss();
    learningTimerDelegate.resumeTimer();
    this.startCountdown();
  };

  private startCountdown(): void {
    const { play } = this;
    this.isAsking = true;
    this.tools.timerDelegate.startTimer({
      onTimeUp: () => {
        if (play === this.play) this.gameOver(gameStrings.timeIsUp);
      },
    });
  }

  private get batchedPlay(): BatchedPlay {
    const { screen, questions } = this;
    return {
      screen,
      dialogDelegate: this.tools.dialogDelegate,
      getNumberOfQuestionLeft: () => questions.getNumberOfQuestionLeft(),
      addVocabularyToQueue: (terms) => questions.addVocabularyToQueueAndShuffle(terms),
      next: () => this.next(),
      quit: this.quit,
    };
  }

  private gameOver(title: string): void {
    const { screen, tools } = this;
    const { vocabularyTerm = "", correctMeaning = "" } = screen.gameState.currentQuestion ?? {};
    this.clearGame();
    runInAction(() => {
      screen.result.incorrectAttempts++;
    });
    tools.navigatorDelegate.showLightBox(ScreenName.REFLEX_GAME_OVER_SCREEN, {
      title,
      answer: formatString(gameStrings.wordMeans, vocabularyTerm, correctMeaning),
      score: screen.gameStats.score,
      restart: this.restart,
      quit: this.quit,
    });
  }

  private finish(): void {
    const { timerDelegate, learningTimerDelegate, playGameWin } = this.tools;
    runInAction(() => {
      this.screen.gameState.showResult = true;
    });
    RemoteLogger.logEvent("kest_game_finish", { where: "review", game: "reflex" });
    timerDelegate.stopTimer();
    learningTimerDelegate.stopTimer();
    playGameWin();
  }
}
