import { WordClass } from "@/core/enums/WordClass";
import { getFrequencyRank } from "../dictionary/frequency";
import { lazy } from "../dictionary/lazy";
import { publicSets } from "../library/publicSets";
import { sampleWords } from "../sync/sampleWords";
import { glossary, type Meaning } from "./glossary";

/** What English words mean in Vietnamese: the glossary, and every word that learners are offered. */
export const meaningsByWord = lazy(() => {
  const meanings = new Map<string, Meaning[]>(glossary());
  const add = (word: string, kind: string, text: string) => {
    const key = word.toLowerCase();
    const known = meanings.get(key) ?? [];
    if (known.some((meaning) => meaning.kind === kind)) return;
    meanings.set(key, [...known, { kind, texts: text.split(", ") }]);
  };
  for (const [word, , wordClass, text] of Object.values(sampleWords).flat())
    add(word, toKind(wordClass), text);
  for (const { text, wordClass, vi } of publicSets.flatMap(({ terms }) => terms)) {
    add(text, toKind(wordClass), vi);
  }
  return meanings;
});

/** The English words for a Vietnamese one: first those whose usual meaning it is, the frequent ones before. */
export const wordsByMeaning = lazy(() => {
  const pairs = [...meaningsByWord()]
    .flatMap(([word, meanings]) =>
      meanings
        .flatMap(({ texts }) => texts)
        .map((text, place) => ({
          word,
          text: text.toLowerCase(),
          rank: Math.min(getFrequencyRank(word) + 1, 100_000) * (place === 0 ? 1 : 10),
        })),
    )
    .sort((a, b) => a.rank - b.rank);
  const groups = [...Map.groupBy(pairs, ({ text }) => text)];
  return new Map(groups.map(([text, group]) => [text, [...new Set(group.map(({ word }) => word))]]));
});

const toKind = (wordClass: WordClass): string => wordClass.toLowerCase().replace("_", " ");

/** Word classes of the app; it has none for conjunctions and the like. */
export function toWordClasses(kind: string): WordClass[] {
  const name = kind.toUpperCase().replace(" ", "_");
  return name in WordClass ? [name as WordClass] : [];
}
