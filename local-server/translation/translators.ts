import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { findChinese, findChineseFor } from "../dictionary/chinese";
import { findWords, keepFitting, type Word } from "../dictionary/findWord";
import { lazy } from "../dictionary/lazy";
import { sentences } from "../vietnamese/sentences";
import { meaningsByWord, wordsByMeaning } from "../vietnamese/vietnamese";
import { arrangeVietnamese } from "./arrangeVietnamese";
import type { Piece } from "./Piece";

export interface Translator {
  /** Takes a word or phrase in lower case, and what kind of word stands before it. */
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
    findPhrase: (phrase, previousKind) =>
      findForm(phrase, ({ text, formKinds }) => {
        const meanings = keepFitting(meaningsByWord().get(text.toLowerCase()) ?? [], formKinds);
        // "I love", but "my love".
        const verb = previousKind === "pronoun" ? meanings.find(({ kind }) => kind === "verb") : undefined;
        const meaning = verb ?? meanings[0];
        return meaning && { text: withoutRemarks(meaning.texts[0] ?? ""), kind: meaning.kind };
      }),
    arrange: arrangeVietnamese,
  },
  "vi-en": {
    findSentence: createSentenceFinder("vi", "en"),
    findPhrase: (phrase) => {
      const [word] = wordsByMeaning().get(phrase) ?? [];
      return word === undefined ? undefined : { text: word.replace(/^i(?=$|')/, "I"), kind: "word" };
    },
  },
  "en-zh": {
    findSentence: createSentenceFinder("en", "zh"),
    expand: expandEnglish,
    findPhrase: (phrase) =>
      findForm(phrase, ({ text, meanings }) => {
        const [chinese] = findChineseFor(text, meanings[0]?.kind);
        return chinese && { text: chinese.simplified, kind: "word" };
      }),
  },
  "zh-en": {
    findSentence: createSentenceFinder("zh", "en"),
    findPhrase: (phrase) => {
      const [meaning] = withoutRemarks(findChinese(phrase)[0]?.meanings[0] ?? "").split("; ");
      return meaning ? { text: meaning.replace(/^to /, ""), kind: "word" } : undefined;
    },
  },
};

/** As it stands, else by its base form: "ran out of" by "run out of". */
function findForm(phrase: string, find: (word: Word) => Piece | undefined): Piece | undefined {
  // Most runs of words are no phrase, so they are spared the search of the whole dictionary.
  const known = phrase.includes(" ") ? [] : findWords(phrase);
  const spellings = known.length > 0 ? [] : [phrase, ...getPossibleBases(phrase)];
  for (const word of [...known, ...spellings.map((text) => ({ text, meanings: [], formKinds: [] }))]) {
    const piece = find(word);
    if (piece) return piece;
  }
  return undefined;
}

const withoutRemarks = (text: string) => text.replace(/\s*\([^)]*\)/g, "").trim();
