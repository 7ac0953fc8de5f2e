import type { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { categoryStrings } from "../categoryStrings";

type Feature = keyof typeof config.set.defaultFeatureSettings;

interface Game {
  feature: Feature;
  /** A game of the hub, or a screen of its own. */
  opens:
    | { modeGame: ModeMixGame }
    | { screen: ScreenName.WRITING_SCREEN | ScreenName.REFLEX_SCREEN | ScreenName.ATOM_SCREEN };
  /** Absent: the menu of a single word book leaves it out. */
  testID?: string;
  /** Where the menu of several has another. */
  bulkID?: string;
  text: string;
  iconName: string;
}

const getGames = (): readonly Game[] => [
  {
    feature: "spacedRepetitionEnabled",
    opens: { modeGame: ModeMixGame.FLASH_CARD },
    testID: "LEARN_WITH_SPACED_REPPETITION_BTN",
    text: strings.ReviewBySpacedRepetition,
    iconName: "Anki_Flash_cards",
  },
  {
    feature: "flashcardListeningEnabled",
    opens: { modeGame: ModeMixGame.FLASH_CARD_LISTENING },
    bulkID: "AUTOPLAY_BTN",
    text: strings.ReviewByFlashcardListening,
    iconName: "Listening_cards",
  },
  {
    feature: "writingEnabled",
    opens: { screen: ScreenName.WRITING_SCREEN },
    testID: "LEARN_WITH_WRITING_BTN",
    text: strings.ReviewByWriting,
    iconName: "Writing",
  },
  {
    feature: "rearrangeEnabled",
    opens: { modeGame: ModeMixGame.REARRANGE },
    testID: "PLAY_WITH_REARRANGE",
    bulkID: "REARRANGE_GAME_BTN",
    text: strings.PlayRearrange,
    iconName: "Rearrange",
  },
  {
    feature: "reflexEnabled",
    opens: { screen: ScreenName.REFLEX_SCREEN },
    bulkID: "PLAY_WITH_REFLEX_BTN",
    text: strings.PlayReflex,
    iconName: "reflexGameName",
  },
  {
    feature: "atomEnabled",
    opens: { screen: ScreenName.ATOM_SCREEN },
    bulkID: "PLAY_WITH_ATOM_BTN",
    text: strings.PlayAtom,
    iconName: "Atom",
  },
  {
    feature: "matchEnabled",
    opens: { modeGame: ModeMixGame.MATCHING },
    testID: "LEARN_MATCHING",
    text: categoryStrings.playMatching,
    iconName: "Matching",
  },
  {
    feature: "multiEnabled",
    opens: { modeGame: ModeMixGame.MULTIPLE_CHOICE },
    testID: "LEARN_MULTIPLE_CHOICE",
    text: strings.playMultipleChoice,
    iconName: "Multi",
  },
];

/** The games that the learner has switched on, played with the words of these word books. */
export function createPracticeItems(
  { rootStore, navigatorDelegate }: Pick<ScreenTools, "rootStore" | "navigatorDelegate">,
  selectedCategoryNames: readonly string[],
  { isBulk = false } = {},
): ActionMenuItemRecord[] {
  const features = getFeatureSettings(rootStore.setStore.currentSet);
  return getGames()
    .filter(({ feature, testID }) => features[feature] && (isBulk || testID))
    .map(({ opens, testID, bulkID = testID, text, iconName }) => ({
      testID: isBulk ? bulkID : testID,
      text,
      iconName,
      onPress: () =>
        "screen" in opens
          ? navigatorDelegate.push(opens.screen, { selectedCategoryNames })
          : navigatorDelegate.push(ScreenName.LEARN_SCREEN, { selectedCategoryNames, ...opens }),
    }));
}
