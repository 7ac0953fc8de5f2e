import { findWordPosition } from "@/core/text/findWordPosition";
import { limitContextWords } from "@/core/text/limitContextWords";
import { removeSpecialCharactersV4 } from "@/core/text/removeSpecialCharacters";
import { splitTextInSentence } from "@/core/text/splitTextInSentence";

/** A sentence cut around a term and the words next to it. */
export interface ContextWindow {
  /** The sentence is the fallback: none of the others holds the term. */
  isVideo: boolean;
  context: string;
  /** The words before the window. */
  firstExam: string;
  /** The term with its neighbours. */
  word: string;
  /** The words after the window. */
  lastExam: string;
  /** The words of the window; ids count from "0". */
  data: { id: string; text: string }[];
}

const FALLBACK_LIMIT = 4;

/**
 * Cuts one of the contexts that hold the term, picked at random, around it. `limit` words beside the term belong to
 * the window, and all of a shorter context. Without any context that holds the term the answer has no fields.
 */
export function partitionStrQuiz(
  term: string,
  contexts: readonly string[],
  fallback = "",
  limit = 2,
): Partial<ContextWindow> {
  if (!term) return {};
  const holdsTerm = (text: string) => findWordPosition(text, term) >= 0;
  const candidates = contexts.filter(holdsTerm);
  const picked = candidates[Math.floor(Math.random() * candidates.length)];
  const context = picked ?? [removeSpecialCharactersV4(fallback)].find(holdsTerm);
  if (!context) return {};

  const isVideo = picked === undefined;
  const { word, firstExam, lastExam } = splitTextInSentence(context, term, false, true);
  const cut = limitContextWords(
    firstExam.split(/\s+/),
    lastExam.split(/\s+/),
    isVideo ? FALLBACK_LIMIT : limit,
  );
  const words = [...cut.firstExamLimit, word, ...cut.lastExamLimit].filter((text) => text.trim());
  return {
    isVideo,
    context,
    firstExam: cut.firstExamRest,
    word: words.join(" "),
    lastExam: cut.lastExamRest,
    data: words.map((text, index) => ({ id: `${index}`, text })),
  };
}
