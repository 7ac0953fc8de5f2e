import { runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ChatDelegate } from "@/state/support/ChatDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { openCourseInformation } from "../../info/openCourseInformation";
import type { ObservableCourseSettingScreen } from "./ObservableCourseSettingScreen";

export class CourseSettingScreenDelegate {
  private isSaving = false;

  constructor(
    private readonly observableScreen: ObservableCourseSettingScreen,
    private readonly dialogDelegate: Pick<DialogDelegate, "showFeedbackCourse" | "showSaveFailedDialog">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly stores: Pick<RootStores, "userStore" | "courseStore">,
    private readonly eventBus: EventBus,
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
  readonly back = async (): Promise<void> => {
    const { notReminderCourseReview } = this.observableScreen;
    const leave = () => this.navigatorDelegate.dismissScreen();
    if (notReminderCourseReview === Boolean(this.stores.userStore.currentUser?.notReminderCourseReview)) {
      leave();
      return;
    }
    if (this.isSaving) return;
    this.isSaving = true;
    try {
      await saveUserSettings(this.eventBus, {
        [UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE]: notReminderCourseReview,
      });
    } catch (caught) {
      this.isSaving = false;
      this.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    leave();
  };
}
