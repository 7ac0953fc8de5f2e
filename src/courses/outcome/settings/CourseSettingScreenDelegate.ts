/*
 * Keeps the reminder choice as a working copy and carries out what the rows of the course settings
 * ask for. Switching touches the copy alone; leaving compares it with the user's stored settings
 * and decides whether a save is needed.
 */
import { observable, runInAction } from "mobx";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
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
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableCourseSettingScreen>) {
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  /**
   * Flips the copy and takes no value from the switch, so it must be called once per change.
   */
  readonly setReviewRemind = (): void =>
    runInAction(() => {
      this.screen.observableScreen.notReminderCourseReview =
        !this.screen.observableScreen.notReminderCourseReview;
    });

  /**
   * Reads the course at the time of the press, not when the delegate was created.
   */
  readonly goToInfoCourse = (): Promise<void> =>
    openCourseInformation(this.screen, this.screen.rootStore.courseStore.courseDetail);

  readonly goToCourseCertificate = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.COURSE_CERTIFICATE);

  readonly showFeedbackCourse = (): void =>
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_FEEDBACK_COURSE, {});

  readonly chatWithUs = (): void => new ChatDelegate(this.screen).chatWithUs(ChatWhere.COURSE);

  /** Closes the screen once the choice is stored: opened again at once, it must not show the old one. */
  readonly back = (): void => {
    // Compares values, not whether the switch was touched: switched off and on again, the choice
    // equals the stored one and the screen closes without a save.
    const { notReminderCourseReview } = this.screen.observableScreen;
    if (notReminderCourseReview === this.screen.rootStore.userStore.settings.notReminderCourseReview)
      this.screen.navigatorDelegate.dismissScreen();
    else
      void this.settingSaveDelegate.saveAndLeave({
        [UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE]: notReminderCourseReview,
      });
  };
}
