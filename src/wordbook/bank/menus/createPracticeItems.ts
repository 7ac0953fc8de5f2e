/*
 * Builds the menu entries for practising chosen word books. A fixed table describes the games; it
 * is filtered by the feature settings of the current set, and each remaining row becomes an entry
 * that opens the matching screen with the chosen names.
 */
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";

/**
 * Ties each game to a key of the default settings, so a misspelt feature does not compile.
 */
type Feature = keyof typeof config.set.defaultFeatureSettings;

interface Game {
  feature: Feature;
  /** Absent: the review in writing, which is no game of the hub. */
  modeGame?: ModeMixGame;
  testID: string;
  /**
   * A key and not the text itself, so the text is looked up when the entries are built.
   */
  text: keyof typeof strings;
  iconName: string;
}

/**
 * The order here is the order in the menu.
 */
const GAMES: readonly Game[] = [
  {
    feature: "spacedRepetitionEnabled",
    modeGame: ModeMixGame.FLASH_CARD,
    testID: "LEARN_WITH_SPACED_REPPETITION_BTN",
    text: "ReviewBySpacedRepetition",
    iconName: "Anki_Flash_cards",
  },
  {
    feature: "writingEnabled",
    testID: "LEARN_WITH_WRITING_BTN",
    text: "ReviewByWriting",
    iconName: "Writing",
  },
  {
    feature: "rearrangeEnabled",
    modeGame: ModeMixGame.REARRANGE,
    testID: "PLAY_WITH_REARRANGE",
    text: "PlayRearrange",
    iconName: "Rearrange",
  },
  {
    feature: "multiEnabled",
    modeGame: ModeMixGame.MULTIABLE_CHOICE,
    testID: "LEARN_MULTIPLE_CHOICE",
    text: "playMultipleChoice",
    iconName: "Multi",
  },
];

/** The games that the learner has switched on, played with the words of these word books. */
export function createPracticeItems(
  selectedCategoryNames: readonly string[],
  setStore: ObservableSetStore,
  navigatorDelegate: NavigatorDelegate,
): ActionMenuItemRecord[] {
  // The defaults replace the settings as a whole, not flag by flag: if the set has settings that
  // lack a flag, that game counts as switched off.
  const features = setStore.currentSet?.featureSettings ?? config.set.defaultFeatureSettings;
  return GAMES.filter(({ feature }) => features[feature]).map(({ modeGame, testID, text, iconName }) => ({
    testID,
    text: strings[text],
    iconName,
    // Both screens get the same names; only the learn screen also needs to be told which game to
    // play.
    onPress: () =>
      modeGame
        ? navigatorDelegate.push(ScreenName.LEARN_SCREEN, { selectedCategoryNames, modeGame })
        : navigatorDelegate.push(ScreenName.WRITING_SCREEN, { selectedCategoryNames }),
  }));
}
