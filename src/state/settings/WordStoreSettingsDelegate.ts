import { config } from "@/core/config/config";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class WordStoreSettingsDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  getCurrentSettings() {
    return this.userStore.currentUser?.wordStoreSettings ?? config.user.wordStoreSettings;
  }
}
