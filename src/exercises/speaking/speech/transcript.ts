import { removeSpecialCharactersForSpeak } from "@/core/text/removeSpecialCharacters";

/** The pieces between blanks and hyphens. A text that begins or ends with one has an empty piece there. */
export const splitTranscript = (text: string): string[] => text.split(/[\s-]+/);

/** Blanks in place of all marks but the apostrophe, "!" and "?". */
const standardStr = (text: string): string => text.replace(/[^\p{L}\p{M}\p{N}_'’!?]/gu, " ").trim();

/** A token in pieces: the word itself, which alone has `isCorrect`, and the marks before and after it. */
export function standardWordToArr(token: string, target: string): { word: string; isCorrect?: boolean }[] {
  const standard = standardStr(token);
  // Marks inside of it, as in "U.S.", belong to the word.
  const word = token.includes(standard) ? standard : token;
  const start = token.indexOf(word);
  const [before, after] = [token.slice(0, start), token.slice(start + word.length)];
  const core = { word, isCorrect: standard === target };
  if (!before) return [core, { word: after }];
  return after ? [{ word: before }, core, { word: after }] : [{ word: before }, core];
}

/** The first of a recogniser's guesses that is the expected text. */
export const matchText = (alternatives: readonly string[], expected: string): string | undefined =>
  alternatives.find(
    (text) => removeSpecialCharactersForSpeak(text, true) === removeSpecialCharactersForSpeak(expected, true),
  );
