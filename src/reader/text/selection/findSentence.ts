import { cutSentences } from "./cutSentences";
import type { TextRange } from "./TextRange";

/** The sentence around an offset; between two sentences the one before. */
export function findSentence(text: string, offset: number): TextRange {
  const start = text.lastIndexOf("\n", offset - 1) + 1;
  const end = text.indexOf("\n", offset);
  const sentences = cutSentences(text, start, end < 0 ? text.length : end);
  return sentences.findLast((sentence) => sentence.start <= offset) ?? sentences[0] ?? { start, end: start };
}
