import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { Platform } from "@/core/config/Platform";
import type { EventBus } from "@/core/events/EventBus";
import { reportFailure } from "@/core/utils/reportFailure";
import { notifications } from "@/platform/notifications";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { reminderStrings } from "../reminders/reminderStrings";

interface RequestCallbacks {
  onRequesting?(): void;
  onRequestSucceeded?(): void;
  onRequestFailed?(failure: Failure): void;
}

interface CheckCallbacks {
  onChecking?(): void;
  onCheckSucceeded?(hasPermission: boolean): void;
  onCheckFailed?(failure: Failure): void;
}

/** "words" reminds of the reviews, "lesson" of the daily lesson, "streak" of a goal that today has not reached yet. */
export type ReminderKind = "words" | "lesson" | "streak";

/** Schedules the daily reminders, and asks the system whether it may be shown. */
export class ReminderDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** `count` is how many words it is about, where that is known. */
  setUpReminder(hours: number, minutes: number, kind: ReminderKind = "words", count?: number): void {
    const reminder = { hours, minutes, kind, count };
    this.eventBus.publish(createAction(ActionType.REMINDER__SET_UP_REMINDER, reminder));
  }

  /** The lesson reminder, which is set to this time, stays silent for today. */
  cancelLessonNoti(hours: number, minutes: number): void {
    this.skipToday(hours, minutes, "lesson");
  }

  /** Today's streak is safe. Tomorrow's reminder must come also when the app is not opened before. */
  cancelStreakNoti(hours: number, minutes: number): void {
    this.skipToday(hours, minutes, "streak");
  }

  private skipToday(hours: number, minutes: number, kind: ReminderKind): void {
    const reminder = { hours, minutes, kind, skipsToday: true };
    this.eventBus.publish(createAction(ActionType.REMINDER__SET_UP_REMINDER, reminder));
  }

  deleteReminder(kind: ReminderKind = "words"): void {
    this.eventBus.publish(createAction(ActionType.REMINDER__DELETE_REMINDER, { kind }));
  }

  requestPermission(callbacks: RequestCallbacks): void {
    this.eventBus
      .request(ActionType.REMINDER__REQUEST_PERMISSION, null, { onProgress: callbacks.onRequesting })
      .then(
        () => callbacks.onRequestSucceeded?.(),
        (caught) => callbacks.onRequestFailed?.(toFailure(caught)),
      );
  }

  /** The system asks by itself only once; afterwards nothing but its settings helps. */
  allowNotifications = (): void =>
    this.requestPermission({
      onRequestSucceeded: () =>
        this.checkPermission({
          onCheckSucceeded(hasPermission) {
            if (hasPermission) return;
            // No page may open the settings of its browser.
            if (Platform.OS === "web") showSnackBar({ text: reminderStrings.blockedByBrowser });
            notifications.openSettings().catch((failure) => reportFailure(failure, "Notification settings"));
          },
        }),
    });

  /** The notification store learns the answer as well. */
  checkPermission(callbacks: CheckCallbacks = {}): void {
    this.eventBus
      .request(ActionType.REMINDER__CHECK_PERMISSION, null, { onProgress: callbacks.onChecking })
      .then(
        ({ hasPermission }) => callbacks.onCheckSucceeded?.(hasPermission),
        (caught) => callbacks.onCheckFailed?.(toFailure(caught)),
      );
  }
}
