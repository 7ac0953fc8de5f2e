import { computed, observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { createTestParams } from "./createTestParams";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";

/** Knows when every lesson of a course is finished and only its final exam is left. */
export class MilestoneDelegate {
  /** The learner wants to be told of the exam. */
  @observable accessor remindFinishAllLesson = true;

  constructor(
    private readonly screen: ObservableCourseGameScreen,
    private readonly stores: Pick<RootStores, "courseStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly load = async (): Promise<void> => {
    if (this.screen.params.isDemo) return;
    const stored = await KeyValueStorage.getString(this.key).catch(() => undefined);
    this.setReminding(stored !== "true");
  };

  isReached(): boolean {
    const { isDemo, isOffline } = this.screen.params;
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
    const { courseDetail, units } = this.stores.courseStore;
    if (!courseDetail) return;
    const last = courseDetail.groups.length - 1;
    const exam = createTestParams(courseDetail, units, last, true, () =>
      this.navigatorDelegate.resetToRoot(),
    );
    this.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, exam);
  };

  @computed private get isOnlyExamLeft(): boolean {
    const { courseDetail, units, courseProgress, isPassFinalTest } = this.stores.courseStore;
    if (!courseDetail?.groups.at(-1)?.isShortcut || isPassFinalTest) return false;
    return units.every(({ _id, lessonOrder }) => {
      const lessons = courseProgress.get(String(_id))?.lessonProgress;
      return lessonOrder.every((id) => lessons?.[id]?.isFinish);
    });
  }

  private get key(): string {
    const { userId } = this.stores.userStore.existingCurrentUser;
    return `${KeyStorage.DONT_FINISH_ALL_LESSON}_${userId}_${this.screen.params.courseId}`;
  }

  private setReminding(isReminding: boolean): void {
    runInAction(() => {
      this.remindFinishAllLesson = isReminding;
    });
  }
}
