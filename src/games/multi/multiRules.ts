/*
 * Describes the choice game in one constant, which goes into both the model and the delegate, so
 * that the two work by the same rules.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

export const multiRules: SkillGameRules<ScreenName.MULTI_SCREEN> = {
  screenName: ScreenName.MULTI_SCREEN,
  section: "multi",
  mode: ModeMixGame.MULTIPLE_CHOICE,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  hasClips: true,
  names: { start: "multi", finish: "multiple choice", points: "multi" },
};
