import { runInAction } from "mobx";
import type { ClockTime } from "@/state/reminders/ClockTime";
import type { ReminderDelegate } from "@/state/settings/ReminderDelegate";
import type { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableReminderScreen } from "./ObservableReminderScreen";
import type { ReminderSetting } from "./ReminderSetting";

export class ReminderScreenDelegate {
  constructor(
    private readonly setting: Pick<ReminderSetting, "toSettings" | "other">,
    private readonly observableScreen: ObservableReminderScreen,
    private readonly reminderDelegate: ReminderDelegate,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** The first switching on is the moment when the question for the permission makes sense. */
  toggle = (reminderEnabled: boolean): void => {
    runInAction(() => {
      this.observableScreen.reminderEnabled = reminderEnabled;
    });
    if (reminderEnabled)
      this.reminderDelegate.requestPermission({
        onRequestSucceeded: () => this.reminderDelegate.checkPermission(),
      });
  };

  allowNotifications = (): void => this.reminderDelegate.allowNotifications();

  openOther = (): void => this.navigatorDelegate.push(this.setting.other.screen);

  toggleTimePicker = (): void =>
    runInAction(() => {
      this.observableScreen.shouldShowTimePicker = !this.observableScreen.shouldShowTimePicker;
    });

  setTime = ({ hours, minutes }: ClockTime): void =>
    runInAction(() => {
      this.observableScreen.hours = hours;
      this.observableScreen.minutes = minutes;
    });

  /** Leaving is saving. */
  save = (): void => {
    const { reminderEnabled, hours, minutes, opening } = this.observableScreen;
    if (reminderEnabled === opening.reminderEnabled && hours === opening.hours && minutes === opening.minutes)
      this.navigatorDelegate.dismissScreen();
    else
      void this.settingSaveDelegate.saveAndLeave(
        this.setting.toSettings({ reminderEnabled, hours, minutes }),
      );
  };
}
