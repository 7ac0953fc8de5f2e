/*
 * Turns a mode of the mixed game into the screen to open, by table lookup with a fallback.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import type { GameScreenName } from "@/exercises/play/GameScreenName";

/**
 * Partial, so a mode without an entry raises no type error and opens the fill-in-the-blank screen.
 */
const screens: Partial<Record<ModeMixGame, GameScreenName>> = {
  [ModeMixGame.FLASH_CARD]: ScreenName.SPACED_REPETITION_SCREEN,
  [ModeMixGame.WORD_CONSTRUCTOR]: ScreenName.WORD_CONSTRUCTOR_SCREEN,
  [ModeMixGame.SPEAK]: ScreenName.SPEAK_SCREEN,
  [ModeMixGame.MULTIPLE_CHOICE]: ScreenName.MULTI_SCREEN,
  [ModeMixGame.MATCHING]: ScreenName.MATCH_SCREEN,
  [ModeMixGame.REARRANGE]: ScreenName.REARRANGE_GAME,
};

/** Where a game is played. */
export const getGameScreen = (mode: ModeMixGame): GameScreenName =>
  screens[mode] ?? ScreenName.FILL_IN_THE_BLANK_SCREEN;
