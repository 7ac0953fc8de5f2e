/*
 * Tells when the daily reminder is set and whether it can sound. The values come from the
 * signed-in user, or from the config while nothing is chosen; the system's permission comes from
 * the notification store. Nothing is cached, so each call reads both stores afresh.
 */
import dayjs from "dayjs";
import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import type { ObservableNotificationStore } from "@/core/stores/ObservableNotificationStore";
import { getLanguage } from "@/core/strings/currentLanguage";
import { showClockTime } from "../reminders/showClockTime";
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
    // Permission that is still unknown counts as refused: only an explicit `true` passes.
    return this.notificationStore.hasPermission === true && this.getCurrentSettings().reminderEnabled;
  }

  /** "07:30 pm", and "19:30" in other languages. */
  getReadableTime(): string {
    const { hours, minutes } = this.getCurrentSettings();
    if (getLanguage() !== DisplayLanguage.EN) return showClockTime({ hours, minutes });
    // The locale is fixed so that the am/pm mark stays English whatever dayjs uses elsewhere: 0
    // and 5 give "12:05 am".
    return dayjs().hour(hours).minute(minutes).locale("en").format("hh:mm a");
  }
}
