import { config } from "@/core/config/config";
import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { getOwnName } from "@/core/strings/nameLanguage";
import type { SettingsOf } from "../user/ObservableUserStore";

export interface OwnLanguageStores extends Pick<RootStores, "networkStore" | "setStore"> {
  userStore: SettingsOf<"nativeLanguage">;
}

/** The language that the learner speaks, and in which others are explained. */
export class NativeLanguageSettingDelegate {
  constructor(private readonly stores: OwnLanguageStores) {}

  /**
   * The chosen one; else that in which the learner reads the app, or that of their country, whichever they are not
   * learning. Undefined when neither can tell: then only the learner can. A guess is never stored as a choice.
   */
  find(learned = this.stores.setStore.currentSet?.learningLanguageCode ?? "en"): string | undefined {
    const { userStore, networkStore } = this.stores;
    const guesses = [getLanguage(), networkStore.langNativeCode];
    return userStore.settings.nativeLanguage ?? guesses.find((code) => code && code !== learned);
  }

  getCurrentSettings(): string {
    return this.find() ?? (this.stores.networkStore.langNativeCode || config.user.defaultNativeLanguage);
  }

  /** As its speakers write it. */
  getLanguageName(): string {
    return getOwnName(this.getCurrentSettings());
  }
}
