/*
 * Describes the choice of the native language to defineChoiceScreen. The rows come from the
 * language table, the current value is read through a settings delegate, and a choice becomes one
 * entry of the user settings. The description names those languages of the table that the remote
 * config lists as translation targets.
 */
import { languageTable } from "@/core/config/languageTable";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { formatString } from "@/core/strings/formatString";
import { joinTexts } from "@/core/strings/joinTexts";
import { isLanguageNamed, nameLanguage, nameLanguageWithin } from "@/core/strings/nameLanguage";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";
import { settingsStrings } from "../settingsStrings";

/** Everybody finds their own language under its own name; the one in the language of the app is for helpers. */
const listChoices = () =>
  languageTable.map(({ code, globalName }) => ({
    value: code,
    text: globalName,
    description: nameLanguage(code) === globalName ? undefined : nameLanguage(code),
    isNamed: (text: string) => isLanguageNamed(code, text),
  }));

export const NativeLanguageScreenContainer = defineChoiceScreen({
  name: ScreenName.NATIVE_LANGUAGE_SCREEN,
  getTitle: () => settingsStrings.nativeLanguage,
  testID: "NATIVE_LANGUAGE_SCREEN",
  topBarId: "TOP_BAR",
  getCurrent: (rootStore) => new NativeLanguageSettingDelegate(rootStore).getCurrentSettings(),
  getChoices: listChoices,
  getDescription() {
    const pairs = ServiceRegistry.services.rootStore.remoteConfigStore.remoteConfig?.supportedLanguagePairs;
    // Without a remote config pairs is undefined and the set stays empty, so no language is named.
    // A target that occurs in several pairs is kept once.
    const known = new Set(pairs?.map(({ translatedToLanguageCode }) => translatedToLanguageCode));
    // Filtering the table instead of the pairs gives the names in the order of the table and drops
    // codes that it lacks.
    const names = languageTable
      .filter(({ code }) => known.has(code))
      .map(({ code }) => nameLanguageWithin(code));
    return formatString(settingsStrings.meaningLanguages, joinTexts(names));
  },
  isSearchable: true,
  toSettings: (language) => ({ [UserExtraDataName.USER_NATIVE_LANGUAGE]: language }),
});
