import { limitContextWords } from "@/core/text/limitContextWords";

/** A sentence cut around a word and its neighbours. */
export interface ContextWindow {
  /** The words before the window. */
  firstExam: string;
  /** The word with its neighbours. */
  word: string;
  /** The words after the window. */
  lastExam: string;
}

/** @param limit so many neighbours belong to the window */
export function partitionStrQuiz(words: readonly string[], index: number, limit: number): ContextWindow {
  const cut = limitContextWords(words.slice(0, index), words.slice(index + 1), limit);
  return {
    firstExam: cut.firstExamRest,
    word: [...cut.firstExamLimit, words[index], ...cut.lastExamLimit].join(" "),
    lastExam: cut.lastExamRest,
  };
}
