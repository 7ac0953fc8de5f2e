import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getDisplayLanguage } from "../user/getDisplayLanguage";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class DisplayLanguageSettingsDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  getCurrentSettings() {
    return this.userStore.currentUser?.displayLanguageSettings ?? config.user.defaultDisplayLanguageSettings;
  }

  isEnglish(): boolean {
    return getDisplayLanguage(this.getCurrentSettings().trigger) === DisplayLanguage.EN;
  }
}
