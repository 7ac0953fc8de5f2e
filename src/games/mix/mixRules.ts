/*
 * Holds the constants that createMixModel hands to the screen's model. Mode and skill here stand
 * for the game as a whole; mixKinds has the skill of each kind.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

export const mixRules: SkillGameRules<ScreenName.MIX_GAME_SCREEN> = {
  screenName: ScreenName.MIX_GAME_SCREEN,
  // Points and times go by the kind of each question.
  section: "mixGame",
  mode: ModeMixGame.MIX_GAME,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  hasClips: true,
  names: { start: "mixgame", finish: "mixGame", points: "mixgame" },
};
