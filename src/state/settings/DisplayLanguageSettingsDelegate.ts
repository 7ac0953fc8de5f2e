import type { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";
import { getLanguage } from "@/core/strings/currentLanguage";
import { languageNames } from "../display-language/DisplayLanguageDelegate";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class DisplayLanguageSettingsDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  /** Who has not chosen a language reads the app in that of the device. */
  getCurrentSettings(): { trigger: DisplayLanguageTrigger } {
    return this.userStore.currentUser?.displayLanguageSettings ?? { trigger: languageNames[getLanguage()] };
  }
}
