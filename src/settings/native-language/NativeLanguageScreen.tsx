import { languageTable } from "@/core/config/languageTable";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { formatString } from "@/core/strings/formatString";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";
import { settingsStrings } from "../settingsStrings";

/** Everybody finds their own language under its own name; the English one is for helpers. */
const choices = languageTable.map(({ code, name, globalName }) => ({
  value: code,
  text: globalName,
  description: name === globalName ? undefined : name,
}));

export const NativeLanguageScreenContainer = defineChoiceScreen({
  name: ScreenName.NATIVE_LANGUAGE_SCREEN,
  getTitle: () => settingsStrings.nativeLanguage,
  testID: "NATIVE_LANGUAGE_SCREEN",
  topBarId: "TOP_BAR",
  getCurrent: (rootStore) => new NativeLanguageSettingDelegate(rootStore).getCurrentSettings(),
  getChoices: () => choices,
  getDescription() {
    const pairs = ServiceRegistry.services.rootStore.remoteConfigStore.remoteConfig?.supportedLanguagePairs;
    const known = new Set(pairs?.map(({ translatedToLanguageCode }) => translatedToLanguageCode));
    const names = choices.filter(({ value }) => known.has(value)).map(({ text }) => text);
    return formatString(settingsStrings.meaningLanguages, names.join(", "));
  },
  isSearchable: true,
  toSettings: (language) => ({ [UserExtraDataName.USER_NATIVE_LANGUAGE]: language }),
});
