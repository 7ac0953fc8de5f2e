import { normalizeText } from "@/core/text/normalizeText";
import { shuffle } from "@/core/utils/shuffle";
import { splitLetters } from "./splitLetters";

/** A short term comes with letters too many, so that it has to be looked for. */
const FEWEST = 6;
const LATIN = /\p{Script=Latin}/u;

const listLetters = (text: string): string[] =>
  splitLetters(text).flatMap((character) => (character.isLetter ? [character.text] : []));

/** The letters to build a term with. Those too many come from other terms, and look as if they belonged there. */
export function mixLetters(term: string, others: readonly string[]): string[] {
  const letters = listLetters(term);
  const missing = FEWEST - letters.length;
  if (missing <= 0) return shuffle(letters);
  const own = new Set(letters.map(normalizeText));
  const isLatin = LATIN.test(term);
  const spare = new Set(others.flatMap(listLetters).map(normalizeText));
  const added = [...spare].filter((letter) => !own.has(letter) && LATIN.test(letter) === isLatin);
  // Among small letters the "I" would give itself away.
  const isCapital = isLatin && term === term.toUpperCase();
  const dressed = shuffle(added).map((letter) => (isCapital ? letter.toUpperCase() : letter));
  return shuffle([...letters, ...dressed.slice(0, missing)]);
}
