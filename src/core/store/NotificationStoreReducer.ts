/*
 * Copies the outcome of a reminder permission check into the notification store, for whatever
 * observes it there.
 */
import { ActionType } from "../actions/ActionType";
import type { ObservableNotificationStore } from "./ObservableNotificationStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

export class NotificationStoreReducer extends StoreReducer {
  constructor(private readonly notificationStore: ObservableNotificationStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    // A check that fails is not handled here, so the last known permission stands.
    [ActionType.REMINDER__CHECK_PERMISSION_SUCCEEDED]: ({ hasPermission }) => {
      this.notificationStore.hasPermission = hasPermission;
    },
  };
}
