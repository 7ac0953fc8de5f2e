import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import type { PracticeSkill } from "./skills";

export enum LatestGame {
  ANKI_FLASH_CARD = "Anki_Flash_cards",
  WRITING = "Writing",
  SPEAKING = "Speaking",
  MIX = "MixGaming",
  HAYYI_WRITING = "Zidir_adivazuri",
  QUIZ = "Quiz",
  REFLEX_GAME_NAME = "reflexGameName",
  ATOM = "Atom",
  MULTI = "Multi",
  MATCHING = "Matching",
  WORD_CONSTRUCTOR = "Word_Contructor",
  REARRANGE = "Rearrange",
  FILL_IN_THE_BLANK = "Write_the_term",
  FLASHCARD_LISTENING = "Flash_card_listening",
  QUIZ_SCREEN = QUIZ,
  REFLEX_SCREEN = REFLEX_GAME_NAME,
}

interface LastGame {
  game: LatestGame;
  /** Where it is played; its name is what the games store. */
  screen: ScreenName;
  modeGame: ModeMixGame;
  /** Left out by the mixed game, which takes them all. */
  skill?: PracticeSkill;
}

const flashcards: LastGame = {
  game: LatestGame.ANKI_FLASH_CARD,
  screen: ScreenName.SPACED_REPETITION_SCREEN,
  modeGame: ModeMixGame.FLASH_CARD,
  skill: "input",
};

const lastGames: readonly LastGame[] = [
  flashcards,
  {
    game: LatestGame.WRITING,
    screen: ScreenName.FILL_IN_THE_BLANK_SCREEN,
    modeGame: ModeMixGame.FILL_IN_THE_BLANK,
    skill: "writing",
  },
  {
    game: LatestGame.MULTI,
    screen: ScreenName.MULTI_SCREEN,
    modeGame: ModeMixGame.MULTIPLE_CHOICE,
    skill: "input",
  },
  {
    game: LatestGame.MATCHING,
    screen: ScreenName.MATCH_SCREEN,
    modeGame: ModeMixGame.MATCHING,
    skill: "input",
  },
  {
    game: LatestGame.FLASHCARD_LISTENING,
    screen: ScreenName.FLASHCARD_LISTENING_SCREEN,
    modeGame: ModeMixGame.FLASH_CARD_LISTENING,
    skill: "input",
  },
  {
    game: LatestGame.WORD_CONSTRUCTOR,
    screen: ScreenName.WORD_CONSTRUCTOR_SCREEN,
    modeGame: ModeMixGame.WORD_CONSTRUCTOR,
    skill: "writing",
  },
  {
    game: LatestGame.SPEAKING,
    screen: ScreenName.SPEAK_SCREEN,
    modeGame: ModeMixGame.SPEAK,
    skill: "speaking",
  },
  {
    game: LatestGame.REARRANGE,
    screen: ScreenName.REARRANGE_GAME,
    modeGame: ModeMixGame.REARRANGE,
    skill: "writing",
  },
  { game: LatestGame.MIX, screen: ScreenName.MIX_GAME_SCREEN, modeGame: ModeMixGame.MIX_GAME },
];

/** Flashcards, for who has not played yet. */
export const getLastGame = (game: LatestGame): LastGame =>
  lastGames.find((known) => known.game === game) ?? flashcards;

export const getLastGameByScreen = (screen: string | undefined): LastGame =>
  lastGames.find((known) => known.screen === screen) ?? flashcards;
