/*
 * Runs the game: fetches terms in batches, asks one question at a time against the clock, and ends
 * at the first mistake, at a timeout or when no words are left. The state classes hold what the
 * views draw, and the delegate changes them. A start leads through begin to next, which asks a
 * question and starts the countdown, and each right answer leads back to next. Two private fields
 * keep order: isAsking lets only one event settle a question, and play makes late results of an
 * earlier game harmless.
 */
import { action, observable, observableRef, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { ObservableCommandList } from "@/exercises/commands/ObservableCommandList";
import { TimerDelegate } from "@/exercises/play/TimerDelegate";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { gameStrings } from "@/state/games/gameStrings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { type BatchedPlay, type TermBatch, TermBatchDelegate } from "../framework/fetching/TermBatchDelegate";
import { ObservableGradedResult } from "../framework/models/ObservableGradedResult";
import { explainTooFew } from "../framework/play/showCantPlayDialog";
import { type ObservableReflexQuestion, ReflexQuestionIterator } from "./ReflexQuestionIterator";

export type ReflexAnswer = "YES" | "NO";

/**
 * The flags give the phases of a game: neither is set before the start, started alone during play,
 * and both once it is won.
 */
class ObservableReflexGameState {
  @observable accessor started = false;
  /** The game is over. */
  @observable accessor showResult = false;
  /** Milliseconds left for the question. */
  @observable accessor remainingTime = config.reflex.timePerQuestion;
  @observable accessor waitingForFetching = false;
  /**
   * Tracked by reference: a new question is put in whole, never edited in place.
   */
  @observableRef accessor currentQuestion: ObservableReflexQuestion | undefined;
  /** Of the countdown bar. It stays through restarts, so that commands already given are still run. */
  readonly timerCommandList = new ObservableCommandList();

  @action reset(): void {
    this.started = false;
    this.showResult = false;
    this.remainingTime = config.reflex.timePerQuestion;
    this.waitingForFetching = false;
    this.currentQuestion = undefined;
  }
}

class ObservableReflexGameStats {
  @observable accessor score = 0;
  /** Questions answered so far. */
  @observable accessor indexQuestion = 0;
  /** At least 1, so that it can be divided by. */
  @observable accessor total = 1;

  @action reset(total = 1): void {
    this.score = 0;
    this.indexQuestion = 0;
    // An unknown or empty total becomes 1: reset() and reset(0) both give 1, reset(3) gives 3.
    this.total = Math.max(total, 1);
  }
}

/**
 * All state of one screen. It outlives a restart, which resets the parts instead of replacing
 * them, so views and timers may keep their references.
 */
export class ObservableReflexScreen extends ObservableScreen {
  readonly gameState = new ObservableReflexGameState();
  readonly gameStats = new ObservableReflexGameStats();
  readonly result = new ObservableGradedResult(config.reflex.gradeScale);
  readonly observableLearningTimer = new ObservableLearningTimer();
  /**
   * Tells next what an empty queue means: the game is won if this is true, otherwise more words
   * have to be awaited.
   */
  @observable accessor noMoreVocabulary = false;

  /** @param selectedCategoryNames undefined: the whole word book */
  constructor(readonly selectedCategoryNames?: readonly string[]) {
    super();
  }
}

/** Milliseconds that a character takes to be read, after the first look. Chinese says more with each. */
const READING = 60;
/**
 * Milliseconds granted to any meaning before its length counts.
 */
const FIRST_LOOK = 2000;

/** Most questions have the same time. A long meaning has as much as it takes to be read. */
export function getReflexTime({ randomMeaning }: ObservableReflexQuestion): number {
  // Each Han character counts as three. A meaning of two such characters has length 6 and needs
  // 2000 + 60 * 6 = 2360 ms, one of 100 Latin letters 2000 + 60 * 100 = 8000 ms. The configured
  // time is the lower bound.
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

  /**
   * Kept for the life of the delegate, so terms seen in one game can supply wrong meanings in the
   * next.
   */
  private readonly questions = new ReflexQuestionIterator();
  private readonly batches: TermBatchDelegate;
  private readonly timerDelegate: TimerDelegate;
  private readonly requestDialogs: RequestDialogs;

  constructor(
    private readonly screen: OpenScreen<object, ObservableReflexScreen>,
    private readonly learningTimerDelegate: LearningTimerDelegate,
  ) {
    const { dialogDelegate, observableScreen, observer } = screen;
    this.batches = new TermBatchDelegate(screen, "REFLEX");
    // It is played against the clock, whatever the learner has chosen for other games.
    this.timerDelegate = new TimerDelegate(observer, observableScreen, () => true);
    this.requestDialogs = new RequestDialogs(dialogDelegate);
  }

  /**
   * Claims a new game number first, then checks it after every wait. If the learner restarts or
   * quits meanwhile, the number has moved on, and both a late batch and a late error are dropped
   * without a dialog.
   */
  readonly startGame = async (): Promise<void> => {
    const { batches, requestDialogs } = this;
    const { selectedCategoryNames } = this.screen.observableScreen;
    const play = ++this.play;
    const isCurrent = () => play === this.play;
    RemoteLogger.logEvent("kest_game_start", { where: "review", game: "reflex" });
    let batch: TermBatch;
    try {
      await batches.prepareFetch(selectedCategoryNames, () => {
        if (isCurrent()) requestDialogs.showWaiting(strings.Preparing_wait);
      });
      if (!isCurrent()) return;
      batch = await batches.fetch();
    } catch (caught) {
      if (!isCurrent()) return;
      batches.clearFetch();
      requestDialogs.showFailure(toFailure(caught));
      return;
    }
    if (isCurrent()) this.begin(batch);
  };

  /**
   * Settles the question before anything else, so that a second touch or the countdown can't
   * settle it again. The methods handed to views are arrow properties, as they are passed on
   * without their object.
   */
  readonly handleSelectAnswer = (answer: ReflexAnswer): void => {
    const { gameState, gameStats, result } = this.screen.observableScreen;
    const { currentQuestion } = gameState;
    if (!currentQuestion || !this.isAsking) return;
    this.isAsking = false;
    this.timerDelegate.stopTimer();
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
    // Asked for before moving on, so that new words can arrive while the next question is being
    // answered.
    this.batches.fetchVocabularyIfBelowThreshold(this.batchedPlay);
    this.next();
  };

  /**
   * Ignored unless a question waits for its answer, so no pause box can open over the game-over
   * box or while words are awaited. The countdown is stopped but not reset.
   */
  readonly pause = (): void => {
    if (!this.isAsking) return;
    this.isAsking = false;
    this.timerDelegate.stopTimer();
    this.learningTimerDelegate.pauseTimer();
    this.screen.navigatorDelegate.showLightBox(ScreenName.REFLEX_PAUSED_SCREEN, {
      continue: this.continue,
      restart: this.restart,
      quit: this.quit,
    });
  };

  readonly restart = (): void => {
    const { dialogDelegate, observableScreen } = this.screen;
    // Must come before the resets: it stops the timers and outdates pending fetches, which could
    // otherwise write into the fresh state.
    this.clearGame();
    runInAction(() => {
      this.timerDelegate.stopAndResetTimer(config.reflex.timePerQuestion);
      observableScreen.gameState.reset();
      observableScreen.gameStats.reset();
      observableScreen.result.reset();
    });
    this.questions.reset();
    // Starting waits for the dialogs to close, and it takes another game number: if game 1 is
    // restarted, clearGame makes it 2 and startGame 3.
    dialogDelegate.dismiss(this.startGame);
  };

  readonly quit = (): void => {
    const { dialogDelegate, navigatorDelegate } = this.screen;
    this.clearGame();
    dialogDelegate.dismiss(() => navigatorDelegate.dismissScreen());
  };

  /** Nothing of the game goes on after this. */
  clearGame(): void {
    // Outdates every pending callback that has remembered the old number. Calling this twice does
    // no harm, so quitting and then unmounting is fine.
    this.play++;
    this.isAsking = false;
    this.timerDelegate.stopTimer();
    this.learningTimerDelegate.stopTimer();
    this.batches.clearFetch();
  }

  private begin({ vocabularyList, noMore, total }: TermBatch): void {
    const { questions, screen } = this;
    const { dialogDelegate, navigatorDelegate, observableScreen } = screen;
    questions.addVocabularyToQueueAndShuffle(vocabularyList);
    runInAction(() => {
      observableScreen.noMoreVocabulary = noMore;
    });
    // Returns before started is set, so the start view stays behind the explanation.
    if (questions.getNumberOfQuestionLeft() === 0) {
      void explainTooFew(screen, this.requestDialogs, observableScreen.selectedCategoryNames);
      this.batches.clearFetch();
      return;
    }
    dialogDelegate.dismiss(() => {
      // A swipe that was meant for an answer must not end the game.
      navigatorDelegate.mergeOptions({ popGesture: false });
      runInAction(() => {
        observableScreen.gameStats.reset(total);
        observableScreen.gameState.started = true;
      });
      this.next();
    });
  }

  /**
   * Asks the next question, or decides what an empty queue means. When words are awaited, the play
   * object passed along lets the batch delegate call this method again.
   */
  private next(): void {
    const { batches, questions } = this;
    const { observableScreen } = this.screen;
    if (questions.getNumberOfQuestionLeft() === 0) {
      if (observableScreen.noMoreVocabulary) this.finish();
      else batches.showWaitingLightBox(this.batchedPlay);
      return;
    }
    const question = questions.next();
    runInAction(() => {
      observableScreen.gameState.currentQuestion = question;
    });
    this.learningTimerDelegate.startTimer();
    // Resets the time for this question's length. It has to happen before the countdown starts,
    // which runs from whatever time is left.
    this.timerDelegate.stopAndResetTimer(question && getReflexTime(question));
    this.startCountdown();
  }

  /**
   * Starts the countdown without resetting it, so a pause gives no extra time for the question.
   */
  private readonly continue = (): void => {
    this.screen.dialogDelegate.dismiss();
    this.learningTimerDelegate.resumeTimer();
    this.startCountdown();
  };

  private startCountdown(): void {
    // Remembers the game this countdown belongs to. A time-up that arrives after a restart or quit
    // finds another number and is ignored.
    const { play } = this;
    this.isAsking = true;
    this.timerDelegate.startTimer({
      onTimeUp: () => {
        if (play === this.play) this.gameOver(gameStrings.timeIsUp);
      },
    });
  }

  /**
   * Lets the batch delegate see and feed the queue without knowing the iterator. The functions
   * look at the live queue, so the count is right even when it is asked for later.
   */
  private get batchedPlay(): BatchedPlay {
    const { questions } = this;
    return {
      screen: this.screen.observableScreen,
      getNumberOfQuestionLeft: () => questions.getNumberOfQuestionLeft(),
      addVocabularyToQueue: (terms) => questions.addVocabularyToQueueAndShuffle(terms),
      next: () => this.next(),
      quit: this.quit,
    };
  }

  /**
   * Reached by a wrong answer and by a timeout, and either counts as one incorrect attempt. The
   * game is cleared before the box opens, so nothing can go on behind it. Score and question are
   * not reset by that, so the box can still show them. They last until a restart.
   */
  private gameOver(title: string): void {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { gameState, gameStats, result } = observableScreen;
    const { vocabularyTerm = "", correctMeaning = "" } = gameState.currentQuestion ?? {};
    this.clearGame();
    runInAction(() => {
      result.incorrectAttempts++;
    });
    navigatorDelegate.showLightBox(ScreenName.REFLEX_GAME_OVER_SCREEN, {
      title,
      answer: formatString(gameStrings.wordMeans, vocabularyTerm, correctMeaning),
      score: gameStats.score,
      restart: this.restart,
      quit: this.quit,
    });
  }

  /**
   * Runs only when the queue is empty and no more words will come, thus after a right answer to
   * the last question. Setting the flag swaps the view to the result.
   */
  private finish(): void {
    runInAction(() => {
      this.screen.observableScreen.gameState.showResult = true;
    });
    RemoteLogger.logEvent("kest_game_finish", { where: "review", game: "reflex" });
    this.timerDelegate.stopTimer();
    this.learningTimerDelegate.stopTimer();
    soundEffects.playGameWin();
  }
}
