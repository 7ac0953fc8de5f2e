/*
 * Finds synonyms through translations: words filed under the same Vietnamese text are candidates,
 * and a comparison of meanings sorts out the chance matches.
 */
import { getFrequencyRank } from "./frequency";
import { type Language, type Meaning, readMeanings, wordsByTranslation } from "./learnersDictionary";

const languages: readonly Language[] = ["vi", "zh"];

/** Other words for a meaning, common ones first: those that both languages translate alike. */
export function findSynonyms(meaning: Meaning): string[] {
  const candidates = meaning.translations.vi.flatMap((text) => [
    ...(wordsByTranslation.vi().get(text.toLowerCase()) ?? []),
  ]);
  // One shared text per language is enough, but a single meaning must share both.
  const isAlike = (other: Meaning) =>
    other.kind === meaning.kind &&
    languages.every((to) => other.translations[to].some((text) => meaning.translations[to].includes(text)));
  return [...new Set(candidates)]
    .filter((word) => word !== meaning.word && readMeanings(word).some(isAlike))
    .sort((a, b) => getFrequencyRank(a) - getFrequencyRank(b));
}
