/*
 * Defines the form for the game mode, speech and sound effects that apply to the learner rather
 * than to one set. Settings are read from the user store and go back through saveUserSettings,
 * while defineSettingsScreen supplies the model, the bar and the saving on the way out.
 */
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { SettingsKeeper } from "../form/GameSettingsScreenDelegate";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";

/** The learner's settings for all games of all sets. */
export const GameSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.GAME_SETTINGS_SCREEN,
  topBarId: "THEME_TOP_BAR",
  getTitle: () => strings.GameSettings,
  // The annotation fixes the type of the settings, so the field names in the rows below are
  // checked against it.
  createKeeper: (eventBus, { userStore }): SettingsKeeper<LearnerSettings["gameSettings"]> => ({
    getCurrentSettings: () => userStore.settings.gameSettings,
    // The three fields are picked by name, so a setting added later is not stored until it is
    // listed here too.
    saveSettings({ gameMode, playWithSpeak, soundEffects }, onProgress) {
      // All three go under one name as a single record, even if only one of them was changed.
      const settings = {
        [UserExtraDataName.GLOBAL_GAME_SETTINGS]: { gameMode, playWithSpeak, soundEffects },
      };
      return saveUserSettings(eventBus, settings, { onProgress });
    },
  }),
  view: (open) => (
    <SettingsForm
      {...open}
      testID="GAME_SETTINGS_SCREEN"
      sections={[
        {
          rows: [
            {
              field: "gameMode",
              testID: "SHOW_GAME_SETTINGS_SELECTION_MENU_BTN",
              text: gameSettingStrings.gameMode,
              description: gameSettingStrings.gameModeDesc,
              menuTitle: gameSettingStrings.gameModeMenu,
              choices: config.gameMode.map((mode) => [mode, gameSettingStrings[mode]]),
              // Built from the mode itself and not from its label, so the id stays the same in
              // every language.
              getChoiceId: (mode) => `SELECT_LEVEL_BTN_BY_VALUE_${mode}`,
            },
            {
              field: "playWithSpeak",
              testID: "SPEAK_GAME_BTN",
              text: strings.speakInGames,
              description: gameSettingStrings.speakInGamesDesc,
            },
            { field: "soundEffects", testID: "GAME_SOUND_EFFECT", text: strings.soundEffects },
          ],
        },
      ]}
    />
  ),
});
