/*
 * Looks up a term for one pair of languages and shapes the result as entries of the app. The pair
 * picks a reader, each reader collects definitions from its own dictionaries, and all end in
 * toEntries, which fills in the fields they share. Only Chinese terms can yield a second entry,
 * for the traditional writing.
 */
import { WordClass } from "@/core/enums/WordClass";
import { joinSenses } from "@/core/text/joinSenses";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DictionaryEntryResolver } from "@/validation/entities";
import { getOwn } from "../http/getOwn";
import { getEnglish, getTranslations } from "../translation/getTranslations";
import { type ChineseWord, findChinese } from "./chinese";
import { findWords } from "./findWord";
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

const addPinyin = (text: string): string => {
  // The defaults cover a text that isn't found: it then comes back unchanged, without empty
  // brackets.
  const [{ pinyin = "" } = {}] = findChinese(text);
  return pinyin ? `${text} (${pinyin})` : text;
};

/**
 * One definition for each group of translations, not for each translation: the words of a group
 * are joined into one meaning after `write` has had its turn at each.
 */
const translate = (term: string, to: string, write = (text: string) => text): Definition[] =>
  getTranslations(term, to)
    .slice(0, mostTranslations)
    .map(({ type, definition, translations = [] }) => ({
      wordClasses: toWordClasses(type),
      meaning: joinSenses(translations.map(([text]) => write(text))),
      // The large Chinese dictionary explains nothing in English.
      source: definition ? "Tovi" : "CC-CEDICT",
    }));

/** By "language of the term-language of the meaning". */
const readers: Record<string, (term: string) => Entries> = {
  "en-en": (term) => englishEntry(term, []),
  "en-vi": (term) => englishEntry(term, translate(term, "vi")),
  "en-zh": (term) => englishEntry(term, translate(term, "zh", addPinyin)),
  "vi-en": (term) =>
    toEntries(term, {
      definitions: getEnglish(term, "vi").flatMap(({ type, translations = [] }) =>
        translations.map(([meaning]) => ({ wordClasses: toWordClasses(type), meaning, source: "Tovi" })),
      ),
    }),
  "zh-en": (term) => {
    const words = findChinese(term);
    const [first] = words;
    if (!first) return toEntries(term, { definitions: [] });
    // One writing can stand for several words, so the facts of all are merged, while the first
    // alone decides the term and whether a traditional entry is needed.
    const entry = toEntries(first.simplified, chineseFacts(words));
    if (first.simplified === first.traditional) return entry;
    return { ...entry, traditionalEntry: toEntries(first.traditional, chineseFacts(words)).dictionaryEntry };
  },
};

/** Nothing for a pair of languages that there is no dictionary for; an unknown word has no definitions. */
export function getEntries(term: string, from: string, to: string): Entries | undefined {
  const pair = `${from}-${to}`;
  // NFC joins letters with their separate accent marks, so "phở" is looked up as the same string
  // however it was typed.
  return getOwn(readers, pair)?.(term.normalize("NFC").trim());
}

/** Meanings in the learner's language come first, then the English ones. */
function englishEntry(term: string, translations: Definition[]): Entries {
  const [word] = findWords(term);
  const text = word?.text ?? term;
  const meanings = word?.meanings ?? [];
  const definitions = meanings.map(({ kind, definition, entry }) => ({
    wordClasses: toWordClasses(kind),
    meaning: definition,
    source: entry ? "Tovi English" : "WordNet",
  }));
  // With five translations and six English meanings, the cut at eight keeps all five and the first
  // three meanings. The first meaning also decides the pronunciation and whether there is a
  // plural.
  return toEntries(text, {
    definitions: [...translations, ...definitions].slice(0, mostDefinitions),
    ipa: getPronunciations(text, meanings[0]?.kind),
    ...(meanings[0]?.kind === "noun" && { plural: [getPlural(text)] }),
  });
}

/** Word classes of the app; it has none for conjunctions and the like. */
function toWordClasses(kind: string): WordClass[] {
  // "phrasal verb" becomes "PHRASAL_VERB"; only the first space is replaced. A name that the enum
  // lacks gives an empty list, not an error.
  const name = kind.toUpperCase().replace(" ", "_");
  return name in WordClass ? [name as WordClass] : [];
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
  // Taken from the definitions after they were cut, so a dictionary whose meanings all fell away
  // isn't named.
  const sources = [...new Set(facts.definitions.map(({ source }) => source))];
  return { dictionaryEntry: { vocabularyTerm, categories: [], tags: [], sources, ...facts } };
}
