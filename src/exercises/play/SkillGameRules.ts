import type { config } from "@/core/config/config";
import type { ModeMixGame } from "@/core/enums/ModeMixGame";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";

/** The sections of the build configuration that say how a game scores. */
type Section = "multi" | "fillInTheBlank" | "wordConstructor" | "match" | "rearrange" | "speak" | "mixGame";

export type SkillGameName =
  | ScreenName.MULTI_SCREEN
  | ScreenName.FILL_IN_THE_BLANK_SCREEN
  | ScreenName.WORD_CONSTRUCTOR_SCREEN
  | ScreenName.MATCH_SCREEN
  | ScreenName.SPEAK_SCREEN
  | ScreenName.REARRANGE_GAME
  | ScreenName.MIX_GAME_SCREEN;

/** What tells one game that reviews a skill from another, apart from its questions. */
export interface SkillGameRules<Name extends SkillGameName = SkillGameName> {
  screenName: Name;
  section: Section & keyof typeof config;
  mode: ModeMixGame;
  skill: TypeSkillGame;
  /** What analytics call the game when it starts and finishes, and when its points are checked. */
  names: { start: string; finish: string; points: string };
  /** Terms whose part to find is longer are left out. */
  maxLength?: number;
  /** Questions wait for their answers, without a countdown. */
  isUntimed?: boolean;
  /** The length is that of the term itself, also for a phrase. */
  usesTermLength?: boolean;
  /** Terms with neither a meaning nor a sentence to ask them by are left out. */
  needsClue?: boolean;
  /** Every answer is an attempt. Otherwise a question counts once, by its first answer. */
  countsEveryAnswer?: boolean;
  /** Videos in which the terms are said are looked up, where the learner wants them. */
  hasClips?: boolean;
}
