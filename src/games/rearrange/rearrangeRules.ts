/*
 * The fixed description of the rearranging game: its screen, mode, skill, names and length limit.
 */
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

/**
 * `maxLength` is the same config value that limits the sentences, so change it there for both.
 */
export const rearrangeRules: SkillGameRules<ScreenName.REARRANGE_GAME> = {
  screenName: ScreenName.REARRANGE_GAME,
  section: "rearrange",
  mode: ModeMixGame.REARRANGE,
  skill: TypeSkillGame.INPUT,
  hasClips: true,
  names: { start: "rearranger", finish: "rearrange", points: "rearrange" },
  maxLength: config.rearrange.MAX_LENGTH_CHAR,
};
