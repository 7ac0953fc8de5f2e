import { WordClass } from "@/core/enums/WordClass";
import { lazy } from "../dictionary/lazy";
import { publicSets } from "../library/publicSets";
import { sampleWords } from "../sync/sampleWords";
import { glossary } from "./glossary";

export interface Meaning {
  /** "noun", "phrasal verb", "conjunction" ... */
  kind: string;
  texts: string[];
}

/** What English words mean in Vietnamese: the glossary, and every word that learners are offered. */
export const meaningsByWord = lazy(() => {
  const meanings = new Map<string, Meaning[]>();
  const add = (word: string, kind: string, text: string) => {
    const key = word.toLowerCase();
    const known = meanings.get(key) ?? [];
    if (known.some((meaning) => meaning.kind === kind)) return;
    meanings.set(key, [...known, { kind, texts: text.split(", ") }]);
  };
  for (const [kind, lines] of Object.entries(glossary)) {
    for (const line of lines.trim().split(/\s*\n\s*/)) {
      const [word = "", text = ""] = line.split(": ");
      add(word, kind, text);
    }
  }
  for (const [word, , wordClass, text] of Object.values(sampleWords).flat())
    add(word, toKind(wordClass), text);
  for (const { text, wordClass, vi } of publicSets.flatMap(({ terms }) => terms)) {
    add(text, toKind(wordClass), vi);
  }
  return meanings;
});

/** The English words for a Vietnamese one. */
export const wordsByMeaning = lazy(() => {
  const words = new Map<string, string[]>();
  for (const [word, meanings] of meaningsByWord()) {
    for (const text of meanings.flatMap(({ texts }) => texts)) {
      const key = text.toLowerCase();
      words.set(key, [...(words.get(key) ?? []), word]);
    }
  }
  return words;
});

const toKind = (wordClass: WordClass): string => wordClass.toLowerCase().replace("_", " ");

/** Word classes of the app; it has none for conjunctions and the like. */
export function toWordClasses(kind: string): WordClass[] {
  const name = kind.toUpperCase().replace(" ", "_");
  return name in WordClass ? [name as WordClass] : [];
}
