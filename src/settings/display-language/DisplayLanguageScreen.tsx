/*
 * Lets the user choose the display language through the common choice screen. The current trigger
 * marks a choice, a new one is wrapped into settings for saving, and after that the app switches
 * language and announces it.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { applyDisplayLanguage, languageNames } from "@/state/display-language/DisplayLanguageDelegate";
import { getDisplayCode } from "@/state/user/getDisplayCode";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";
import { settingsStrings } from "../settingsStrings";

/**
 * These values are what gets stored; for Vietnamese and Chinese they also serve as the visible
 * description.
 */
const { ALWAYS_EN, ALWAYS_VI, ALWAYS_ZH } = DisplayLanguageTrigger;

/** In English and in the language itself, so that everybody finds theirs whatever is shown now. */
const choices = [
  { value: ALWAYS_EN, text: "English" },
  { value: ALWAYS_VI, text: "Vietnamese", description: ALWAYS_VI },
  { value: ALWAYS_ZH, text: "Chinese", description: ALWAYS_ZH },
];

export const DisplayLanguageScreenContainer = defineChoiceScreen({
  name: ScreenName.DISPLAY_LANGUAGE_SCREEN,
  getTitle: () => settingsStrings.language,
  testID: "THEME_SCREEN",
  topBarId: "THEME_TOP_BAR",
  // Who has not chosen a language reads the app in that of the device.
  getCurrent: ({ userStore }) =>
    userStore.settings.displayLanguageSettings?.trigger ?? languageNames[getLanguage()],
  getChoices: () => choices,
  // Wrapped in an object because getCurrent reads the choice back from the trigger field of the
  // display language settings.
  toSettings: (trigger) => ({ [UserExtraDataName.GLOBAL_DISPLAY_LANGUAGE]: { trigger } }),
  // The language is applied before the action is published, so that whoever reacts to it already
  // finds the new one. The trigger is first turned into a display code.
  onSaved: (trigger, eventBus) => {
    applyDisplayLanguage(getDisplayCode(trigger));
    eventBus.publish(createAction(ActionType.SETTINGS__LANGUAGES));
  },
});
