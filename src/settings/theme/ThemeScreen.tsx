/*
 * Sets up the theme picker by filling in defineChoiceScreen: the stored trigger is read, offered
 * among the enum's values and wrapped again for saving.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { KeyStorage } from "@/core/names/KeyStorage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";
import { themeStrings } from "./themeStrings";

export const ThemeScreenContainer = defineChoiceScreen({
  name: ScreenName.THEME_SCREEN,
  getTitle: () => strings.Theme,
  testID: "THEME_SCREEN",
  topBarId: "THEME_TOP_BAR",
  getCurrent: ({ userStore }) => userStore.settings.themeSettings.trigger,
  // The enum's values double as keys of themeStrings, so a new trigger needs a text under the same
  // name there.
  getChoices: () => Object.values(ThemeTrigger).map((value) => ({ value, text: themeStrings[value] })),
  toSettings: (trigger) => ({ [UserExtraDataName.GLOBAL_THEME]: { trigger } }),
  savesAlways: true,
  onSaved: () => void KeyValueStorage.delete(KeyStorage.THEME_REPLACING_SYSTEM),
  // Writes to themeStore alone; the stored setting is left to toSettings.
  preview({ themeStore }, trigger) {
    themeStore.preview = trigger;
  },
});
