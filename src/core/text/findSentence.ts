/*
 * Widens an offset to the surrounding lines, as long as their breaks are mere wrapping, then cuts
 * only that stretch into sentences, not the whole text.
 */
import { cutSentences, isWrapped } from "./cutSentences";
import type { TextRange } from "./TextRange";

/** No sentence has more lines. */
const MOST_LINES = 30;

/** The sentence around an offset; between two sentences the one before. */
export function findSentence(text: string, offset: number): TextRange {
  let start = offset;
  for (let lines = 0; lines < MOST_LINES; lines++) {
    // At 0 the search is skipped, since `lastIndexOf` treats -1 as 0 and could find a leading line
    // break.
    start = start > 0 ? text.lastIndexOf("\n", start - 1) + 1 : 0;
    if (start === 0 || !isWrapped(text, start - 1)) break;
    // Steps onto the line break, so that the next round searches before it.
    start--;
  }
  let end = offset - 1;
  for (let lines = 0; lines < MOST_LINES; lines++) {
    const lineBreak = text.indexOf("\n", end + 1);
    end = lineBreak < 0 ? text.length : lineBreak;
    if (lineBreak < 0 || !isWrapped(text, end)) break;
  }
  const sentences = cutSentences(text, start, end);
  // Before the first sentence the first one is taken; a blank stretch gives an empty range.
  return sentences.findLast((sentence) => sentence.start <= offset) ?? sentences[0] ?? { start, end: start };
}
