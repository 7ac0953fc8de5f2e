import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import type { ChatDelegate } from "@/state/support/ChatDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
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
    readonly chatDelegate: ChatDelegate,
  ) {}

  readonly setReviewRemind = (): void =>
    runInAction(() => {
      this.observableScreen.notReminderCourseReview = !this.observableScreen.notReminderCourseReview;
    });

  readonly goToInfoCourse = (): void =>
    openCourseInformation(
      this.stores.courseStore.courseDetail,
      this.stores.userStore,
      this.navigatorDelegate,
    );

  readonly goToCourseCertificate = (): void => this.navigatorDelegate.push(ScreenName.COURSE_CERTIFICATE);

  readonly showFeedbackCourse = (): void => this.dialogDelegate.showFeedbackCourse();

  /** Closes the screen once the choice is stored: opened again at once, it must not show the old one. */
  readonly back = (): void => {
    const { notReminderCourseReview: dataValue } = this.observableScreen;
    const leave = () => this.navigatorDelegate.dismissScreen();
    if (dataValue === Boolean(this.stores.userStore.currentUser?.notReminderCourseReview)) {
      leave();
      return;
    }
    if (this.isSaving) return;
    this.isSaving = true;
    const dataName = UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE;
    this.eventBus.pubsub(
      createAction(ActionType.USER__EDIT, { user: { extraData: [{ dataName, dataValue }] } }),
      group(
        once(ActionType.USER__EDIT_SUCCEEDED, leave),
        once<Failure>(ActionType.USER__EDIT_FAILED, (failure) => {
          this.isSaving = false;
          this.dialogDelegate.showSaveFailedDialog(failure);
        }),
      ),
    );
  };
}
