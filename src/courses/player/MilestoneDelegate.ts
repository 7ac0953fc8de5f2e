import { computed, observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { reportFailure } from "@/core/utils/reportFailure";
import { hasFinalExam } from "../progress/hasFinalExam";
import { createTestParams } from "./createTestParams";
import type { PlayerScreen } from "./ObservableCourseGameScreen";

/** Knows when every lesson of a course is finished and only its final exam is left. */
export class MilestoneDelegate {
  /** The learner wants to be told of the exam. */
  @observable accessor remindFinishAllLesson = true;

  /** It was before this lesson, so that the learner knows of it. */
  private wasOnlyExamLeft: boolean | undefined;

  constructor(private readonly screen: PlayerScreen) {}

  readonly load = async (): Promise<void> => {
    if (this.screen.passedProps.isDemo) return;
    this.wasOnlyExamLeft ??= this.isOnlyExamLeft;
    const stored = await KeyValueStorage.getString(this.key).catch(() => undefined);
    this.setReminding(stored !== "true");
  };

  /** @param isAgain reminds also a learner who has put the exam off */
  isReached(isAgain = false): boolean {
    const { isDemo, isOffline } = this.screen.passedProps;
    if (isDemo || isOffline || !this.remindFinishAllLesson) return false;
    return this.isOnlyExamLeft && (isAgain || !this.wasOnlyExamLeft);
  }

  readonly toggleNotRemind = (): void => {
    this.setReminding(!this.remindFinishAllLesson);
    KeyValueStorage.saveString(this.key, String(!this.remindFinishAllLesson)).catch((failure) =>
      reportFailure(failure, "the reminder of an exam"),
    );
  };

  /** However the exam ends, the learner returns to the path and not to the last lesson. */
  readonly takeFinalChallenge = (): void => {
    const { courseDetail, units } = this.screen.rootStore.courseStore;
    if (!courseDetail) return;
    const { navigatorDelegate } = this.screen;
    const exam = createTestParams(courseDetail, units, {
      indexGroup: courseDetail.groups.length - 1,
      isFinalExam: true,
      onBack: () => navigatorDelegate.resetToRoot(),
    });
    navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, exam);
  };

  @computed private get isOnlyExamLeft(): boolean {
    const { courseDetail, units, courseProgress, isPassFinalTest } = this.screen.rootStore.courseStore;
    if (!courseDetail || !hasFinalExam(courseDetail) || isPassFinalTest) return false;
    return units.every(({ _id, lessonOrder }) => {
      const lessons = courseProgress.get(String(_id))?.lessonProgress;
      return lessonOrder.every((id) => lessons?.[id]?.isFinish);
    });
  }

  private get key(): string {
    const { userId } = this.screen.rootStore.userStore.existingCurrentUser;
    return `${KeyStorage.DONT_FINISH_ALL_LESSON}_${userId}_${this.screen.passedProps.courseId}`;
  }

  private setReminding(isReminding: boolean): void {
    runInAction(() => {
      this.remindFinishAllLesson = isReminding;
    });
  }
}
