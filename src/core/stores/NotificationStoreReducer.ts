/*
 * Copies the result of a successful permission check for reminders into the notification store;
 * other actions, a failed check included, leave the flag as it was.
 */
import { ActionType } from "../actions/ActionType";
import type { ObservableNotificationStore } from "./ObservableNotificationStore";
import { StoreReducer } from "./StoreReducer";

export class NotificationStoreReducer extends StoreReducer {
  constructor(private readonly notificationStore: ObservableNotificationStore) {
    super();
  }

  protected override readonly handlers = {
    [ActionType.REMINDER__CHECK_PERMISSION_SUCCEEDED]: ({ hasPermission }: { hasPermission: boolean }) => {
      this.notificationStore.hasPermission = hasPermission;
    },
  };
}
