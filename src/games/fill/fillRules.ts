/*
 * Holds the fixed rules of the written game as one constant, which the model is built with. The
 * type annotation has the compiler check them against SkillGameRules for this one screen.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

export const fillRules: SkillGameRules<ScreenName.FILL_IN_THE_BLANK_SCREEN> = {
  screenName: ScreenName.FILL_IN_THE_BLANK_SCREEN,
  section: "fillInTheBlank",
  mode: ModeMixGame.FILL_IN_THE_BLANK,
  skill: TypeSkillGame.WRITING,
  needsClue: true,
  hasClips: true,
  countsEveryAnswer: true,
  names: { start: "start_fillInTheBlank", finish: "fill in the blank", points: "fillInTheBlank" },
  maxLength: 300,
};
