import type { LessonClip } from "../clips/createClip";

/** What the learner sees and hears of a question, whatever its kind. */
export interface QuestionPrompt {
  /** What to do, in the language of the app where the course has it so. */
  instruction: string;
  /** May hold HTML. */
  text: string;
  /** The text in the learner's language; empty when there is none. */
  translation: string;
  /** The word that is practised; empty when there is none. */
  word: string;
  /** Stands in for a missing text. */
  context?: MarkedContext;
  /** The address of a picture. */
  image?: string;
  clip?: LessonClip;
  /** The word's phonetic spelling, where that is the question. */
  pronun: string;
  /** The word is to be shown in the learner's language. */
  showsMeaning: boolean;
  /** There is something to listen to. */
  isHeard: boolean;
  /** What is said after an answer, and on request. */
  spoken: SpokenText;
  /** Several recordings to tell apart. */
  pronuns: readonly { text: string; audio: string }[];
}

/** A sentence, cut at the word that is practised. */
export interface MarkedContext {
  before: string;
  word: string;
  after: string;
  /** The word is the answer: a gap stands for it. */
  isHidden: boolean;
}

export interface SpokenText {
  vocabularyTerm: string;
  audio_f?: string;
}
