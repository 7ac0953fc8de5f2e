import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableCourseSettingScreen extends ObservableScreen {
  /** Saved when the learner leaves. */
  @observable accessor notReminderCourseReview: boolean;

  constructor(componentId: string, notReminderCourseReview: boolean) {
    super(componentId, ScreenName.COURSE_SETTING_SCREEN);
    this.notReminderCourseReview = notReminderCourseReview;
  }
}
