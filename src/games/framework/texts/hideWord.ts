import { splitByWord, type TextPiece } from "@/core/text/splitByWord";

/** With a blank in place of the word. */
export const blankOut = (pieces: readonly TextPiece[]): string =>
  pieces.map(({ text, isWord }) => (isWord ? "_____" : text)).join("");

/**
 * A meaning that names its word, such as "Michael (tên người)", would be the answer. Where it says nothing else, it
 * stays as it is.
 */
export function hideWord(meaning: string, word: string): string {
  const hidden = blankOut(splitByWord(meaning, word));
  return /\p{L}/u.test(hidden) ? hidden : meaning;
}
