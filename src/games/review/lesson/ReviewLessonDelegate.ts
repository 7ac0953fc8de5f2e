import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Feedback } from "@/core/enums/Feedback";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { isGoalCheckDue } from "@/gamification/goal-check/isGoalCheckDue";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import { startOver } from "../../framework/play/startOver";
import type { ObservableReviewLesson } from "./ObservableReviewLesson";
import type { ReviewLessonRules } from "./ReviewLessonRules";
import type { ReviewLessonTools } from "./ReviewLessonTools";

const unheard: SaveCallbacks = { onSaving() {}, onSaveSucceeded() {}, onSaveFailed() {} };

/**
 * Keeps the answers of a lesson, and leads on from its result. Every grade is stored as soon as it is given: whoever
 * is called away in the middle loses none. The end stores all of them once more, and counts the lesson.
 */
export abstract class ReviewLessonDelegate<Screen extends ObservableReviewLesson = ObservableReviewLesson> {
  private isCounted = false;

  constructor(
    protected readonly screen: Screen,
    protected readonly tools: ReviewLessonTools,
    protected readonly rules: ReviewLessonRules,
  ) {}

  readonly endLesson = (): void => {
    if (this.isCounted) return;
    const { screen, tools, rules } = this;
    tools.playGameEnd();
    runInAction(() => screen.shouldShowResult.set(true));
    this.countLesson();
    RemoteLogger.logEvent("kest_game_finish", {
      where: "review",
      game: rules.names.finish,
      totalPoint: tools.learningInfoStore.learningState.totalPoint,
      point: screen.score,
    });
  };

  /** The grades can be saved again when that has failed; the points are counted once. */
  readonly saveGrades = (): void => {
    const { screen, tools } = this;
    const follow = (state: ActivityState) => () => runInAction(() => screen.saveState.set(state));
    const callbacks = {
      onSaving: follow(ActivityState.ACTIVE),
      onSaveSucceeded: follow(ActivityState.INACTIVE),
      onSaveFailed: follow(ActivityState.ERROR),
    };
    if (this.isOnlyPractice) {
      tools.fetchVocabularyDelegate.saveResultNotPoint(screen.vocabularyList, callbacks);
      return;
    }
    tools.saveResultDelegate.save(true, {
      ...callbacks,
      onSaveSucceeded: () => {
        callbacks.onSaveSucceeded();
        this.refreshDueAndNewCounts();
      },
    });
  };

  readonly showReviewFeedback = (): void => {
    const { screen, rules } = this;
    this.tools.navigatorDelegate.push(ScreenName.REVIEW_FEEDBACK_SCREEN, {
      title: rules.isOnlyPractice ? strings.WordsReviewed_title : undefined,
      lessonType: rules.lessonType,
      vocabularyList: screen.vocabularyList,
      isReview: this.isOnlyPractice,
      originalFeedbackList: screen.feedbackListState.feedbackList,
      onSaveSucceeded: (feedbackList: Map<string, Feedback>) => {
        runInAction(() => screen.feedbackListState.feedbackList.replace(feedbackList));
        this.refreshDueAndNewCounts();
      },
      playNext: () => this.restartGame(),
      quit: this.quit,
    });
  };

  /** Another lesson, by way of the daily goal when that has just been reached. */
  readonly restartGame = (priority?: ReviewPriority): void => {
    const { observer, navigatorDelegate, learningInfoStore, startLesson } = this.tools;
    const start = () => startOver(this.screen, observer, navigatorDelegate, () => startLesson(priority));
    if (isGoalCheckDue(learningInfoStore))
      navigatorDelegate.showModal(ScreenName.GOAL_CHECK_SCREEN, { onBack: start });
    else start();
  };

  readonly quit = (): void => {
    const { dialogDelegate, navigatorDelegate } = this.tools;
    const leave = () => navigatorDelegate.dismissScreen();
    if (!this.screen.shouldShowResult.get()) {
      leave();
      return;
    }
    navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: leave });
    dialogDelegate.showPopupNotiReminder();
  };

  /** The screen is left, in whatever way. What was answered until then counts as a lesson. */
  close(): void {
    const { screen, tools } = this;
    tools.speaker.stop();
    if (screen.feedbackListState.feedbackList.size > 0) this.countLesson();
    else tools.learningTimerDelegate.stopTimer();
  }

  /** Stores a grade at once, and replaces an earlier one of the same term. */
  protected keepAnswer(vocabularyId: string, grade: Feedback): void {
    runInAction(() => this.screen.feedbackListState.feedbackList.set(vocabularyId, grade));
    if (this.isOnlyPractice) return;
    this.tools.saveResultDelegate.save(false, unheard, new Map([[vocabularyId, grade]]));
  }

  /** No level moves, whatever the grades. */
  get isOnlyPractice(): boolean {
    return this.rules.isOnlyPractice || this.screen.isPlayNotPoint;
  }

  get pointsPerAnswer(): number {
    return this.screen.isPlayNotPoint ? 1 : this.rules.pointsPerAnswer;
  }

  private countLesson(): void {
    if (this.isCounted) return;
    this.isCounted = true;
    const { learningTimerDelegate } = this.tools;
    const { score, vocabularyList } = this.screen;
    learningTimerDelegate.stopTimer(true);
    learningTimerDelegate.checkMatchPoint(
      score,
      vocabularyList.size,
      this.pointsPerAnswer,
      0,
      this.rules.names.points,
      "review",
    );
    learningTimerDelegate
      .updateLearningPoint(score)
      .catch((failure) => reportFailure(failure, "points of a review"));
    this.saveGrades();
  }

  private refreshDueAndNewCounts(): void {
    const { screen } = this;
    this.tools.countsDelegate.refreshDueAndNewCounts(screen.selectedCategoryNames, (due, newCount) =>
      runInAction(() => {
        screen.counts = { due, new: newCount };
      }),
    );
  }
}
