import dayjs from "dayjs";
import { config } from "@/core/config/config";
import type { ObservableNotificationStore } from "@/core/stores/ObservableNotificationStore";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class ReminderSettingsDelegate {
  constructor(
    private readonly userStore: ObservableUserStore,
    private readonly notificationStore: ObservableNotificationStore,
  ) {}

  getCurrentSettings() {
    return this.userStore.existingCurrentUser.globalReminder ?? config.user.defaultGlobalReminder;
  }

  /** Without the system's permission the reminder stays silent, whatever was chosen. */
  isReminderActive(): boolean {
    return this.notificationStore.hasPermission === true && this.getCurrentSettings().reminderEnabled;
  }

  /** "07:30 pm", whatever the language of the interface. */
  getReadableTime(): string {
    const { hours, minutes } = this.getCurrentSettings();
    return dayjs().hour(hours).minute(minutes).locale("en").format("hh:mm a");
  }
}
