import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { Grade } from "@/core/enums/Grade";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { isGoalCheckDue } from "@/gamification/goal-check/isGoalCheckDue";
import { POINT_PER_GAME } from "@/gamification/learning/getAllowedPoint";
import { getGameUnits } from "@/gamification/learning/getGameUnits";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import { GradeSaver } from "../../framework/play/GradeSaver";
import { showReviewGrades } from "../../framework/play/showReviewGrades";
import { startOver } from "../../framework/play/startOver";
import type { ObservableReviewLesson } from "./ObservableReviewLesson";
import type { ReviewLessonRules } from "./ReviewLessonRules";
import type { ReviewLessonTools } from "./ReviewLessonTools";

/** Keeps the answers of a lesson, and leads on from its result. */
export abstract class ReviewLessonDelegate<Screen extends ObservableReviewLesson = ObservableReviewLesson> {
  private isCounted = false;
  private readonly gradeSaver: GradeSaver;
  /** By term. */
  private readonly earned = new Map<string, number>();

  constructor(
    protected readonly screen: Screen,
    protected readonly tools: ReviewLessonTools,
    protected readonly rules: ReviewLessonRules,
  ) {
    this.gradeSaver = new GradeSaver(screen, tools.countsDelegate);
  }

  readonly endLesson = (): void => {
    if (this.isCounted) return;
    const { screen, tools, rules } = this;
    tools.playGameEnd();
    runInAction(() => screen.shouldShowResult.set(true));
    this.countLesson();
    if (!rules.names.finish) return;
    RemoteLogger.logEvent("kest_game_finish", {
      where: "review",
      game: rules.names.finish,
      totalPoint: tools.learningInfoStore.learningState.totalPoint,
      point: screen.score,
    });
  };

  /** The grades can be saved again when that has failed; the points are counted once. */
  readonly saveGrades = (): Promise<void> => this.gradeSaver.saveGrades();

  readonly showReviewGrades = (): void =>
    showReviewGrades(this.tools.navigatorDelegate, this.screen, this.gradeSaver, {
      title: this.rules.isOnlyPractice ? strings.WordsReviewed_title : undefined,
      lessonType: this.rules.lessonType,
      initialInterval: this.tools.settingsDelegate.getCurrentSettings().initialInterval,
      isReview: this.isOnlyPractice,
      playNext: () => this.restartGame(),
      quit: this.quit,
    });

  /** Another lesson, by way of the daily goal when that has just been reached, and of an ad that is due. */
  readonly restartGame = (priority?: ReviewPriority): void => {
    const { observer, navigatorDelegate, learningInfoStore, startLesson } = this.tools;
    const next = () => startLesson(priority);
    const start = () => {
      if (!this.leaveByAd(next)) startOver(this.screen, observer, navigatorDelegate, next);
    };
    if (isGoalCheckDue(learningInfoStore))
      navigatorDelegate.showModal(ScreenName.GOAL_CHECK_SCREEN, { onBack: start });
    else start();
  };

  readonly quit = (): void => {
    const { dialogDelegate, navigatorDelegate } = this.tools;
    const leave = () => {
      if (!this.leaveByAd()) navigatorDelegate.dismissScreen();
    };
    if (!this.screen.shouldShowResult.get()) {
      leave();
      return;
    }
    navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: leave });
    dialogDelegate.showPopupNotiReminder();
  };

  /** Whether an ad is due, which then leads out of the screen. Also asked by the back button. */
  leaveByAd(next?: () => void): boolean {
    return this.tools.adAfterLessonDelegate.handleShowAdOrGoogleConsentForm(next);
  }

  /** The screen is left, in whatever way. What was answered until then counts as a lesson. */
  close(): void {
    const { screen, tools } = this;
    this.stopReading();
    if (screen.gradeListState.gradeList.size > 0) this.countLesson();
    else tools.learningTimerDelegate.stopTimer();
  }

  protected stopReading(): void {
    this.tools.speaker.stop();
  }

  /** Stores a grade at once, and replaces an earlier one of the same term. */
  protected keepAnswer(vocabularyId: string, grade: Grade): void {
    const { gradeList } = this.screen.gradeListState;
    const isFirst = !gradeList.has(vocabularyId);
    runInAction(() => gradeList.set(vocabularyId, grade));
    if (this.isOnlyPractice) return;
    this.gradeSaver.keepGrade(this.tools.saveResultDelegate, vocabularyId, grade, isFirst);
  }

  /** A term counts once: its points take the place of those it has earned before. */
  protected keepPoints(vocabularyId: string, points: number): void {
    const { screen, earned } = this;
    const counted = screen.isPlayNotPoint ? Math.min(points, 1) : points;
    runInAction(() => {
      screen.score += counted - (earned.get(vocabularyId) ?? 0);
    });
    earned.set(vocabularyId, counted);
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
    const { learningTimerDelegate, fetchVocabularyDelegate, saveResultDelegate } = this.tools;
    const { score, vocabularyList } = this.screen;
    learningTimerDelegate.stopTimer(true);
    learningTimerDelegate.checkMatchPoint(
      score,
      vocabularyList.size,
      this.pointsPerAnswer,
      0,
      this.rules.names.points,
      this.rules.names.place ?? "review",
    );
    // The best grades of a card bring more than a game's question, and the day takes no points without their games.
    const units = Math.max(getGameUnits(vocabularyList.size), Math.ceil(score / POINT_PER_GAME));
    learningTimerDelegate
      .updateLearningPoint(score, KeyLearningType.numGames, units)
      .catch((failure) => reportFailure(failure, "points of a review"));
    const save = (callbacks: SaveCallbacks) =>
      this.isOnlyPractice
        ? fetchVocabularyDelegate.saveResultNotPoint(vocabularyList, callbacks)
        : saveResultDelegate.countLesson(callbacks);
    this.gradeSaver.keep([save], !this.isOnlyPractice);
  }
}
