/** What the learner sees and hears of a question, whatever its kind. */
export interface QuestionPrompt {
  /** What to do. */
  instruction: string;
  text: string;
  /** The text in the learner's language; empty when there is none. */
  translation: string;
  /** The address of a picture. */
  image?: string;
  /** To be heard instead of read. */
  isHeard: boolean;
  /** What is said after an answer, and on request. */
  spoken: SpokenText;
  /** Several recordings to tell apart. */
  pronuns: readonly { text: string; audio: string }[];
}

interface SpokenText {
  vocabularyTerm: string;
  audio_f?: string;
}
