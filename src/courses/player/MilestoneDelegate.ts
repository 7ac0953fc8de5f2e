import { computed, observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { reportFailure } from "@/core/utils/reportFailure";
import { createTestParams } from "./createTestParams";
import type { PlayerScreen } from "./ObservableCourseGameScreen";

/** Knows when every lesson of a course is finished and only its final exam is left. */
export class MilestoneDelegate {
  /** The learner wants to be told of the exam. */
  @observable accessor remindFinishAllLesson = true;

  constructor(private readonly screen: PlayerScreen) {}

  readonly load = async (): Promise<void> => {
    if (this.screen.passedProps.isDemo) return;
    const stored = await KeyValueStorage.getString(this.key).catch(() => undefined);
    this.setReminding(stored !== "true");
  };

  isReached(): boolean {
    const { isDemo, isOffline } = this.screen.passedProps;
    return !isDemo && !isOffline && this.remindFinishAllLesson && this.isOnlyExamLeft;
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
    if (!courseDetail?.groups.at(-1)?.isShortcut || isPassFinalTest) return false;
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
