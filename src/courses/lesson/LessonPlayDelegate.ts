/*
 * Works out how far the learner is in one lesson and opens the player at that point or at the
 * beginning. Progress comes from the course store, or from the params the screen was opened with;
 * percent is derived from it, and the button text and the way to the next lesson from percent.
 * Learning and restarting both end in navigateToCourseGame, which also gives the player the
 * callbacks for leaving and for going on.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { openLessonReport } from "../lesson-report/openLessonReport";
import { lessonStrings } from "../lessonStrings";
import { getUnitLessons } from "../progress/getUnitLessons";
import { getLessonPercent } from "./getLessonPercent";
import type { LessonParams } from "./LessonParams";

/**
 * Each field may be missing, so an empty object stands for a lesson played from its beginning.
 */
type Play = Partial<Omit<LessonProgress, "isStart">>;

/** Starts the player for one lesson, and knows how far the learner has come in it. */
export class LessonPlayDelegate {
  readonly params: LessonParams;

  constructor(private readonly screen: ScreenTools<LessonParams>) {
    this.params = screen.passedProps;
  }

  /** The opener's copy serves until the course's progress is known. */
  getProgressCourse(): Partial<LessonProgress> {
    const { courseId, unitId, unitDetail, lessonProgress = {} } = this.params;
    // The opener's copy carries its questions as lessonProgress, while the store calls them
    // questionArray. Renaming them gives both sources one shape. A questionArray already among the
    // known fields wins, as it is spread last.
    const { lessonProgress: questionArray = [], ...known } = lessonProgress;
    const { courseStore } = this.screen.rootStore;
    // The store's entry replaces the opener's copy as a whole; the two are not merged.
    return getUnitLessons(courseStore, courseId, unitId)[unitDetail.id] ?? { questionArray, ...known };
  }

  /**
   * A finished lesson counts as 100, whatever its questions would add up to.
   */
  get percent(): number {
    const progress = this.getProgressCourse();
    return progress.isFinish ? 100 : getLessonPercent(progress);
  }

  /**
   * Both ends are left out: 0 is not begun, and 100 is done.
   */
  get isBegun(): boolean {
    return this.percent > 0 && this.percent < 100;
  }

  /**
   * At 40 the button reads Continue, at 100 practiseAgain and at 0 startLesson.
   */
  get learnText(): string {
    if (this.isBegun) return strings.Continue;
    return this.percent === 100 ? lessonStrings.practiseAgain : lessonStrings.startLesson;
  }

  /** Only a finished lesson leads out of its unit. */
  get hasNextLesson(): boolean {
    const { isReview, nextLesson, unitDetail } = this.params;
    const { unitCourse } = this.screen.rootStore.courseStore;
    // While no unit is loaded both sides differ, so the lesson does not count as the last one.
    const isLast = unitCourse?.lessonList.at(-1)?.id === unitDetail.id;
    return !isReview && nextLesson !== undefined && (!isLast || this.percent === 100);
  }

  /** Goes on where the learner stopped. A finished lesson starts again. */
  readonly learn = (): void => {
    const progress = this.getProgressCourse();
    if (progress.isFinish) this.restart();
    else this.navigateToCourseGame(progress);
  };

  /**
   * With nothing passed on, the defaults below apply: no questions, both indexes at 0 and no
   * points.
   */
  readonly restart = (): void => this.navigateToCourseGame({});

  readonly openReport = (): void => {
    const { id: idLesson, name: lessonName } = this.params.unitDetail;
    // idLesson and lessonName stand after the params, so the values of unitDetail are the ones
    // reported.
    openLessonReport({ ...this.params, idLesson, lessonName }, this.screen);
  };

  /** Called by the player when the learner leaves it. */
  readonly back = (): void => this.params.onBack?.();

  /**
   * Leaves before it opens the next lesson, since the other order would close the lesson just
   * opened. It hands over this lesson's id, from which nextLesson finds the one that follows. A
   * review ends here without leaving.
   */
  readonly goToNextLesson = (): void => {
    const { isReview, nextLesson, unitDetail } = this.params;
    if (isReview) return;
    this.leave();
    nextLesson?.(unitDetail.id);
  };

  /**
   * The opener is told first, so its progress is up to date by the time it is seen again.
   */
  readonly leave = (): void => {
    this.params.onBack?.();
    if (this.params.isResetToRoot) this.screen.navigatorDelegate.resetToRoot();
    else this.screen.navigatorDelegate.dismissScreen();
  };

  /**
   * Fields without a default go to the player as undefined if the progress lacks them.
   */
  private navigateToCourseGame({
    questionArray = [],
    currentIndex = 0,
    processIndex = 0,
    point = 0,
    bonus,
    openQuestion,
    grades,
  }: Play): void {
    const { unitDetail, courseId = "", unitId = "", courseName, unitName } = this.params;
    const { lessonDataPlayGame, isReview = false, indexFlashCard, isOffline = false } = this.params;
    this.screen.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, {
      idLesson: unitDetail.id,
      lessonProgress: questionArray,
      currentIndex,
      processIndex,
      point,
      bonus,
      openQuestion,
      grades,
      unitId: String(unitId),
      courseId: String(courseId),
      onBack: this.back,
      courseName,
      unitName,
      lessonName: unitDetail.name,
      nextLesson: this.goToNextLesson,
      lessonDataPlayGame,
      path: unitDetail.path,
      isReview,
      indexFlashCard,
      isOffline,
    });
  }
}
