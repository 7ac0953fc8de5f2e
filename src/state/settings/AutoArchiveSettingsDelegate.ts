/*
 * Reads the auto-archive setting of the current user, with the default from the config where none
 * is stored.
 */
import { config } from "@/core/config/config";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class AutoArchiveSettingsDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  getCurrentSettings() {
    return this.userStore.existingCurrentUser.globalAutoArchive ?? config.user.defaultGlobalAutoArchive;
  }
}
