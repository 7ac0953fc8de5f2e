/*
 * Holds the settings of the speaking game: with clips, without a time limit, and every answer
 * counted.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";

/**
 * createSpeakModel gives this same object to each screen it builds, so it should not be changed
 * during a play.
 */
export const speakRules: SkillGameRules<ScreenName.SPEAK_SCREEN> = {
  screenName: ScreenName.SPEAK_SCREEN,
  section: "speak",
  mode: ModeMixGame.SPEAK,
  skill: TypeSkillGame.SPEAKING,
  hasClips: true,
  names: { start: "speak", finish: "speak", points: "speak" },
  countsEveryAnswer: true,
  isUntimed: true,
};
