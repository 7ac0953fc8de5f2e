import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { getDeviceLanguage, getLanguage, setLanguage } from "@/core/strings/currentLanguage";
import { defineStrings } from "@/core/strings/defineStrings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { saveUserSettings } from "../settings/saveUserSettings";

const KEY = "DISPLAY_LANGUAGE";

const displayLanguageStrings = defineStrings({
  en: { language: "Language" },
  vi: { language: "Ngôn ngữ" },
  zh: { language: "语言" },
});

/** Each in its own language, so that everybody finds theirs. */
export const languageNames = {
  [DisplayLanguage.EN]: DisplayLanguageTrigger.ALWAYS_EN,
  [DisplayLanguage.VI]: DisplayLanguageTrigger.ALWAYS_VI,
  [DisplayLanguage.ZH]: DisplayLanguageTrigger.ALWAYS_ZH,
};

/** For whoever is not signed in: the language last chosen on this device, or the device's own. */
export async function restoreLanguage(): Promise<void> {
  const chosen = await KeyValueStorage.getString(KEY).catch(() => undefined);
  setLanguage(Object.values(DisplayLanguage).find((code) => code === chosen) ?? getDeviceLanguage());
}

/** Switches the texts at once, and remembers the language for when nobody is signed in. */
export function applyDisplayLanguage(language: DisplayLanguage): void {
  setLanguage(language);
  void KeyValueStorage.saveString(KEY, language);
}

interface Screen {
  eventBus: EventBus;
  rootStore: Pick<RootStores, "userStore">;
  navigatorDelegate: NavigatorDelegate;
}

/** Switches the language of the interface, for the device and for the account that is signed in. */
export class DisplayLanguageDelegate {
  constructor(private readonly screen: Screen) {}

  showMenu = (): void => {
    const { navigatorDelegate } = this.screen;
    const items = Object.entries(languageNames).map(([code, text]) => {
      const onPress = () => {
        navigatorDelegate.dismissLightBox();
        this.choose(code as DisplayLanguage);
      };
      return [code, { testID: `LANGUAGE_${code}`, text, onPress }] as const;
    });
    navigatorDelegate.showSelectionMenu({
      title: displayLanguageStrings.language,
      items: new Map(items),
      selectedIds: [getLanguage()],
    });
  };

  /** A new account starts in the language that its learner already reads. */
  saveToAccount(): void {
    const language = { trigger: languageNames[getLanguage()] };
    void saveUserSettings(this.screen.eventBus, { [UserExtraDataName.GLOBAL_DISPLAY_LANGUAGE]: language });
  }

  private choose(language: DisplayLanguage): void {
    applyDisplayLanguage(language);
    if (this.screen.rootStore.userStore.currentUser) this.saveToAccount();
  }
}
