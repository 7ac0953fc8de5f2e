/*
 * Defines the screen for the switches that single games have in the current set, shown for one
 * game or for all of them. The switches table ties each field to its game, and createSections goes
 * through the table of games to build the sections that the form draws. It needs the values chosen
 * so far, because one switch can decide whether another may go off.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { gameTable } from "@/state/games/gameTable";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { SettingsSection } from "../form/GameSettingRow";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { getSettingsTitle } from "../getSettingsTitle";
import { type GameDetailSettings, GameDetailSettingsDelegate } from "./GameDetailSettingsDelegate";

interface DetailSettingsParams {
  /** The game whose switches are shown; absent: those of all games. */
  typeGame?: ModeMixGame;
}

/**
 * Merges this screen's parameters into the shared interface, so that they are typed under the
 * screen's name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GAME_DETAIL_SETTINGS_SCREEN]: DetailSettingsParams;
  }
}

/**
 * A game may stand here several times, and its rows keep this order. A setting without an entry
 * would get no switch on this screen.
 */
const switches: readonly [ModeMixGame, keyof GameDetailSettings][] = [
  [ModeMixGame.MULTIPLE_CHOICE, "playWithContextMulti"],
  [ModeMixGame.MULTIPLE_CHOICE, "playWithDefMulti"],
  [ModeMixGame.MULTIPLE_CHOICE, "playAudioMulti"],
  [ModeMixGame.FILL_IN_THE_BLANK, "playAudioFill"],
  [ModeMixGame.WORD_CONSTRUCTOR, "playAudioWc"],
  [ModeMixGame.REARRANGE, "playAudioRearrange"],
];

/**
 * The fields that are not about asking share one pair of texts, so the four switches for reading
 * aloud look alike; the game's section and the test ID tell them apart.
 */
const getTexts = (field: keyof GameDetailSettings) =>
  field === "playWithContextMulti"
    ? { text: gameSettingStrings.askContext, description: gameSettingStrings.askContextDesc }
    : field === "playWithDefMulti"
      ? { text: gameSettingStrings.askMeaning, description: gameSettingStrings.askMeaningDesc }
      : { text: gameSettingStrings.speakContext, description: gameSettingStrings.speakContextDesc };

/** Multiple choice asks in one of these ways at least. */
const clues: readonly (keyof GameDetailSettings)[] = ["playWithContextMulti", "playWithDefMulti"];

/** A section for each game, or for the one that was asked for, which the title names. */
const createSections = (
  settings: GameDetailSettings,
  typeGame: ModeMixGame | undefined,
): SettingsSection<GameDetailSettings>[] =>
  gameTable.flatMap(({ mode, getName }) => {
    // An empty list makes flatMap drop the game. Without typeGame no game is dropped here.
    if (typeGame && mode !== typeGame) return [];
    const rows = switches
      .filter(([game]) => game === mode)
      .map(([, field]) => {
        // If asking by context is on and by meaning is off, not every clue is on, so both rows get
        // staysOn. The form then refuses to switch the first one off but still lets the second go
        // on. With both on, neither is held.
        const staysOn = clues.includes(field) && !clues.every((clue) => settings[clue]);
        return { field, testID: field, staysOn, ...getTexts(field) };
      });
    // Games that have no entry in the switches table get no section, so no header stands without
    // rows.
    return rows.length > 0 ? [{ header: typeGame ? undefined : getName(), rows }] : [];
  });

/** What single games ask and read aloud. */
export const GameDetailSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  topBarId: "THEME_TOP_BAR",
  getTitle: ({ typeGame }) => {
    // Without typeGame the condition fails for every game, so nothing is found and the general
    // title is used.
    const game = gameTable.find(({ mode }) => typeGame && mode === typeGame);
    return game ? getSettingsTitle(game.screenName) : strings.Settings;
  },
  createKeeper: (eventBus, { setStore }) => new GameDetailSettingsDelegate(eventBus, setStore),
  view: (open) => (
    <SettingsForm
      {...open}
      testID="GAME_DETAIL_SETTINGS_SCREEN"
      sections={createSections(open.observableScreen.settings, open.passedProps.typeGame)}
    />
  ),
});
