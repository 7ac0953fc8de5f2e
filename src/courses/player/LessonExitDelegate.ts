import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { sleep } from "@/core/utils/sleep";
import { isGoalCheckDue } from "@/gamification/goal-check/isGoalCheckDue";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { describeLesson } from "../lesson-report/describeLesson";
import { openLessonReport } from "../lesson-report/openLessonReport";
import { lessonStrings } from "../lessonStrings";
import type { CourseGameReviewParams } from "../outcome/words/ObservableCourseGameReview";
import type { GgSheetApiDelegate } from "../rating/GgSheetApiDelegate";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { findReviewedLessons } from "../review/findReviewedLessons";
import { openLessonReview } from "../review/openLessonReview";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";

/** So many stars tell that a learner may like to rate the app. */
const FULL_RATING = 5;
/** The grade of the lesson just played may still be on its way to the database. */
const RETRY_PAUSE = 100;

/** Leads out of the player: to the next lesson, the next review or back to the course. */
export class LessonExitDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly screen: ObservableCourseGameScreen,
    private readonly stores: Pick<RootStores, "userStore" | "courseStore" | "learningInfoStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly courseReviewDelegate: Pick<CourseReviewDelegate, "loadNextCourseReview">,
    private readonly ggSheetApiDelegate: GgSheetApiDelegate,
  ) {}

  /**
   * @param goToGoal leaves by way of the daily goal
   * @param isFromResult the learner goes on, by way of the daily goal when it has just been reached
   */
  quit(goToGoal: boolean, isFromResult: boolean): void {
    const showsGoal = goToGoal || (isFromResult && isGoalCheckDue(this.stores.learningInfoStore));
    const onBack = isFromResult ? this.goOn : this.leaveWithReminder;
    if (showsGoal) this.navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack });
    else if (isFromResult) this.goOn();
    else this.leave();
  }

  /** What the learner thinks of the lesson, in stars. */
  readonly ratingLesson = (numberRate: number): void => {
    const { isDemo } = this.screen.params;
    runInAction(() => {
      this.screen.courseGameResult.numberRate = numberRate;
    });
    if (!isDemo)
      this.ggSheetApiDelegate.ratingLesson({
        numberRate,
        ...describeLesson(this.screen.params, this.stores.userStore),
      });
  };

  readonly report = (): void =>
    openLessonReport(this.screen.params, this.stores.userStore, this.dialogDelegate);

  /** `onBack` takes what the learner chooses there. */
  takeAnotherLesson({ onBack, onWordSaved }: Pick<CourseGameReviewParams, "onBack" | "onWordSaved">): void {
    const { contexts, params, courseGameResult } = this.screen;
    const { courseId, unitId = "", idLesson = "", courseName = "", unitName = "", lessonName = "" } = params;
    this.navigatorDelegate.push(ScreenName.COURSE_GAME_REVIEW_SCREEN, {
      name: lessonStrings.reviewWords,
      contexts: [...contexts],
      hideIds: params.lessonDataPlayGame?.hideIds ?? "",
      courseId: String(courseId),
      unitId: String(unitId),
      lessonId: String(idLesson),
      courseName,
      unitName,
      lessonName,
      isReviewWordAll: courseGameResult.isReviewWordAll,
      isReviewWordByCategory: courseGameResult.isReviewWordByCategory,
      onBack,
      onWordSaved,
    });
  }

  private readonly goOn = (): void => {
    if (this.screen.courseGameResult.numberRate >= FULL_RATING)
      this.dialogDelegate.showRatingScreen(this.goToNextLesson, "lesson");
    else this.goToNextLesson();
  };

  private readonly goToNextLesson = (): void => {
    const { isReview, nextLesson } = this.screen.params;
    if (isReview) this.loadNextCourseReview();
    else if (nextLesson) {
      this.navigatorDelegate.dismissScreen();
      nextLesson();
    } else this.leave();
  };

  /** Who stops with the day's goal reached may want to be reminded tomorrow. */
  private readonly leaveWithReminder = (): void => {
    this.leave();
    this.dialogDelegate.showPopupNotiReminder();
  };

  private readonly leave = (): void => {
    this.navigatorDelegate.dismissScreen();
    this.screen.params.onBack?.();
  };

  /** Without another lesson to review, the learner is back on the course's path. */
  private loadNextCourseReview(ids?: readonly string[], isRetried = false): void {
    const onNone = async () => {
      if (isRetried) return this.navigatorDelegate.resetToRoot();
      await sleep(RETRY_PAUSE);
      this.loadNextCourseReview(this.stores.courseStore.reviewedCourseIds, true);
    };
    const onSuccess = (next?: ObservableVocabulary) => {
      if (!next || !this.openReview(next)) void onNone();
    };
    this.courseReviewDelegate.loadNextCourseReview({ onGetting() {}, onSuccess, onFail: onNone }, ids);
  }

  private openReview(next: ObservableVocabulary): boolean {
    const { courseStore } = this.stores;
    const [found] = findReviewedLessons([next], this.screen.params.courseId, courseStore.units);
    if (found)
      openLessonReview(found, this.eventBus, courseStore, this.navigatorDelegate, { isResetToRoot: true });
    return found !== undefined;
  }
}
