import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import type { ChatDelegate } from "@/state/support/ChatDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { openCourseInformation } from "../../info/openCourseInformation";
import type { ObservableCourseSettingScreen } from "./ObservableCourseSettingScreen";

export class CourseSettingScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCourseSettingScreen,
    private readonly dialogDelegate: Pick<DialogDelegate, "showFeedbackCourse">,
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

  readonly back = (): void => {
    const { notReminderCourseReview: dataValue } = this.observableScreen;
    if (dataValue !== Boolean(this.stores.userStore.currentUser?.notReminderCourseReview)) {
      const dataName = UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE;
      const user = { extraData: [{ dataName, dataValue }] };
      this.eventBus.publish(createAction(ActionType.USER__EDIT, { user }));
    }
    this.navigatorDelegate.dismissScreen();
  };
}
