/*
 * Gives the theme settings of the current user, or the config's defaults without a user or a
 * choice.
 */
import { config } from "@/core/config/config";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class ThemeSettingsDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  getCurrentSettings() {
    return this.userStore.currentUser?.themeSettings ?? config.user.defaultThemeSettings;
  }
}
