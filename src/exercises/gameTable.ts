/*
 * Describes the games as one ordered table, from which a caller can read the screen, texts, icon,
 * settings switch and skill of each. Which optional fields a row has decides how it can be found:
 * without a mode it can't be looked up by mode, and without a feature no setting hides it.
 * getGameIcon searches the table by screen and gives "edit-3" when no row matches, the same icon
 * that the fill-in-the-blank row has.
 */
import type { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import type { IconPicture } from "@/core/theme/PictureSource";
import { gameStrings } from "./gameStrings";
import type { GameScreenName } from "./play/GameScreenName";

export interface Game {
  /**
   * Must stay unique in the table: getGameIcon takes the first row with the screen, so a second
   * one would never be reached.
   */
  screenName: GameScreenName;
  /** How menus and the Practice tab ask for it. */
  mode?: ModeMixGame;
  /** Of its button in the learn hub. */
  testID: string;
  /**
   * A function and not a plain string, so that the text is read when it is asked for and not once
   * when the module loads. A later change in the string tables therefore shows without rebuilding
   * the table.
   */
  getName(): string;
  getDescription(): string;
  /** Its sign, which no other game has. */
  icon: IconPicture["icon"];
  /** The learner's switch for it; a game without one is always offered. */
  feature?: keyof typeof config.set.defaultFeatureSettings;
  /** The skill that it reviews, if just one. */
  skill?: TypeSkillGame;
}

/**
 * Short names for the rows below. A game that has none of the three leaves `skill` out.
 */
const { INPUT, WRITING, SPEAKING } = TypeSkillGame;

/** The games in the order in which they are offered. */
export const gameTable: readonly Game[] = [
  {
    screenName: ScreenName.SPACED_REPETITION_SCREEN,
    mode: ModeMixGame.FLASH_CARD,
    testID: "SPACED_REPETITION_BTN",
    getName: () => strings.Anki_Flash_cards,
    getDescription: () => strings.flashCardDescription,
    icon: "layers",
    feature: "spacedRepetitionEnabled",
    skill: INPUT,
  },
  {
    screenName: ScreenName.MULTI_SCREEN,
    mode: ModeMixGame.MULTIPLE_CHOICE,
    testID: "MULTI_BTN",
    getName: () => strings.MultiGameName,
    getDescription: () => strings.Select_a_correct_answer,
    icon: "check-square",
    feature: "multiEnabled",
    skill: INPUT,
  },
  {
    screenName: ScreenName.FILL_IN_THE_BLANK_SCREEN,
    mode: ModeMixGame.FILL_IN_THE_BLANK,
    testID: "WRITING_BTN",
    // The one row with WRITING, so a choice of games by that skill finds just this one.
    getName: () => gameStrings.fillName,
    getDescription: () => gameStrings.fillDesc,
    icon: "edit-3",
    feature: "writingEnabled",
    skill: WRITING,
  },
  {
    screenName: ScreenName.MATCH_SCREEN,
    mode: ModeMixGame.MATCHING,
    testID: "MATCH_BTN",
    getName: () => gameStrings.matchName,
    getDescription: () => gameStrings.matchDesc,
    icon: "link",
    feature: "matchEnabled",
    skill: INPUT,
  },
  {
    screenName: ScreenName.WORD_CONSTRUCTOR_SCREEN,
    mode: ModeMixGame.WORD_CONSTRUCTOR,
    testID: "WORD_CONSTRUCTER_BTN",
    getName: () => gameStrings.constructorName,
    getDescription: () => gameStrings.constructorDesc,
    icon: "grid",
    feature: "wordConstructorEnabled",
    skill: INPUT,
  },
  {
    screenName: ScreenName.REARRANGE_GAME,
    mode: ModeMixGame.REARRANGE,
    testID: "REARRANGE_BTN",
    getName: () => gameStrings.rearrangeName,
    getDescription: () => gameStrings.rearrangeDesc,
    icon: "shuffle",
    feature: "rearrangeEnabled",
    skill: INPUT,
  },
  {
    screenName: ScreenName.SPEAK_SCREEN,
    mode: ModeMixGame.SPEAK,
    testID: "SPEAK_BTN",
    // The one row with SPEAKING. With its switch off, no other row covers that skill.
    getName: () => gameStrings.speakName,
    getDescription: () => gameStrings.speakDesc,
    icon: "mic",
    feature: "speakingEnabled",
    skill: SPEAKING,
  },
  {
    screenName: ScreenName.FLASHCARD_LISTENING_SCREEN,
    mode: ModeMixGame.FLASH_CARD_LISTENING,
    testID: "FLASHCARD_LEARNING_BTN",
    // Has a mode and a switch but no skill, so a choice by skill passes it over.
    getName: () => strings.Flash_card_listening,
    getDescription: () => strings.Flash_card_listening_desc,
    icon: "headphones",
    feature: "flashcardListeningEnabled",
  },
  {
    screenName: ScreenName.MIX_GAME_SCREEN,
    mode: ModeMixGame.MIX_GAME,
    testID: "MIX_GAME_BTN",
    // The only row without a feature, which makes it the one game that is offered whatever the
    // learner has switched off.
    getName: () => gameStrings.mixName,
    getDescription: () => gameStrings.mixDesc,
    icon: "package",
  },
  {
    screenName: ScreenName.QUIZ_SCREEN,
    testID: "QUIZ_BTN",
    // From here to the end the rows have no mode: they are reached by their screen, not through a
    // ModeMixGame value.
    getName: () => strings.Quiz,
    getDescription: () => gameStrings.quizDesc,
    icon: "award",
    feature: "quizEnabled",
  },
  {
    screenName: ScreenName.REFLEX_SCREEN,
    testID: "REFLEX_BTN",
    getName: () => strings.ReflexGameName,
    getDescription: () => gameStrings.reflexDesc,
    icon: "fast-forward",
    feature: "reflexEnabled",
  },
  {
    screenName: ScreenName.ATOM_SCREEN,
    testID: "ATOM_BTN",
    getName: () => strings.AtomGameName,
    getDescription: () => strings.atomDescription,
    icon: "aperture",
    feature: "atomEnabled",
  },
];

/** The sign of the game on a screen. The writing lesson, which no list offers, has the pen. */
export const getGameIcon = (screenName: ScreenName): IconPicture["icon"] =>
  gameTable.find((game) => game.screenName === screenName)?.icon ?? "edit-3";
