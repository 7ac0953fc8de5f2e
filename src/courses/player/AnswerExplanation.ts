/** What is told about an answer before the lesson goes on. */
export interface AnswerExplanation {
  /** May hold HTML. */
  text: string;
  isRight: boolean;
  /** The answer that was chosen. */
  answer: string;
}
