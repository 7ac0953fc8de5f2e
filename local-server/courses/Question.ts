export interface Translation {
  lang: { value: string };
  translate: string;
}

export interface Choice {
  text: string;
  isCorrect: boolean;
  explain?: string;
}

/** One turn of a conversation, with its instruction in Vietnamese and Chinese. */
export interface ChatTurn {
  question: string;
  answer: string;
  hint: string;
  instruction: string;
  vi: string;
  zh: string;
}

/** A word that a course teaches, with a sentence that shows it. */
export interface Context {
  id: number;
  wordP: string;
  def: string;
  trans: { lang: { value: string }; def: string }[];
  hidden: boolean;
  context: string;
  pronun: string;
  image: string;
  /** A recording of the word; without one it is read out. */
  audio?: string;
}

/** A question as the lesson player reads it; what else it holds depends on `game`. */
export interface Question {
  id: string;
  game: string;
  questionType: string;
  answerType: string;
  name: string;
  question: string;
  questionLang: Translation[];
  instruction: string;
  instructionLang: Translation[];
  audio: string;
  wordP: string;
  context: string;
  contextId?: number;
  [field: string]: unknown;
}

export const translations = (vi: string, zh: string): Translation[] => [
  { lang: { value: "vi" }, translate: vi },
  { lang: { value: "zh" }, translate: zh },
];
