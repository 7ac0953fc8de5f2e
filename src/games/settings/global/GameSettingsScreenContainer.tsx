/*
 * Defines the form for the learner's game mode, speech and sound effects on top of
 * GameSettingsDelegate. The keeper is a thin adapter: reading passes straight through, and saving
 * translates the names of the callbacks. The form's rows then work on the fields that the delegate
 * returns.
 */
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { GameSettingsDelegate } from "@/state/settings/GameSettingsDelegate";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import { SettingsForm } from "../form/SettingsForm";
import type { SettingsKeeper } from "../form/SettingsKeeper";
import { gameSettingStrings } from "../gameSettingStrings";

/**
 * Derived from what the delegate returns, so a change of its fields shows up here as a type error
 * in the rows that no longer fit.
 */
type GameSettings = ReturnType<GameSettingsDelegate["getCurrentSettings"]>;

/** The learner's settings for all games of all sets. */
export const GameSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.GAME_SETTINGS_SCREEN,
  topBarId: "THEME_TOP_BAR",
  getTitle: () => strings.GameSettings,
  createKeeper: (eventBus, { userStore }): SettingsKeeper<GameSettings> => {
    // One delegate serves both functions of this keeper, which hold on to it for as long as the
    // keeper lives.
    const delegate = new GameSettingsDelegate(eventBus, userStore);
    return {
      getCurrentSettings: () => delegate.getCurrentSettings(),
      // The delegate calls the outcomes onSuccess and onFail, so two callbacks are renamed on the
      // way; onSaving keeps its name.
      saveSettings: (settings, { onSaving, onSaveSucceeded, onSaveFailed }) =>
        delegate.save(settings, { onSaving, onSuccess: onSaveSucceeded, onFail: onSaveFailed }),
    };
  },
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
              getChoiceId: (mode) => `SELECT_LEVEL_BTN_BY_VALUE_${mode}`,
            },
            { field: "playWithSpeak", testID: "PLAY_WITH_SPEAK_BTN", text: strings.speakInGames },
            { field: "soundEffects", testID: "SOUND_EFFECTS_BTN", text: strings.soundEffects },
          ],
        },
      ]}
    />
  ),
});
