import type { ObservableSkillGameScreen } from "../models/ObservableSkillGameScreen";
import type { ObservableSkillGameState } from "../models/ObservableSkillGameState";
import type { ObservableSkillGameStats } from "../models/ObservableSkillGameStats";

/** What the flow needs to know of a question. */
export interface SkillQuestion {
  /** The id of its term: grades and failures are kept by it. */
  questionId: string;
  vocabularyTerm: string;
  transcript: string;
  audio_f: string;
  audio_m: string;
}

export type SkillGameModel<Question extends SkillQuestion> = ObservableSkillGameScreen<
  ObservableSkillGameState<Question>,
  ObservableSkillGameStats
>;
