/*
 * Reads the notification settings of the current user, or the configured default without a user or
 * a stored value.
 */
import { config } from "@/core/config/config";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class NotificationSettingDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  getCurrentSettings() {
    return this.userStore.currentUser?.notification ?? config.user.defaultNotification;
  }
}
