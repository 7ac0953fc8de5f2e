import type { ObservableSkillGameScreen } from "./ObservableSkillGameScreen";
import type { ObservableSkillGameState } from "./ObservableSkillGameState";
import type { ObservableSkillGameStats } from "./ObservableSkillGameStats";

/** What the flow needs to know of a question. */
export interface SkillQuestion {
  /** Grades and failures are kept by it: the id of its term, unless a game asks for a term in several ways. */
  questionId: string;
  /** Where `questionId` is another. */
  vocabularyId?: string;
  vocabularyTerm: string;
  transcript: string;
  /** The one of the term's meanings that is asked for, shown or not. */
  askedMeaning?: string;
  audio_f: string;
  audio_m: string;
}

export type SkillGameModel<Question extends SkillQuestion> = ObservableSkillGameScreen<
  ObservableSkillGameState<Question>,
  ObservableSkillGameStats
>;
