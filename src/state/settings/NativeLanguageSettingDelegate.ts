import { config } from "@/core/config/config";
import { languageTable } from "@/core/config/languageTable";
import type { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class NativeLanguageSettingDelegate {
  constructor(
    private readonly userStore: ObservableUserStore,
    private readonly networkStore: ObservableNetworkStore,
  ) {}

  /** Who has not chosen one most likely speaks the language of the country they are in. */
  getCurrentSettings(): string {
    const chosen = this.userStore.currentUser?.nativeLanguage;
    return chosen ?? (this.networkStore.langNativeCode || config.user.defaultNativeLanguage);
  }

  /** As its speakers write it. */
  getLanguageName(): string {
    const current = this.getCurrentSettings();
    return languageTable.find(({ code }) => code === current)?.globalName ?? "";
  }
}
