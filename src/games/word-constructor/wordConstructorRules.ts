/*
 * Gathers in one constant the settings by which the shared skill-game code runs the word game.
 */
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

/**
 * The length limit is read from the config once, as this module loads, so a later change there
 * doesn't reach it.
 */
export const wordConstructorRules: SkillGameRules<ScreenName.WORD_CONSTRUCTOR_SCREEN> = {
  screenName: ScreenName.WORD_CONSTRUCTOR_SCREEN,
  section: "wordConstructor",
  mode: ModeMixGame.WORD_CONSTRUCTOR,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  hasClips: true,
  countsEveryAnswer: true,
  names: { start: "guess word", finish: "guess word", points: "wordConstructor" },
  maxLength: config.wordConstructor.MAX_LENGTH_CHAR,
  usesTermLength: true,
};
