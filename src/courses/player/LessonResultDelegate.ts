import { ActionType } from "@/core/actions/ActionType";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { CourseProgressRecord, LessonProgress } from "@/state/course/CourseProgressRecord";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { playingCourse } from "../progress/playingCourse";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import type { ObservableCourseGameScreen, PlayerScreen } from "./ObservableCourseGameScreen";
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

/** The stores take the answers, and a play goes on whether or not its progress could be sent. */
const ignoreFailure = () => {};

/** Keeps what a play has brought: progress, points, the lesson's review and where the learner goes on. */
export class LessonResultDelegate {
  readonly countTimeDelegate = new CountTimeDelegate();

  private readonly model: ObservableCourseGameScreen;

  constructor(
    private readonly screen: PlayerScreen,
    private readonly scorer: QuestionScorer,
    private readonly reviewDelegate: CourseReviewDelegate,
    private readonly learningTimerDelegate: LearningTimerDelegate,
  ) {
    this.model = screen.observableScreen;
  }

  /** Finds out whether playing this lesson counts now. */
  readonly loadReview = (): void => {
    const { isDemo, courseId, unitId = "", idLesson = "" } = this.model.params;
    if (this.model.isTakeShortCut || isDemo) return;
    this.reviewDelegate.loadCourseReviewById(courseId, unitId, idLesson).catch(ignoreFailure);
  };

  /** Called once, at the end of a play. */
  saveResult(): void {
    const { params, gameStats, observableCourseReview, isTakeShortCut } = this.model;
    if (params.isDemo || this.screen.rootStore.courseStore.isPreviewCourse) return;
    if (!observableCourseReview.overDue && !isTakeShortCut)
      this.reviewDelegate.setGrade(this.scorer.pointOfLesson).catch(ignoreFailure);
    const { score, total } = gameStats;
    const { learningTimerDelegate } = this;
    learningTimerDelegate.checkMatchPoint({
      score,
      total,
      pointPerQuestion: MOST_POINTS_PER_STEP,
      bonus: MOST_BONUS,
      game: "lesson",
      where: "course",
    });
    learningTimerDelegate
      .updateLearningPoint(score, KeyLearningType.numLessions, Math.ceil(total / STEPS_PER_LESSON))
      .catch((failure) => reportFailure(failure, "points of a lesson"));
  }

  /**
   * A lesson that was left keeps the questions passed. A test counts only when it was passed as a whole.
   * @param grades those that wait for their words to be saved
   */
  setProgress(grades?: LessonProgress["grades"]): void {
    const { params, gameStats, questions, phase, isTakeShortCut } = this.model;
    if (params.isDemo || questions.length === 0) return;
    if (isTakeShortCut) {
      if (phase === "passed") this.finishTakeShortCut();
      return;
    }
    const isFinish = phase === "result";
    const passed = questions.slice(0, gameStats.indexQuestion);
    const result = {
      courseId: params.courseId,
      unitId: params.unitId ?? "",
      lessonId: params.idLesson ?? "",
      userId: this.userId,
      courseProgress: this.copyProgress(),
      totalLesson: this.totalLesson,
      array: questions.map(({ question: { id } }) => ({ id })),
      index: passed.length,
      // Of a group of cards that was left half way, none is counted: it begins anew.
      processIndex: passed.reduce((sum, { steps }) => sum + steps, 0),
      processTotal: gameStats.total,
      isFinish,
      point: gameStats.score,
      percent: isFinish ? this.scorer.pointOfLesson : 0,
      bonus: gameStats.bonus,
      openQuestion: this.scorer.openQuestion,
      grades,
    };
    this.screen.eventBus.request(ActionType.COURSE_GAME__PROGRESS_SAVE, result).catch(ignoreFailure);
  }

  /** Where the course goes on when it is next opened. */
  readonly rememberPosition = (unitId: string | number, lessonId: string | number): Promise<void> =>
    playingCourse
      .save(this.userId, this.model.params.courseId, { unitId, lessonId })
      .catch((failure) => reportFailure(failure, "the place in a course"));

  /** The app opens with the Course tab again, unless the lesson was left properly. */
  readonly rememberScreen = (isPlaying: boolean): void => {
    const { courseId, isDemo } = this.model.params;
    if (isDemo) return;
    const screen = isPlaying
      ? { screenName: ScreenName.COURSE_ALL_SCREEN, time: String(Date.now() + DAY) }
      : { screenName: "", time: "" };
    const settings = {
      [UserExtraDataName.LATEST_SCREEN]: screen,
      [UserExtraDataName.LATEST_COURSE_ID]: isPlaying ? String(courseId) : undefined,
    };
    void saveUserSettings(this.screen.eventBus, settings, { isLocal: true });
  };

  private finishTakeShortCut(): void {
    const { courseId, unitsOrder = [], unitSet, indexGroup = 0, isFinalExam = false } = this.model.params;
    const array = unitsOrder.map((unitId) => ({
      unitId,
      lessonOrder: unitSet?.get(unitId)?.lessonOrder ?? [],
      isFinish: false,
      point: 0,
    }));
    const { userId, totalLesson } = this;
    const test = { array, indexGroup, isFinalExam, totalLesson, courseId, userId };
    const passed = { ...test, courseProgress: this.copyProgress() };
    this.screen.eventBus
      .request(ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE, passed, {
        failed: ActionType.COURSE_GAME__PROGRESS_MULTIPLE_FETCH_FAILED,
      })
      .catch(ignoreFailure);
    const { lastUnitId, lastLessonId } = this.model.params;
    if (lastUnitId && lastLessonId) void this.rememberPosition(lastUnitId, lastLessonId);
  }

  /** With the time of this play, which is then counted. */
  private copyProgress(): CourseProgressRecord {
    const known = this.screen.rootStore.courseStore.cacheCoursesProgress.get(
      String(this.model.params.courseId),
    );
    const progress: CourseProgressRecord = JSON.parse(JSON.stringify(known?.courseProgress ?? {}));
    const courseTime = (progress.courseTime ?? 0) + this.countTimeDelegate.getTime();
    if (this.model.phase === "playing") this.countTimeDelegate.startAndReset();
    else this.countTimeDelegate.stop();
    return { ...progress, courseTime };
  }

  private get totalLesson(): number {
    const { units = [] } =
      this.screen.rootStore.courseStore.cacheCourses.get(String(this.model.params.courseId)) ?? {};
    return units.reduce((sum, { lessonList }) => sum + lessonList.length, 0);
  }

  private get userId(): string {
    return this.screen.rootStore.userStore.existingCurrentUser.userId;
  }
}
