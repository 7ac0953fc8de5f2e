/*
 * Defines the screen for the settings that the games of a set share. The form edits one record of
 * the set, which the keeper reads and saves, and createGameSections describes its rows. NoteRows
 * and MoreRows come in as children of sections without rows, because what they change or open is
 * not part of that record.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { createRecordKeeper } from "../form/createRecordKeeper";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { createGameSections } from "./createGameSections";
import { MoreRows } from "./MoreRows";
import { NoteRows } from "./NoteRows";

/**
 * Offered in this order by the menu for words per game; createGameSections turns 5 into the choice
 * [5, "5"] with the ID SELECT_LIMIT_BTN_BY_LIMIT_5.
 */
const limits = [5, 10, 15, 20, 30];

/** What all games of the current set have in common. */
export const GameCommonSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.GAME_COMMON_SETTINGS_SCREEN,
  topBarId: "GAME_COMMON_SETTINGS_TOP_BAR",
  getTitle: () => gameSettingStrings.practiceSettings,
  createKeeper: (eventBus, { setStore }) =>
    createRecordKeeper(
      eventBus,
      setStore,
      SetExtraDataName.SET_GAME_COMMON_SETTINGS,
      new GameCommonSettingsDelegate(setStore),
    ),
  // The practice section is recognised by its header text, so createGameSections must use the same
  // string for it; with a different one the intro would be left out without an error. The section
  // is copied, not changed in place.
  view: (open) => (
    <SettingsForm
      {...open}
      testID="GAME_COMMON_SETTINGS_SCREEN"
      sections={[
        ...createGameSections(open, limits).map((section) =>
          section.header === gameSettingStrings.practice
            ? { ...section, intro: formatString(gameSettingStrings.notForAll, strings.Anki_Flash_cards) }
            : section,
        ),
        { rows: [], children: <NoteRows {...open} /> },
        { header: gameSettingStrings.moreSettings, rows: [], children: <MoreRows {...open} /> },
      ]}
    />
  ),
});
