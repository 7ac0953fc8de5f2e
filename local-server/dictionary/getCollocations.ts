import type { Collocation } from "@/dictionary/documents/DictionaryDocument";
import { findWord } from "./findWord";
import { getFrequencyRank } from "./frequency";
import { findPhrases } from "./wordNet";

const examplesPerPattern = 5;

/** What everybody knows comes first; names of plants and places are left to encyclopedias. */
const rarestWord = 4000;

/** The phrases that a word is part of, each with what it means. */
export function getCollocations(word: string): Collocation[] {
  const rankOf = (phrase: string) =>
    Math.max(...phrase.split(" ").map((other) => (other === word ? 0 : getFrequencyRank(other))));
  const phrases = findPhrases(word)
    .map((entry) => ({ ...entry, rank: rankOf(entry.phrase) }))
    .filter(({ phrase, rank }) => rank < rarestWord && phrase.split(" ").length === 2)
    .sort((a, b) => b.known - a.known || a.rank - b.rank);
  return [...Map.groupBy(phrases, ({ part }) => part)].map(([pos, group]) => {
    const patterns = Map.groupBy(group, ({ phrase }) =>
      phrase.startsWith(`${word} `) ? `${word} + …` : `… + ${word}`,
    );
    return {
      pos: `${word} ${pos}`,
      defs: [...patterns].map(([col, members]) => ({
        col,
        example: members.slice(0, examplesPerPattern).flatMap(({ phrase }) => {
          const definition = findWord(phrase)?.meanings[0]?.definition;
          return definition && !definition.includes("euphemism")
            ? [{ ex: phrase, excontent: definition }]
            : [];
        }),
      })),
    };
  });
}
