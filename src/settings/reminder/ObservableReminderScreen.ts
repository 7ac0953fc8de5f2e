import { observable } from "mobx";
import type { ClockTime } from "@/state/reminders/ClockTime";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export interface ReminderWish extends ClockTime {
  reminderEnabled: boolean;
}

/** A reminder as the learner is setting it; stored when the screen is left. */
export class ObservableReminderScreen extends ObservableScreen {
  @observable accessor reminderEnabled: boolean;
  @observable accessor hours: number;
  @observable accessor minutes: number;
  @observable accessor shouldShowTimePicker = false;

  constructor(
    /** What is stored now. */
    readonly opening: ReminderWish,
  ) {
    super();
    this.reminderEnabled = opening.reminderEnabled;
    this.hours = opening.hours;
    this.minutes = opening.minutes;
  }
}
