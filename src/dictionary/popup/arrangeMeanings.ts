import { startsUnspaced } from "@/core/text/cutWords";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";
import type { LookupDefinition } from "./LookupDefinition";

/** What is known of the place where a word was met. */
export interface MeaningSigns {
  /** Its sentence in the learner's language. */
  translation?: string;
  /** What it is there: "noun" for the "hit" of "It was a huge hit". */
  wordClass?: string;
}

/** Without remarks in brackets, and without what Chinese adds to an adjective. */
const toPlain = (text: string) =>
  removeSpecialCharacters(text.replace(/\([^)]*\)|…/g, ""), true).replace(/(?<=\p{Script=Han})[的地]$/u, "");

function isSaid(meaning: string, sentence: string): boolean {
  const text = toPlain(meaning);
  if (!text) return false;
  return startsUnspaced(text) ? sentence.includes(text) : ` ${sentence} `.includes(` ${text} `);
}

/** The meaning that the word has in its sentence, as far as the signs tell. */
export function findFitting(
  meanings: readonly LookupDefinition[],
  { translation = "", wordClass }: MeaningSigns,
): LookupDefinition | undefined {
  const sentence = removeSpecialCharacters(translation, true);
  const said = meanings.filter(({ isNative, definition }) => isNative && isSaid(definition, sentence));
  // "Ở" stands in many sentences, "bài hát ăn khách" only where it is meant.
  const [best] = said.sort(
    (a, b) =>
      Number(b.type === wordClass) - Number(a.type === wordClass) ||
      b.definition.length - a.definition.length,
  );
  return best ?? meanings.find(({ type }) => type === wordClass);
}

/** Those of the same word and word class as the fitting one come first, and it before them. */
export function arrangeMeanings(
  meanings: readonly LookupDefinition[],
  fitting: LookupDefinition | undefined,
): readonly LookupDefinition[] {
  if (!fitting) return meanings;
  const rank = (meaning: LookupDefinition) => {
    if (meaning === fitting) return 0;
    const isAlike = meaning.type === fitting.type && meaning.headWord === fitting.headWord;
    return isAlike ? 1 : 2;
  };
  return meanings
    .map((meaning) => ({ meaning, rank: rank(meaning) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ meaning }) => meaning);
}
