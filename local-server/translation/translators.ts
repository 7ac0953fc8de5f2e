import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { findChinese } from "../dictionary/chinese";
import { getGlossary, getSpellings } from "../dictionary/glossary";
import { lazy } from "../dictionary/lazy";
import { sentences } from "../vietnamese/sentences";
import { arrangeVietnamese } from "./arrangeVietnamese";
import { getTranslations } from "./getTranslations";
import type { Piece } from "./Piece";

export interface Translator {
  /** Takes a word or phrase, and what kind of word stands before it. */
  findPhrase(phrase: string, previousKind?: string): Piece | undefined;
  findSentence(sentence: string): string | undefined;
  /** Writes out what the language joins. */
  expand?(sentence: string): string;
  arrange?(pieces: Piece[]): Piece[];
}

type Language = "en" | "vi" | "zh";

/** Tried only where a run begins: from within, a long run of spaces would take the square of its length. */
const ending = /(?<![.!?。！？\s])[.!?。！？\s]+$/;
const toKey = (sentence: string) => sentence.toLowerCase().trimStart().replace(ending, "");

function createSentenceFinder(from: Language, to: Language): Translator["findSentence"] {
  const translations = lazy(
    () => new Map(sentences.map((sentence) => [toKey(sentence[from] ?? ""), sentence[to]])),
  );
  return (sentence) => translations().get(toKey(sentence));
}

/** "It's" says what "it is" says. Others, such as "don't" and "we'll", are known as they stand. */
const expandEnglish = (sentence: string): string =>
  sentence
    .replace(/’/g, "'")
    .replace(/\b(it|he|she|that|there|here|what|who|where|how)'s\b/gi, "$1 is")
    .replace(/'m\b/gi, " am")
    .replace(/'re\b(?! welcome)/gi, " are");

/** By "from-to". */
export const translators: Readonly<Record<string, Translator>> = {
  "en-vi": {
    findSentence: createSentenceFinder("en", "vi"),
    expand: expandEnglish,
    findPhrase: (phrase, previousKind) => findTranslation(phrase, "vi", previousKind),
    arrange: arrangeVietnamese,
  },
  "vi-en": {
    findSentence: createSentenceFinder("vi", "en"),
    findPhrase: (phrase) => {
      const [word] = getGlossary("vi")?.findEnglish(phrase) ?? [];
      return word === undefined ? undefined : { text: word, kind: "word" };
    },
  },
  "en-zh": {
    findSentence: createSentenceFinder("en", "zh"),
    expand: expandEnglish,
    findPhrase: (phrase) => findTranslation(phrase, "zh"),
  },
  "zh-en": {
    findSentence: createSentenceFinder("zh", "en"),
    findPhrase: (phrase) => {
      const [meaning] = withoutRemarks(findChinese(phrase)[0]?.meanings[0] ?? "").split("; ");
      return meaning ? { text: meaning.replace(/^to /, ""), kind: "word" } : undefined;
    },
  },
};

function findTranslation(phrase: string, to: string, previousKind?: string): Piece | undefined {
  // Most runs of words are no phrase, so they are spared the search of the whole dictionary.
  const forms = phrase.includes(" ") ? [phrase, ...getPossibleBases(phrase.toLowerCase())] : [];
  if (forms.length > 0 && !forms.some((form) => getSpellings(form).length > 0)) return undefined;
  const groups = getTranslations(phrase, to);
  // "I love", but "my love".
  const verb = previousKind === "pronoun" ? groups.find(({ type }) => type === "verb") : undefined;
  const { type, translations: [first] = [] } = verb ?? groups[0] ?? {};
  return first && { text: withoutRemarks(first[0]), kind: type || "word" };
}

const withoutRemarks = (text: string) => text.replace(/\s*(\([^)]*\)|…)/g, "").trim();
