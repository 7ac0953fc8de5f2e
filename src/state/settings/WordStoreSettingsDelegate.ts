/*
 * Gives the word store settings of the current user, or those of the config without a user or a
 * choice.
 */
import { config } from "@/core/config/config";
import type { ObservableUserStore } from "../user/ObservableUserStore";

/**
 * Follows whatever the method returns.
 */
export type WordStoreSettings = ReturnType<WordStoreSettingsDelegate["getCurrentSettings"]>;

export class WordStoreSettingsDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  getCurrentSettings() {
    return this.userStore.currentUser?.wordStoreSettings ?? config.user.wordStoreSettings;
  }
}
