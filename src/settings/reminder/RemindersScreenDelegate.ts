/*
 * Lets the learner set two daily reminders on one screen and stores what changed when the screen
 * is left. ObservableRemindersScreen turns the stored settings into two ObservableReminder
 * objects, which hold the starting values beside the editable ones. The delegate writes the
 * switches into them and, in save, asks both whether they have changed. The answers decide whether
 * a request is made at all and which reminders go into it.
 */
import { observable, runInAction } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { type ClockTime, formatClockTime } from "@/state/reminders/clockTime";
import { ReminderDelegate } from "@/state/settings/ReminderDelegate";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { getReminders, type ReminderSettings } from "./getReminders";

/** A daily reminder as the learner is setting it. */
export class ObservableReminder {
  @observable accessor isOn: boolean;
  @observable accessor hours: number;
  @observable accessor minutes: number;
  /**
   * Not compared in hasChanged, so opening the picker alone leads to no save.
   */
  @observable accessor isPicking = false;

  constructor(private readonly stored: ClockTime & { isOn: boolean }) {
    this.isOn = stored.isOn;
    this.hours = stored.hours;
    this.minutes = stored.minutes;
  }

  /**
   * Compares with the values from the start, so a change that is taken back counts as none: 20:30
   * moved to 21:30 and back again is not saved.
   */
  get hasChanged(): boolean {
    const { isOn, hours, minutes } = this.stored;
    return this.isOn !== isOn || this.hours !== hours || this.minutes !== minutes;
  }
}

export class ObservableRemindersScreen extends ObservableScreen {
  readonly words: ObservableReminder;
  readonly lesson: ObservableReminder;

  constructor(settings: ReminderSettings) {
    super();
    const { words, lesson } = getReminders(settings);
    this.words = new ObservableReminder(words);
    this.lesson = new ObservableReminder(lesson);
  }
}

export class RemindersScreenDelegate {
  private readonly reminderDelegate: ReminderDelegate;
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableRemindersScreen>) {
    this.reminderDelegate = new ReminderDelegate(screen.eventBus);
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  /** The first switching on is the moment when the question for the permission makes sense. */
  toggle = (reminder: ObservableReminder, isOn: boolean): void => {
    runInAction(() => {
      reminder.isOn = isOn;
    });
    // Not awaited: the switch keeps its new value whatever the answer is. Switching off asks
    // nothing.
    if (isOn) void this.reminderDelegate.requestPermission();
  };

  allowNotifications = (): Promise<void> => this.reminderDelegate.allowNotifications();

  /** Leaving is saving. What was not touched stays as never chosen. */
  save = (): void => {
    const { words, lesson } = this.screen.observableScreen;
    // With nothing to store, the screen closes at once and no request is made.
    if (!words.hasChanged && !lesson.hasChanged) {
      this.screen.navigatorDelegate.dismissScreen();
      return;
    }
    // The stored forms differ: 7:05 for the words is kept as the numbers 7 and 5, while 20:30 for
    // the lesson becomes the text "8:30 PM".
    const { isOn: reminderEnabled, hours, minutes } = words;
    const dailyTrainingReminder = lesson.isOn;
    void this.settingSaveDelegate.saveAndLeave({
      [UserExtraDataName.GLOBAL_REMINDER]: words.hasChanged ? { reminderEnabled, hours, minutes } : undefined,
      [UserExtraDataName.USER_NOTIFICATION]: lesson.hasChanged
        ? { dailyTrainingReminder, reminderMeAt: formatClockTime(lesson) }
        : undefined,
    });
  };
}
