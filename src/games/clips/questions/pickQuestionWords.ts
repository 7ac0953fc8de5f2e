import type { ClipWord } from "./ClipWord";

/** So many words are asked for in a clip. */
export const wordQuota = 3;

const withDefinition = (words: readonly ClipWord[]) =>
  words.filter(({ definitions }) => definitions.length > 0);

/** Chooses among the words of the word book and the others: half of each, or those of the word book first. */
export function pickQuestionWords(
  added: readonly ClipWord[],
  notAdded: readonly ClipWord[],
  prefersAdded = false,
): ClipWord[] {
  const [first, second] = [withDefinition(added), withDefinition(notAdded)];
  if (first.length + second.length < wordQuota) return [...first, ...notAdded];
  const half = Math.round(wordQuota / 2);
  if (prefersAdded || first.length < half) return [...first, ...second].slice(0, wordQuota);
  if (second.length < half) return [...second, ...first].slice(0, wordQuota);
  return [...second.slice(0, half), ...first.slice(0, wordQuota - half)];
}
