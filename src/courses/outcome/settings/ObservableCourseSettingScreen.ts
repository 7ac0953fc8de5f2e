/*
 * Holds the reminder choice as a working copy, which starts from the value given to the
 * constructor.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableCourseSettingScreen extends ObservableScreen {
  /** Saved when the learner leaves. */
  @observable accessor notReminderCourseReview: boolean;

  constructor(notReminderCourseReview: boolean) {
    super();
    this.notReminderCourseReview = notReminderCourseReview;
  }
}
