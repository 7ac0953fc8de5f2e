/*
 * Defines the settings form of the mixed game from shared parts. The set's settings are read with
 * defaults by MixGameSettingsDelegate and written as one record by createRecordKeeper, while the
 * form puts the row of games before the common sections.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { createGameSections } from "../common/createGameSections";
import { createRecordKeeper } from "../form/createRecordKeeper";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { MixedGamesRow } from "./MixedGamesRow";
import { MixGameSettingsDelegate } from "./MixGameSettingsDelegate";

/** Each word is asked in several ways: five make a play long enough. */
const limits = [2, 3, 4, 5];

/** The current set's settings for the mixed game. */
export const MixGameSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.MIX_GAME_SETTINGS_SCREEN,
  topBarId: "FLASHCARD_LISTENING_SETTINGS_TOP_BAR",
  getTitle: () => gameSettingStrings.mixGame,
  // Both the reader and the writer get the same set store, so they work on the same current set.
  createKeeper: (eventBus, { setStore }) =>
    createRecordKeeper(
      eventBus,
      setStore,
      SetExtraDataName.SET_MIX_GAME_SETTINGS,
      new MixGameSettingsDelegate(setStore),
    ),
  // MixedGamesRow is passed as a child with an empty list of rows, as it is not tied to a field of
  // these settings.
  view: (open) => (
    <SettingsForm
      {...open}
      testID="FLASHCARD_LISTENING_SETTINGS_SCREEN"
      sections={[{ rows: [], children: <MixedGamesRow {...open} /> }, ...createGameSections(open, limits)]}
    />
  ),
});
