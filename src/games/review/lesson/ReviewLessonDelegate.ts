import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { Grade } from "@/core/enums/Grade";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { isGoalCheckDue } from "@/gamification/goal-check/getGoalNews";
import { POINT_PER_GAME } from "@/gamification/learning/getAllowedPoint";
import { getGameUnits } from "@/gamification/learning/getGameUnits";
import { offerReminder } from "@/state/reminders/offerReminder";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { GradeSaver } from "../../framework/play/GradeSaver";
import { showReviewGrades } from "../../framework/play/showReviewGrades";
import { startOver } from "../../framework/play/startOver";
import type { ReviewLessonTools } from "./createReviewTools";
import type { ObservableReviewLesson, ReviewLessonParams } from "./ObservableReviewLesson";

/** What tells the lessons apart when they end. */
export interface ReviewLessonRules {
  /** Which grades the list of reviewed terms shows. */
  skill: TypeSkillGame;
  /** The lesson moves no level, whatever the grades. */
  isOnlyPractice: boolean;
  /** The most that one answer can earn. */
  pointsPerAnswer: number;
  /** What analytics call the lesson when it finishes, if they hear of that, and it and its place when its points are checked. */
  names: { finish?: string; points: string; place?: string };
}

/** Keeps the answers of a lesson, and leads on from its result. */
export abstract class ReviewLessonDelegate<Model extends ObservableReviewLesson = ObservableReviewLesson> {
  protected readonly model: Model;
  private isCounted = false;
  private readonly gradeSaver: GradeSaver;
  /** By term. */
  private readonly earned = new Map<string, number>();

  constructor(
    protected readonly screen: OpenScreen<ReviewLessonParams, Model>,
    protected readonly tools: ReviewLessonTools,
    protected readonly rules: ReviewLessonRules,
  ) {
    this.model = screen.observableScreen;
    this.gradeSaver = new GradeSaver(this.model, tools.countsDelegate);
  }

  readonly endLesson = (): void => {
    if (this.isCounted) return;
    const { model, rules } = this;
    soundEffects.playGameEndWind();
    runInAction(() => model.shouldShowResult.set(true));
    this.countLesson();
    if (!rules.names.finish) return;
    RemoteLogger.logEvent("kest_game_finish", {
      where: "review",
      game: rules.names.finish,
      totalPoint: this.screen.rootStore.learningInfoStore.learningState.totalPoint,
      point: model.score,
    });
  };

  /** The grades can be saved again when that has failed; the points are counted once. */
  readonly saveGrades = (): Promise<void> => this.gradeSaver.saveGrades();

  readonly showReviewGrades = (): void =>
    showReviewGrades(this.screen.navigatorDelegate, this.model, this.gradeSaver, {
      title: this.rules.isOnlyPractice ? strings.WordsReviewed_title : undefined,
      skill: this.rules.skill,
      isReview: this.isOnlyPractice,
      playNext: () => this.restartGame(),
      quit: this.quit,
    });

  /** Another lesson, by way of the daily goal when that has just been reached, and of an ad that is due. */
  readonly restartGame = (priority?: ReviewPriority): void => {
    const { navigatorDelegate, passedProps, rootStore } = this.screen;
    const next = () => passedProps.startLesson(priority);
    const start = () => {
      if (!this.leaveByAd(next)) startOver(this.screen, next);
    };
    if (isGoalCheckDue(rootStore.learningInfoStore))
      navigatorDelegate.showModal(ScreenName.GOAL_CHECK_SCREEN, { onBack: start });
    else start();
  };

  readonly quit = (): void => {
    const { navigatorDelegate, passedProps } = this.screen;
    const leave = () => {
      if (!this.leaveByAd()) navigatorDelegate.dismissScreen();
    };
    if (!this.model.shouldShowResult.get()) {
      leave();
      return;
    }
    navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, {
      onBack: () => {
        passedProps.closeStart();
        leave();
      },
    });
    offerReminder(this.screen);
  };

  /** The phone's back button: from the result it leads on as the page's own buttons do. */
  readonly back = (): boolean => {
    if (!this.model.shouldShowResult.get()) return this.leaveByAd();
    this.quit();
    return true;
  };

  /** Whether an ad is due, which then leads out of the screen. */
  private leaveByAd(next?: () => void): boolean {
    return this.tools.adAfterLessonDelegate.handleShowAdOrGoogleConsentForm(next);
  }

  /** The screen is left, in whatever way. What was answered until then counts as a lesson. */
  close(): void {
    this.stopReading();
    if (this.model.gradeListState.gradeList.size > 0) this.countLesson();
    else this.tools.learningTimerDelegate.stopTimer();
  }

  protected stopReading(): void {
    this.tools.speaker.stop();
  }

  /** Stores a grade at once, and replaces an earlier one of the same term. */
  protected keepAnswer(vocabularyId: string, grade: Grade): void {
    const { gradeList } = this.model.gradeListState;
    const isFirst = !gradeList.has(vocabularyId);
    runInAction(() => gradeList.set(vocabularyId, grade));
    if (this.isOnlyPractice) return;
    this.gradeSaver.keepGrade(this.tools.saveResultDelegate, vocabularyId, grade, isFirst);
  }

  /** A term counts once: its points take the place of those it has earned before. */
  protected keepPoints(vocabularyId: string, points: number): void {
    const { model, earned } = this;
    const counted = model.isPlayNotPoint ? Math.min(points, 1) : points;
    runInAction(() => {
      model.score += counted - (earned.get(vocabularyId) ?? 0);
    });
    earned.set(vocabularyId, counted);
  }

  /** No level moves, whatever the grades. */
  get isOnlyPractice(): boolean {
    return this.rules.isOnlyPractice || this.model.isPlayNotPoint;
  }

  get pointsPerAnswer(): number {
    return this.model.isPlayNotPoint ? 1 : this.rules.pointsPerAnswer;
  }

  private countLesson(): void {
    if (this.isCounted) return;
    this.isCounted = true;
    const { learningTimerDelegate, fetchVocabularyDelegate, saveResultDelegate } = this.tools;
    const { score, vocabularyList } = this.model;
    learningTimerDelegate.stopTimer(true);
    learningTimerDelegate.checkMatchPoint({
      score,
      total: vocabularyList.size,
      pointPerQuestion: this.pointsPerAnswer,
      game: this.rules.names.points,
      where: this.rules.names.place ?? "review",
    });
    // The best grades of a card bring more than a game's question, and the day takes no points without their games.
    const units = Math.max(getGameUnits(vocabularyList.size), Math.ceil(score / POINT_PER_GAME));
    learningTimerDelegate
      .updateLearningPoint(score, KeyLearningType.numGames, units)
      .catch((failure) => reportFailure(failure, "points of a review"));
    const save = () =>
      this.isOnlyPractice
        ? fetchVocabularyDelegate.saveResultNotPoint(vocabularyList)
        : saveResultDelegate.countLesson();
    this.gradeSaver.keep([save], !this.isOnlyPractice);
  }
}
