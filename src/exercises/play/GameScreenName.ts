import type { ScreenName } from "@/core/enums/ScreenName";
import type { SkillGameName } from "./SkillGameRules";

/** Where the games on the word book begin. */
export type GameScreenName =
  | SkillGameName
  | ScreenName.SPACED_REPETITION_SCREEN
  | ScreenName.FLASHCARD_LISTENING_SCREEN
  | ScreenName.WRITING_SCREEN
  | ScreenName.QUIZ_SCREEN
  | ScreenName.REFLEX_SCREEN
  | ScreenName.ATOM_SCREEN;
