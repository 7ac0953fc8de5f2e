import type { Resolved } from "@/core/validator/AbstractResolver";
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import type { DictionaryEntryResolver } from "@/validation/entities";
import { getOwn } from "../http/getOwn";
import { meaningsByWord, toWordClasses, wordsByMeaning } from "../vietnamese/vietnamese";
import { type ChineseWord, findChinese, findChineseFor } from "./chinese";
import { findWord } from "./findWord";
import { getPlural } from "./inflection";
import { getPronunciations } from "./pronunciation";

type Entry = Resolved<DictionaryEntryResolver>;
type Definition = Entry["definitions"][number];

export interface Entries {
  dictionaryEntry: Entry;
  traditionalEntry?: Entry;
}

const mostDefinitions = 8;
const mostTranslations = 5;

/** By "language of the term-language of the meaning". */
const readers: Record<string, (term: string) => Entries> = {
  "en-en": (term) => englishEntry(term, () => []),
  "en-vi": (term) =>
    englishEntry(term, (word) =>
      (meaningsByWord().get(word) ?? []).map(({ kind, texts }) => ({
        wordClasses: toWordClasses(kind),
        meaning: texts.join(", "),
        source: "Tovi",
      })),
    ),
  "en-zh": (term) =>
    englishEntry(term, (word) =>
      findChineseFor(word, findWord(word)?.meanings[0]?.kind)
        .slice(0, mostTranslations)
        .map(({ simplified, pinyin }) => ({
          wordClasses: [],
          meaning: pinyin ? `${simplified} (${pinyin})` : simplified,
          source: "CC-CEDICT",
        })),
    ),
  "vi-en": (term) =>
    toEntries(term, {
      definitions: (wordsByMeaning().get(term.toLowerCase()) ?? []).map((word) => ({
        wordClasses: (meaningsByWord().get(word) ?? [])
          .slice(0, 1)
          .flatMap(({ kind }) => toWordClasses(kind)),
        meaning: word,
        source: "Tovi",
      })),
    }),
  "zh-en": (term) => {
    const words = findChinese(term);
    const [first] = words;
    if (!first) return toEntries(term, { definitions: [] });
    const entry = toEntries(first.simplified, chineseFacts(words));
    if (first.simplified === first.traditional) return entry;
    return { ...entry, traditionalEntry: toEntries(first.traditional, chineseFacts(words)).dictionaryEntry };
  },
};

/** Nothing for a pair of languages that there is no dictionary for; an unknown word has no definitions. */
export function getEntries(term: string, from: string, to: string): Entries | undefined {
  const pair = `${from}-${to}`;
  return getOwn(readers, pair)?.(term.normalize("NFC").trim());
}

/** Meanings in the learner's language come first, then the English ones. */
function englishEntry(term: string, translate: (word: string) => Definition[]): Entries {
  const word = findWord(term);
  const asked = term.toLowerCase();
  // Some phrases stand only among the translations.
  const phrase = [asked, ...getPossibleBases(asked)].find((form) => translate(form).length > 0);
  const text = word?.text ?? phrase ?? term;
  const translations = translate(text.toLowerCase());
  const definitions = (word?.meanings ?? []).map(({ kind, definition }) => ({
    wordClasses: toWordClasses(kind),
    meaning: definition,
    source: "WordNet",
  }));
  const isNoun = word?.meanings[0]?.kind === "noun";
  return toEntries(text, {
    definitions: [...translations, ...definitions].slice(0, mostDefinitions),
    ipa: getPronunciations(text),
    ...(isNoun && { plural: [getPlural(text)] }),
  });
}

function chineseFacts(words: ChineseWord[]): Partial<Entry> & { definitions: Definition[] } {
  return {
    definitions: words
      .flatMap(({ meanings }) => meanings)
      .map((meaning) => ({ wordClasses: [], meaning, source: "CC-CEDICT" }))
      .slice(0, mostDefinitions),
    pinyin: words.map(({ pinyin }) => pinyin),
    simplified: [...new Set(words.map(({ simplified }) => simplified))],
    traditional: [...new Set(words.map(({ traditional }) => traditional))],
  };
}

function toEntries(vocabularyTerm: string, facts: Partial<Entry> & { definitions: Definition[] }): Entries {
  const sources = [...new Set(facts.definitions.map(({ source }) => source))];
  return { dictionaryEntry: { vocabularyTerm, categories: [], tags: [], sources, ...facts } };
}
