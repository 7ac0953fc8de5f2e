import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { Platform } from "@/core/config/Platform";
import type { EventBus } from "@/core/events/EventBus";
import { reportFailure } from "@/core/utils/reportFailure";
import { notifications } from "@/platform/notifications";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { reminderStrings } from "../reminders/reminderStrings";

/** "words" reminds of the reviews, "lesson" of the daily lesson, "streak" of a goal that today has not reached yet. */
export const reminderKinds = ["words", "lesson", "streak"] as const;
export type ReminderKind = (typeof reminderKinds)[number];

/** Schedules the daily reminders, and asks the system whether it may be shown. */
export class ReminderDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** `count` is how many words it is about, where that is known. */
  setUpReminder(hours: number, minutes: number, kind: ReminderKind = "words", count?: number): void {
    const reminder = { hours, minutes, kind, count };
    this.eventBus.publish(createAction(ActionType.REMINDER__SET_UP_REMINDER, reminder));
  }

  /** Today's streak is safe. Tomorrow's reminder must come also when the app is not opened before. */
  cancelStreakNoti(hours: number, minutes: number): void {
    const reminder = { hours, minutes, kind: "streak", skipsToday: true } as const;
    this.eventBus.publish(createAction(ActionType.REMINDER__SET_UP_REMINDER, reminder));
  }

  deleteReminder(kind: ReminderKind = "words"): void {
    this.eventBus.publish(createAction(ActionType.REMINDER__DELETE_REMINDER, { kind }));
  }

  /** Answers whether reminders may be shown now. The saga reports a failure, and nobody has to wait. */
  async requestPermission(): Promise<boolean | undefined> {
    try {
      await this.eventBus.request(ActionType.REMINDER__REQUEST_PERMISSION);
    } catch {
      return undefined;
    }
    return this.checkPermission();
  }

  /** The system asks by itself only once; afterwards nothing but its settings helps. */
  allowNotifications = async (): Promise<void> => {
    if ((await this.requestPermission()) !== false) return;
    // No page may open the settings of its browser.
    if (Platform.OS === "web") showSnackBar({ text: reminderStrings.blockedByBrowser });
    notifications.openSettings().catch((failure) => reportFailure(failure, "Notification settings"));
  };

  /** The notification store learns the answer as well. Undefined when the system gives none. */
  async checkPermission(): Promise<boolean | undefined> {
    try {
      const { hasPermission } = await this.eventBus.request(ActionType.REMINDER__CHECK_PERMISSION);
      return hasPermission;
    } catch {
      return undefined;
    }
  }
}
