/*
 * Describes the match game to the shared skill game code as plain constant data. The length limit
 * is copied from config when the module loads, so later changes to config don't show here.
 */
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

export const matchRules: SkillGameRules<ScreenName.MATCH_SCREEN> = {
  screenName: ScreenName.MATCH_SCREEN,
  section: "match",
  mode: ModeMixGame.MATCHING,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  names: { start: "matching", finish: "matching", points: "matching" },
  maxLength: config.match.MAX_LENGTH_CHAR,
  usesTermLength: true,
};
