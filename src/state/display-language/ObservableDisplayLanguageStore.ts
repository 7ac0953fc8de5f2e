import { computed, reaction } from "mobx";
import { config } from "@/core/config/config";
import type { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ObservableStore } from "@/core/store/ObservableStore";
import { setLanguage } from "@/core/strings/currentLanguage";
import { getDisplayCode } from "../user/getDisplayCode";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class ObservableDisplayLanguageStore extends ObservableStore {
  constructor(private readonly userStore: ObservableUserStore) {
    super();
    // Who has not chosen a language yet goes on in that of the device, or of the first questions.
    reaction(
      () => (this.userSettings ? this.displayLanguage : undefined),
      (language) => language && setLanguage(language),
    );
  }

  @computed get displayLanguage(): DisplayLanguage {
    return getDisplayCode((this.userSettings ?? config.user.defaultDisplayLanguageSettings).trigger);
  }

  /** It follows the user store. */
  override reset(): void {}

  private get userSettings() {
    return this.userStore.settings.displayLanguageSettings;
  }
}
