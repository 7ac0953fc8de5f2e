/*
 * Builds the menu entries that start a game with the words of chosen word books. A fixed table
 * gives the order, texts and test IDs; the game table adds the icon and mode, and the feature
 * settings of the current set decide which entries stay. The same table serves the menu of one
 * word book and that of several.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { type GameScreenName, getGame, isOffered } from "@/state/games/gameTable";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { categoryStrings } from "../categoryStrings";

interface Item {
  screenName: GameScreenName;
  /** Absent: the menu of a single word book leaves it out. */
  testID?: string;
  /** Where the menu of several has another. */
  bulkID?: string;
  text: string;
}

/**
 * A function, so that the texts are read each time a menu is built and not once when the module
 * loads.
 */
const getItems = (): readonly Item[] => [
  {
    screenName: ScreenName.SPACED_REPETITION_SCREEN,
    testID: "LEARN_WITH_SPACED_REPPETITION_BTN",
    text: strings.ReviewBySpacedRepetition,
  },
  {
    screenName: ScreenName.FLASHCARD_LISTENING_SCREEN,
    bulkID: "AUTOPLAY_BTN",
    text: strings.ReviewByFlashcardListening,
  },
  {
    screenName: ScreenName.WRITING_SCREEN,
    testID: "LEARN_WITH_WRITING_BTN",
    text: strings.ReviewByWriting,
  },
  {
    screenName: ScreenName.REARRANGE_GAME,
    testID: "PLAY_WITH_REARRANGE",
    bulkID: "REARRANGE_GAME_BTN",
    text: strings.PlayRearrange,
  },
  { screenName: ScreenName.REFLEX_SCREEN, bulkID: "PLAY_WITH_REFLEX_BTN", text: strings.PlayReflex },
  { screenName: ScreenName.ATOM_SCREEN, bulkID: "PLAY_WITH_ATOM_BTN", text: strings.PlayAtom },
  { screenName: ScreenName.MATCH_SCREEN, testID: "LEARN_MATCHING", text: categoryStrings.playMatching },
  { screenName: ScreenName.MULTI_SCREEN, testID: "LEARN_MULTIPLE_CHOICE", text: strings.playMultipleChoice },
];

/** The games that the learner has switched on, played with the words of these word books. */
export function createPracticeItems(
  { rootStore, navigatorDelegate }: Pick<ScreenTools, "rootStore" | "navigatorDelegate">,
  selectedCategoryNames: readonly string[],
  { isBulk = false } = {},
): ActionMenuItemRecord[] {
  const features = getFeatureSettings(rootStore.setStore.currentSet);
  // The bulk ID falls back to testID: spaced repetition keeps its one ID in both menus, rearrange
  // has two, and flashcard listening has a bulk ID alone, so it appears in the bulk menu only.
  return getItems().flatMap(({ screenName, testID, bulkID = testID, text }) => {
    const game = getGame(screenName);
    const { icon, mode } = game;
    if (!isOffered(game, features) || (!isBulk && !testID)) return [];
    // A game with a mode opens inside LEARN_SCREEN, which is told the mode; one without opens its
    // own screen.
    const onPress = () =>
      mode
        ? navigatorDelegate.push(ScreenName.LEARN_SCREEN, { selectedCategoryNames, modeGame: mode })
        : navigatorDelegate.push(screenName, { selectedCategoryNames });
    return [{ testID: isBulk ? bulkID : testID, text, icon, onPress }];
  });
}
