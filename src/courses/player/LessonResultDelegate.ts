import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { CourseProgressRecord, LessonProgress } from "@/state/course/CourseProgressRecord";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import { playingCourse } from "../progress/playingCourse";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";
import type { QuestionScorer } from "./QuestionScorer";

/** Measures how long a lesson takes, in whole seconds. */
class CountTimeDelegate {
  private time = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  start(): void {
    this.pause();
    this.timer = setInterval(() => {
      this.time++;
    }, 1000);
  }

  startAndReset(): void {
    this.stop();
    this.start();
  }

  /** The next start counts from 0. */
  stop(): void {
    this.pause();
    this.time = 0;
  }

  pause(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  getTime(): number {
    return this.time;
  }
}

const DAY = 24 * 60 * 60 * 1000;
/** A long lesson counts as several in the day's record, which allows each so many points. */
const STEPS_PER_LESSON = 30;
const MOST_POINTS_PER_STEP = 50;
const MOST_BONUS = 0.25;

/** The store takes the answers, and a play goes on whether or not its progress could be sent. */
const SILENT = { onSaving() {}, onSaveSucceeded() {}, onSaveFailed() {} };

/** Keeps what a play has brought: progress, points, the lesson's review and where the learner goes on. */
export class LessonResultDelegate {
  readonly countTimeDelegate = new CountTimeDelegate();

  constructor(
    private readonly eventBus: EventBus,
    private readonly screen: ObservableCourseGameScreen,
    private readonly stores: Pick<RootStores, "userStore" | "courseStore">,
    private readonly scorer: QuestionScorer,
    private readonly progressDelegate: CourseGameProgressDelegate,
    private readonly courseReviewDelegate: CourseReviewDelegate,
    private readonly learningTimerDelegate: LearningTimerDelegate,
  ) {}

  /** Finds out whether playing this lesson counts now. */
  readonly loadReview = (): void => {
    const { isDemo, courseId, unitId = "", idLesson = "" } = this.screen.params;
    if (this.screen.isTakeShortCut || isDemo) return;
    const callbacks = { onGetting() {}, onSuccess() {} };
    this.courseReviewDelegate.loadCourseReviewById(
      String(courseId),
      String(unitId),
      String(idLesson),
      callbacks,
    );
  };

  /** Called once, at the end of a play. */
  saveResult(): void {
    const { params, gameStats, observableCourseReview, isTakeShortCut } = this.screen;
    if (params.isDemo || this.stores.courseStore.isPreviewCourse) return;
    if (!observableCourseReview.overDue && !isTakeShortCut)
      this.courseReviewDelegate.setGrade(this.scorer.pointOfLesson, SILENT);
    const { score, total } = gameStats;
    const { learningTimerDelegate } = this;
    learningTimerDelegate.checkMatchPoint(score, total, MOST_POINTS_PER_STEP, MOST_BONUS, "lesson", "course");
    learningTimerDelegate
      .updateLearningPoint(score, KeyLearningType.numLessions, Math.ceil(total / STEPS_PER_LESSON))
      .catch((failure) => reportFailure(failure, "points of a lesson"));
  }

  /**
   * A lesson that was left keeps the questions passed. A test counts only when it was passed as a whole.
   * @param grades those that wait for their words to be saved
   */
  setProgress(grades?: LessonProgress["grades"]): void {
    const { params, gameStats, questions, phase, isTakeShortCut } = this.screen;
    if (params.isDemo || questions.length === 0) return;
    if (isTakeShortCut) {
      if (phase === "passed") this.finishTakeShortCut();
      return;
    }
    const isFinish = phase === "result";
    const passed = questions.slice(0, gameStats.indexQuestion);
    this.progressDelegate.saveCourseProgress(
      questions.map(({ question: { id } }) => ({ id })),
      passed.length,
      // Of a group of cards that was left half way, none is counted: it begins anew.
      passed.reduce((sum, { steps }) => sum + steps, 0),
      params.idLesson ?? "",
      params.courseId,
      params.unitId ?? "",
      gameStats.score,
      isFinish,
      isFinish ? this.scorer.pointOfLesson : 0,
      this.userId,
      this.copyProgress(),
      SILENT,
      this.totalLesson,
      { bonus: gameStats.bonus, openQuestion: this.scorer.openQuestion, grades },
    );
  }

  /** Where the course goes on when it is next opened. */
  readonly rememberPosition = (unitId: string | number, lessonId: string | number): Promise<void> =>
    playingCourse
      .save(this.userId, this.screen.params.courseId, { unitId, lessonId })
      .catch((failure) => reportFailure(failure, "the place in a course"));

  /** The app opens with the Course tab again, unless the lesson was left properly. */
  readonly rememberScreen = (isPlaying: boolean): void => {
    const { courseId, isDemo } = this.screen.params;
    if (isDemo) return;
    const screen = isPlaying
      ? { screenName: ScreenName.COURSE_ALL_SCREEN, time: String(Date.now() + DAY) }
      : { screenName: "", time: "" };
    const settings = {
      [UserExtraDataName.LATEST_SCREEN]: screen,
      [UserExtraDataName.LATEST_COURSE_ID]: isPlaying ? String(courseId) : undefined,
    };
    void saveUserSettings(this.eventBus, settings, { isLocal: true });
  };

  private finishTakeShortCut(): void {
    const { courseId, unitsOrder = [], unitSet, indexGroup = 0, isFinalExam = false } = this.screen.params;
    const units = unitsOrder.map((unitId) => ({
      unitId,
      lessonOrder: unitSet?.get(unitId)?.lessonOrder ?? [],
      isFinish: false,
      point: 0,
    }));
    this.progressDelegate.saveCourseProgressMultiple(
      units,
      courseId,
      this.userId,
      this.copyProgress(),
      indexGroup,
      isFinalExam,
      SILENT,
      this.totalLesson,
    );
    const { lastUnitId, lastLessonId } = this.screen.params;
    if (lastUnitId && lastLessonId) void this.rememberPosition(lastUnitId, lastLessonId);
  }

  /** With the time of this play, which is then counted. */
  private copyProgress(): CourseProgressRecord {
    const known = this.stores.courseStore.cacheCoursesProgress.get(String(this.screen.params.courseId));
    const progress: CourseProgressRecord = JSON.parse(JSON.stringify(known?.courseProgress ?? {}));
    const courseTime = (progress.courseTime ?? 0) + this.countTimeDelegate.getTime();
    if (this.screen.phase === "playing") this.countTimeDelegate.startAndReset();
    else this.countTimeDelegate.stop();
    return { ...progress, courseTime };
  }

  private get totalLesson(): number {
    const { units = [] } =
      this.stores.courseStore.cacheCourses.get(String(this.screen.params.courseId)) ?? {};
    return units.reduce((sum, { lessonList }) => sum + lessonList.length, 0);
  }

  private get userId(): string {
    return this.stores.userStore.existingCurrentUser.userId;
  }
}
