import { getForms, type Word } from "./findWord";
import { lazy } from "./lazy";
import { getKnownWords, getSpellings } from "./learnersDictionary";

/** All phrases of the dictionary by each of their words, in small letters. */
const phrasesByWord = lazy(() => {
  const phrases = getKnownWords()
    .filter((word) => word.includes(" "))
    .flatMap(getSpellings);
  const pairs = phrases.flatMap((phrase) =>
    [...new Set(phrase.toLowerCase().split(" "))].map((word) => ({ word, phrase })),
  );
  return Map.groupBy(pairs, ({ word }) => word);
});

/** The phrases that hold the word as it stands. */
export const getPhrasesWith = (word: string): string[] =>
  (phrasesByWord().get(word.toLowerCase()) ?? []).map(({ phrase }) => phrase);

/** The phrases that hold one of the words in any form: "take off" and "taken aback" for "took". */
export function findPhrases(words: Word[]): string[] {
  const forms = words.flatMap((word) => [word.form, word.text, ...Object.values(getForms(word))]);
  return [...new Set(forms.flatMap(getPhrasesWith))];
}
