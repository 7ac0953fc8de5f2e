import type { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import type { IconPicture } from "@/core/theme/PictureSource";
import type { FeatureSettings } from "../set/getFeatureSettings";
import { gameStrings } from "./gameStrings";

interface Details {
  /** How menus and the Practice tab ask for it. */
  mode?: ModeMixGame;
  /** Of its button in the learn hub. Only the writing lesson has none: word books open it. */
  testID?: string;
  getName(): string;
  getDescription(): string;
  /** Its sign. */
  icon: IconPicture["icon"];
  /** The learner's switch for it; a game without one is always offered. */
  feature?: keyof typeof config.set.defaultFeatureSettings;
  /** The skill whose due words it asks for, if just one. */
  skill?: TypeSkillGame;
  /** It moves no level: what is due stays so. */
  isOnlyPractice?: boolean;
}

const { INPUT, WRITING, SPEAKING } = TypeSkillGame;

/** All there is to say of a game outside of it, by its first screen, in the order in which games are offered. */
const table = {
  [ScreenName.SPACED_REPETITION_SCREEN]: {
    mode: ModeMixGame.FLASH_CARD,
    testID: "SPACED_REPETITION_BTN",
    getName: () => strings.Anki_Flash_cards,
    getDescription: () => strings.flashCardDescription,
    icon: "layers",
    feature: "spacedRepetitionEnabled",
    skill: INPUT,
  },
  [ScreenName.MULTI_SCREEN]: {
    mode: ModeMixGame.MULTIPLE_CHOICE,
    testID: "MULTI_BTN",
    getName: () => strings.MultiGameName,
    getDescription: () => strings.Select_a_correct_answer,
    icon: "check-square",
    feature: "multiEnabled",
    skill: INPUT,
  },
  [ScreenName.FILL_IN_THE_BLANK_SCREEN]: {
    mode: ModeMixGame.FILL_IN_THE_BLANK,
    testID: "WRITING_BTN",
    getName: () => gameStrings.fillName,
    getDescription: () => gameStrings.fillDesc,
    icon: "edit-3",
    feature: "writingEnabled",
    skill: WRITING,
  },
  [ScreenName.MATCH_SCREEN]: {
    mode: ModeMixGame.MATCHING,
    testID: "MATCH_BTN",
    getName: () => gameStrings.matchName,
    getDescription: () => gameStrings.matchDesc,
    icon: "link",
    feature: "matchEnabled",
    skill: INPUT,
  },
  [ScreenName.WORD_CONSTRUCTOR_SCREEN]: {
    mode: ModeMixGame.WORD_CONSTRUCTOR,
    testID: "WORD_CONSTRUCTER_BTN",
    getName: () => gameStrings.constructorName,
    getDescription: () => gameStrings.constructorDesc,
    icon: "grid",
    feature: "wordConstructorEnabled",
    skill: INPUT,
  },
  [ScreenName.REARRANGE_GAME]: {
    mode: ModeMixGame.REARRANGE,
    testID: "REARRANGE_BTN",
    getName: () => gameStrings.rearrangeName,
    getDescription: () => gameStrings.rearrangeDesc,
    icon: "shuffle",
    feature: "rearrangeEnabled",
    skill: INPUT,
  },
  [ScreenName.SPEAK_SCREEN]: {
    mode: ModeMixGame.SPEAK,
    testID: "SPEAK_BTN",
    getName: () => gameStrings.speakName,
    getDescription: () => gameStrings.speakDesc,
    icon: "mic",
    feature: "speakingEnabled",
    skill: SPEAKING,
  },
  [ScreenName.FLASHCARD_LISTENING_SCREEN]: {
    mode: ModeMixGame.FLASH_CARD_LISTENING,
    testID: "FLASHCARD_LEARNING_BTN",
    getName: () => strings.Flash_card_listening,
    getDescription: () => strings.Flash_card_listening_desc,
    icon: "headphones",
    feature: "flashcardListeningEnabled",
    skill: INPUT,
    isOnlyPractice: true,
  },
  [ScreenName.MIX_GAME_SCREEN]: {
    mode: ModeMixGame.MIX_GAME,
    testID: "MIX_GAME_BTN",
    getName: () => gameStrings.mixName,
    getDescription: () => gameStrings.mixDesc,
    icon: "package",
  },
  [ScreenName.QUIZ_SCREEN]: {
    testID: "QUIZ_BTN",
    getName: () => strings.Quiz,
    getDescription: () => gameStrings.quizDesc,
    icon: "award",
    feature: "quizEnabled",
  },
  [ScreenName.REFLEX_SCREEN]: {
    testID: "REFLEX_BTN",
    getName: () => strings.ReflexGameName,
    getDescription: () => gameStrings.reflexDesc,
    icon: "fast-forward",
    feature: "reflexEnabled",
  },
  [ScreenName.ATOM_SCREEN]: {
    testID: "ATOM_BTN",
    getName: () => strings.AtomGameName,
    getDescription: () => strings.atomDescription,
    icon: "aperture",
    feature: "atomEnabled",
  },
  [ScreenName.WRITING_SCREEN]: {
    getName: () => strings.Writing,
    getDescription: () => strings.WITH_SPACED_REPETITION,
    icon: "edit-3",
    feature: "writingEnabled",
    skill: WRITING,
  },
} as const satisfies Partial<Record<ScreenName, Details>>;

/** Where the games on the word book begin. */
export type GameScreenName = keyof typeof table;

export interface Game extends Details {
  screenName: GameScreenName;
}

export const getGame = (screenName: GameScreenName): Game => ({ screenName, ...table[screenName] });

/** Whether the learner has not switched it off. */
export const isOffered = ({ feature }: Game, features: FeatureSettings): boolean =>
  !feature || features[feature];

/** Those that lists offer. */
export const gameTable = (Object.keys(table) as GameScreenName[])
  .map(getGame)
  .filter((game): game is Game & { testID: string } => game.testID !== undefined);
