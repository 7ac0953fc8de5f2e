/*
 * Finds the phrases around a word, ranks them by their rarest other word, and groups them by word
 * class and then by pattern. Ranking comes first because grouping keeps the order, so the examples
 * cut from each pattern are its most common phrases.
 */
import type { CollocationGroup } from "@/dictionary/documents/DictionaryDocument";
import { getPhrasesWith } from "./findPhrases";
import { getFrequencyRank } from "./frequency";
import { readMeanings } from "./learnersDictionary";

const examplesPerPattern = 5;

/** The phrases that begin or end with a word, those of common words first, each with what it means. */
export function getCollocations(word: string): CollocationGroup[] {
  const rankOf = (phrase: string) =>
    Math.max(...phrase.split(" ").map((other) => (other === word ? 0 : getFrequencyRank(other))));
  const phrases = getPhrasesWith(word)
    .flatMap((phrase) => {
      const [meaning] = readMeanings(phrase);
      // The space makes only whole words match: for "take", "take off" gives "take + …". A phrase
      // with the word only in its middle gets no pattern and is dropped.
      const pattern = phrase.startsWith(`${word} `)
        ? `${word} + …`
        : phrase.endsWith(` ${word}`) && `… + ${word}`;
      return meaning && pattern ? [{ phrase, pattern, meaning, rank: rankOf(phrase) }] : [];
    })
    .sort((a, b) => a.rank - b.rank);
  const groups = [...Map.groupBy(phrases, ({ meaning }) => meaning.kind)];
  return groups
    .sort(([, a], [, b]) => b.length - a.length)
    .map(([kind, group]) => ({
      pos: `${word} ${kind}`,
      defs: [...Map.groupBy(group, ({ pattern }) => pattern)].map(([col, members]) => ({
        col,
        example: members
          .slice(0, examplesPerPattern)
          .map(({ phrase, meaning }) => ({ ex: phrase, excontent: meaning.definition })),
      })),
    }));
}
