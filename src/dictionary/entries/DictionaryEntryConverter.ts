import { cleanFieldValue } from "@/database/extra-fields/cleanFieldValue";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { random } from "@/platform/random";
import type { DictionaryEntry } from "@/state/dictionary/ObservableDictionaryEntry";
import type { PublicVocabulary } from "@/state/terms/PublicVocabularyConverter";

/** The forms that an entry may hold and their names in a term's text, in the order in which they are written. */
const FORMS = [
  ["reading", "reading"],
  ["hiragana", "hiragana"],
  ["romaji", "romaji"],
  ["pinyin", "pinyin"],
  ["zhuyin", "zhuyin"],
  ["simplified", "simplified"],
  ["traditional", "traditional"],
  ["romanization", "romanization"],
  ["ipa", "ipa"],
  ["gender", "gender"],
  ["plural", "plural"],
  ["feminine", "female"],
  ["masculine", "male"],
] as const satisfies readonly [keyof DictionaryEntry, string][];

/** Makes terms of dictionary entries, with the forms of the word as extra fields. */
export class DictionaryEntryConverter {
  convertDictionaryEntriesToPublicVocabulary(entries: readonly DictionaryEntry[]): PublicVocabulary[] {
    return entries.map((entry) => this.convertDictionaryEntryToPublicVocabulary(entry));
  }

  convertDictionaryEntryToPublicVocabulary(entry: DictionaryEntry): PublicVocabulary {
    const { vocabularyTerm, definitions, categories, sources } = entry;
    return {
      publicVocabularyId: random.uuid(),
      vocabularyText: [toFieldText(vocabularyTerm), ...this.getExtraFields(entry)].join("\n"),
      definitions,
      categories,
      ...(sources && { sources }),
    };
  }

  getExtraFields(entry: DictionaryEntry): string[] {
    return FORMS.flatMap(([form, name]) =>
      (entry[form] ?? []).map((value) => `[${name}: ${cleanFieldValue(value)}]`),
    );
  }

  /** For learners of simplified Chinese: the traditional term becomes one of its forms. */
  convertToSimplifiedFirst(entry: DictionaryEntry): DictionaryEntry {
    const { simplified, ...rest } = entry;
    const [vocabularyTerm] = simplified ?? [];
    return vocabularyTerm ? { ...rest, vocabularyTerm, traditional: [entry.vocabularyTerm] } : entry;
  }
}
