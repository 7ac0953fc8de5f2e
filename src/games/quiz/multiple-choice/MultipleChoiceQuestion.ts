/** Asks for the meaning of a term. */
export interface MultipleChoiceQuestion {
  questionId: string;
  vocabularyTerm: string;
  /** Meanings, of which one is the term's own. */
  answers: readonly string[];
  correctAnswer: string;
}
