import { foldCase } from "./foldCase";
import { formatSpecialCharacter } from "./formatSpecialCharacter";

const isLetter = (character: string | undefined): boolean =>
  character !== undefined && /[\p{L}\p{M}\p{N}]/u.test(character);

/**
 * Where a word stands in a text, or -1. A whole word comes before the start of a longer one, and that before the
 * inside of one; among equals the same case comes first.
 */
export function findWordPosition(text: string, word: string, retried = false): number {
  if (!text || !word) return -1;
  const folded = foldCase(text);
  const sought = foldCase(word);
  let position = -1;
  let lowest = Number.POSITIVE_INFINITY;
  for (
    let found = folded.indexOf(sought);
    found >= 0 && lowest > 0;
    found = folded.indexOf(sought, found + 1)
  ) {
    const isStart = !isLetter(text[found - 1]);
    const place = isStart ? (isLetter(text[found + word.length]) ? 2 : 0) : 4;
    const rank = place + (text.startsWith(word, found) ? 0 : 1);
    if (rank < lowest) [position, lowest] = [found, rank];
  }
  if (position >= 0 || retried) return position;
  return findWordPosition(text, formatSpecialCharacter(word).normalize("NFC"), true);
}
