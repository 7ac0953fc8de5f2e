/** What is told about an answer before the lesson goes on. */
export interface AnswerExplanation {
  /** May hold HTML. */
  text: string;
  isRight: boolean;
  /** The answer that was chosen. */
  answer: string;
  /** How often the question was answered wrongly. */
  failures: number;
}
