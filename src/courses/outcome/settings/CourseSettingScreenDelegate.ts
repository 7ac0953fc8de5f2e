import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import type { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { ChatDelegate } from "@/state/support/ChatDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { openCourseInformation } from "../../info/openCourseInformation";

export class ObservableCourseSettingScreen extends ObservableScreen {
  /** Saved when the learner leaves. */
  @observable accessor notReminderCourseReview: boolean;

  constructor(notReminderCourseReview: boolean) {
    super();
    this.notReminderCourseReview = notReminderCourseReview;
  }
}

export class CourseSettingScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCourseSettingScreen,
    private readonly dialogDelegate: Pick<DialogDelegate, "showFeedbackCourse">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly stores: Pick<RootStores, "userStore" | "courseStore">,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    readonly getChatDelegate: ChatDelegate,
  ) {}

  readonly setReviewRemind = (): void =>
    runInAction(() => {
      this.observableScreen.notReminderCourseReview = !this.observableScreen.notReminderCourseReview;
    });

  readonly goToInfoCourse = (): Promise<void> =>
    openCourseInformation(this.stores.courseStore.courseDetail, this.navigatorDelegate);

  readonly goToCourseCertificate = (): void => this.navigatorDelegate.push(ScreenName.COURSE_CERTIFICATE);

  readonly showFeedbackCourse = (): void => this.dialogDelegate.showFeedbackCourse();

  /** Closes the screen once the choice is stored: opened again at once, it must not show the old one. */
  readonly back = (): void => {
    const { notReminderCourseReview } = this.observableScreen;
    if (notReminderCourseReview === this.stores.userStore.settings.notReminderCourseReview)
      this.navigatorDelegate.dismissScreen();
    else
      void this.settingSaveDelegate.saveAndLeave({
        [UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE]: notReminderCourseReview,
      });
  };
}
