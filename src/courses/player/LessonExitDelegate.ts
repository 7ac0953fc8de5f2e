import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { isGoalCheckDue } from "@/gamification/goal-check/isGoalCheckDue";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { lessonStrings } from "../lessonStrings";
import type { GgSheetApiDelegate } from "../rating/GgSheetApiDelegate";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { findReviewedLessons } from "../review/findReviewedLessons";
import { openLessonReview } from "../review/openLessonReview";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";

/** So many stars tell that a learner may like to rate the app. */
const FULL_RATING = 5;

/** Leads out of the player: to the next lesson, the next review or back to the course. */
export class LessonExitDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly screen: ObservableCourseGameScreen,
    private readonly stores: Pick<RootStores, "userStore" | "courseStore" | "learningInfoStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly courseReviewDelegate: Pick<CourseReviewDelegate, "getNextCourseReview">,
    private readonly ggSheetApiDelegate: GgSheetApiDelegate,
  ) {}

  /** @param isFromResult the learner goes on, by way of the daily goal when it has just been reached */
  quit(isFromResult: boolean): void {
    const { isDemo } = this.screen.params;
    const goOn = isFromResult ? this.goOn : this.leave;
    const showsGoal = isFromResult && !isDemo && isGoalCheckDue(this.stores.learningInfoStore);
    if (showsGoal) this.navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: goOn });
    else goOn();
  }

  /** What the learner thinks of the lesson, in stars. */
  readonly ratingLession = (numberRate: number): void => {
    const { isDemo } = this.screen.params;
    runInAction(() => {
      this.screen.courseGameResult.numberRate = numberRate;
    });
    if (!isDemo) this.ggSheetApiDelegate.rattingLession({ numberRate, ...this.describeLesson() });
  };

  readonly report = (): void => {
    const { courseId, unitId, lessionId, userId, email, courseName, unitName, lessonName } =
      this.describeLesson();
    this.dialogDelegate.showReport(
      courseId,
      unitId,
      lessionId,
      userId,
      email,
      courseName,
      unitName,
      lessonName,
    );
  };

  /** `onBack` follows when the learner goes on from there. */
  showWords(onBack: () => void): void {
    const { contexts, params } = this.screen;
    this.navigatorDelegate.push(ScreenName.COURSE_GAME_REVIEW_SCREEN, {
      name: lessonStrings.lessonWords,
      contexts: [...contexts],
      hideIds: params.lessionDataPlayGame?.hideIds ?? "",
      onBack,
    });
  }

  private readonly goOn = (): void => {
    if (this.screen.courseGameResult.numberRate >= FULL_RATING)
      this.dialogDelegate.showRatingScreen(this.goToNextLesson, "lesson");
    else this.goToNextLesson();
  };

  private readonly goToNextLesson = (): void => {
    const { isReview, nextLesstion } = this.screen.params;
    if (isReview) this.getNextCouresReview();
    else if (nextLesstion) {
      this.navigatorDelegate.dismissScreen();
      nextLesstion();
    } else this.leave();
  };

  private readonly leave = (): void => {
    this.navigatorDelegate.dismissScreen();
    this.screen.params.onBack?.();
  };

  /** Without another lesson to review, the learner is back where the review was begun. */
  private getNextCouresReview(): void {
    this.courseReviewDelegate.getNextCourseReview({
      onGetting() {},
      onSuccess: (next) => {
        if (!next || !this.openReview(next)) this.leave();
      },
      onFail: this.leave,
    });
  }

  private openReview(next: ObservableVocabulary): boolean {
    const { courseStore } = this.stores;
    const [found] = findReviewedLessons([next], this.screen.params.courseId, courseStore.units);
    if (found)
      openLessonReview(found, this.eventBus, courseStore, this.navigatorDelegate, { isResetToRoot: true });
    return found !== undefined;
  }

  private describeLesson() {
    const { courseId, unitId = "", idLession = "", ...names } = this.screen.params;
    const { userId, email } = this.stores.userStore.existingCurrentUser;
    const { courseName = "", unitName = "", lessonName = "" } = names;
    const ids = { courseId: String(courseId), unitId: String(unitId), lessionId: String(idLession) };
    return { ...ids, userId, email, courseName, unitName, lessonName };
  }
}
