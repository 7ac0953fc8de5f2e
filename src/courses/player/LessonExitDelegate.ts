import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { sleep } from "@/core/utils/sleep";
import { isGoalCheckDue } from "@/gamification/goal-check/getGoalNews";
import { askForRating } from "@/state/rating/askForRating";
import { offerReminder } from "@/state/reminders/offerReminder";
import { describeLesson, openLessonReport } from "../lesson-report/openLessonReport";
import { lessonStrings } from "../lessonStrings";
import type { CourseGameReviewParams } from "../outcome/words/ObservableCourseGameReview";
import { GgSheetApiDelegate } from "../rating/GgSheetApiDelegate";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { findReviewedLessons } from "../review/findReviewedLessons";
import { openLessonReview } from "../review/openLessonReview";
import type { MilestoneDelegate } from "./MilestoneDelegate";
import type { PlayerScreen } from "./ObservableCourseGameScreen";

/** So many stars tell that a learner may like to rate the app. */
const FULL_RATING = 5;
/** The grade of the lesson just played may still be on its way to the database. */
const RETRY_PAUSE = 100;

/** Leads out of the player: to the next lesson, the next review or back to the course. */
export class LessonExitDelegate {
  constructor(
    private readonly screen: PlayerScreen,
    private readonly reviewDelegate: Pick<CourseReviewDelegate, "loadNextCourseReview">,
    private readonly milestones: Pick<MilestoneDelegate, "isReached">,
  ) {}

  /**
   * @param goToGoal leaves by way of the daily goal
   * @param isFromResult the learner goes on, by way of the daily goal when it has just been reached
   */
  quit(goToGoal: boolean, isFromResult: boolean): void {
    const { navigatorDelegate, observableScreen, passedProps } = this.screen;
    // The reviews are over, and all that follows them was shown.
    if (passedProps.isReview && observableScreen.phase === "milestone") {
      navigatorDelegate.resetToRoot();
      return;
    }
    const showsGoal = goToGoal || (isFromResult && isGoalCheckDue(this.screen.rootStore.learningInfoStore));
    const onBack = isFromResult ? this.goOn : this.leaveWithReminder;
    if (showsGoal) navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack });
    else if (isFromResult) this.goOn();
    else this.leave();
  }

  /** What the learner thinks of the lesson, in stars. */
  readonly ratingLesson = (numberRate: number): void => {
    const { observableScreen, passedProps, rootStore } = this.screen;
    runInAction(() => {
      observableScreen.courseGameResult.numberRate = numberRate;
    });
    if (passedProps.isDemo) return;
    const rating = { numberRate, ...describeLesson(passedProps, rootStore.userStore) };
    void new GgSheetApiDelegate(this.screen).ratingLesson(rating);
  };

  readonly report = (): void => openLessonReport(this.screen.passedProps, this.screen);

  /** `onBack` takes what the learner chooses there. */
  takeAnotherLesson({ onBack, onWordSaved }: Pick<CourseGameReviewParams, "onBack" | "onWordSaved">): void {
    const { contexts, params, courseGameResult } = this.screen.observableScreen;
    const { courseId, unitId = "", idLesson = "", courseName = "", unitName = "", lessonName = "" } = params;
    this.screen.navigatorDelegate.push(ScreenName.COURSE_GAME_REVIEW_SCREEN, {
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
    if (this.screen.observableScreen.courseGameResult.numberRate >= FULL_RATING)
      askForRating(this.screen, { momentFrom: "lesson", onBack: this.goToNextLesson });
    else this.goToNextLesson();
  };

  private readonly goToNextLesson = (): void => {
    const { isReview, nextLesson } = this.screen.passedProps;
    if (isReview) void this.loadNextCourseReview();
    else if (nextLesson) {
      this.screen.navigatorDelegate.dismissScreen();
      nextLesson();
    } else this.leave();
  };

  /** Who stops with the day's goal reached may want to be reminded tomorrow. */
  private readonly leaveWithReminder = (): void => {
    this.leave();
    offerReminder(this.screen);
  };

  private readonly leave = (): void => {
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.onBack?.();
  };

  /**
   * Without another lesson to review, the learner is back on the course's path. Whoever has the exam left hears of it
   * before, after the last review only.
   */
  private async loadNextCourseReview(): Promise<void> {
    const { navigatorDelegate, observableScreen, rootStore } = this.screen;
    if (await this.openNextReview()) return;
    await sleep(RETRY_PAUSE);
    if (await this.openNextReview(rootStore.courseStore.reviewedCourseIds)) return;
    if (this.milestones.isReached(true))
      runInAction(() => {
        observableScreen.phase = "milestone";
      });
    else navigatorDelegate.resetToRoot();
  }

  private async openNextReview(ids?: readonly string[]): Promise<boolean> {
    const next = await this.reviewDelegate.loadNextCourseReview(ids);
    const { passedProps, rootStore } = this.screen;
    const [found] = findReviewedLessons(
      next ? [next] : [],
      passedProps.courseId,
      rootStore.courseStore.units,
    );
    if (found) openLessonReview(found, this.screen, { isResetToRoot: true });
    return found !== undefined;
  }
}
