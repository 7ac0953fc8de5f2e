import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";

interface Failure {
  errorCode?: string;
  error?: unknown;
}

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

/** Schedules the daily reminder, and asks the system whether it may be shown. */
export class ReminderDelegate {
  constructor(private readonly eventBus: EventBus) {}

  setUpReminder(hours: number, minutes: number): void {
    this.eventBus.publish(createAction(ActionType.REMINDER__SET_UP_REMINDER, { hours, minutes }));
  }

  deleteReminder(): void {
    this.eventBus.publish(createAction(ActionType.REMINDER__DELETE_REMINDER, {}));
  }

  requestPermission(callbacks: RequestCallbacks): void {
    this.eventBus.pubsub(
      createAction(ActionType.REMINDER__REQUEST_PERMISSION),
      group(
        on(ActionType.REMINDER__REQUESTING_PERMISSION, () => callbacks.onRequesting?.()),
        once(ActionType.REMINDER__REQUEST_PERMISSION_SUCCEEDED, () => callbacks.onRequestSucceeded?.()),
        once<Failure>(ActionType.REMINDER__REQUEST_PERMISSION_FAILED, (failure) =>
          callbacks.onRequestFailed?.(failure),
        ),
      ),
    );
  }

  /** The notification store learns the answer as well. */
  checkPermission(callbacks: CheckCallbacks = {}): void {
    this.eventBus.pubsub(
      createAction(ActionType.REMINDER__CHECK_PERMISSION),
      group(
        on(ActionType.REMINDER__CHECKING_PERMISSION, () => callbacks.onChecking?.()),
        once<{ hasPermission: boolean }>(ActionType.REMINDER__CHECK_PERMISSION_SUCCEEDED, (answer) =>
          callbacks.onCheckSucceeded?.(answer.hasPermission),
        ),
        once<Failure>(ActionType.REMINDER__CHECK_PERMISSION_FAILED, (failure) =>
          callbacks.onCheckFailed?.(failure),
        ),
      ),
    );
  }
}
