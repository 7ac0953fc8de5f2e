import type { CollocationGroup } from "@/dictionary/documents/DictionaryDocument";
import { findWord } from "./findWord";
import { getFrequencyRank } from "./frequency";
import { getSpellings } from "./glossary";
import { findPhrases } from "./wordNet";

const examplesPerPattern = 5;

/** What everybody knows comes first; names of plants and places are left to encyclopedias. */
const rarestWord = 4000;

/** The phrases that a word is part of, each with what it means. */
export function getCollocations(word: string): CollocationGroup[] {
  const small = word.toLowerCase();
  const rankOf = (phrase: string) =>
    Math.max(...phrase.split(" ").map((other) => (other === small ? 0 : getFrequencyRank(other))));
  // "Polish off" is not about the language.
  const isAbout = (phrase: string) =>
    (word === small && getSpellings(word).length < 2) || findWord(phrase)?.text.split(" ").includes(word);
  const phrases = findPhrases(word)
    .map((entry) => ({ ...entry, rank: rankOf(entry.phrase) }))
    .filter(({ phrase, rank }) => rank < rarestWord && phrase.split(" ").length === 2 && isAbout(phrase))
    .sort((a, b) => b.known - a.known || a.rank - b.rank);
  return [...Map.groupBy(phrases, ({ part }) => part)].map(([pos, group]) => {
    const patterns = Map.groupBy(group, ({ phrase }) =>
      phrase.startsWith(`${small} `) ? `${word} + …` : `… + ${word}`,
    );
    return {
      pos: `${word} ${pos}`,
      defs: [...patterns].map(([col, members]) => ({
        col,
        example: members.slice(0, examplesPerPattern).flatMap(({ phrase }) => {
          const found = findWord(phrase);
          const definition = found?.meanings[0]?.definition;
          return definition && !definition.includes("euphemism")
            ? [{ ex: found.text, excontent: definition }]
            : [];
        }),
      })),
    };
  });
}
