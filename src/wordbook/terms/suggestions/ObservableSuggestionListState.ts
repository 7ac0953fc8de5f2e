/*
 * Works out which fields the dictionary could add to a term and which of them the term already
 * has. Two things feed it: the text of the term, which is parsed, and the entries held by
 * dictionaryEntryState. When an added field is written into currentVocabularyText, the parsed text
 * is computed anew and the matching button turns to added.
 */
import { computed, observable } from "mobx";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { ObservableDictionaryEntry } from "@/state/dictionary/ObservableDictionaryEntry";
import { type Attribution, getAttributions } from "../dictionary/getAttributions";
import { ObservableDictionaryEntryState } from "../dictionary/ObservableDictionaryEntryState";

interface Suggestion {
  name: VocabularyExtraFieldKey;
  /** What the values are. */
  message: string;
  /**
   * One button for each different value; isAdded tells whether the term already has it.
   */
  buttons: readonly { text: string; isAdded: boolean }[];
}

type EntryField = keyof ObservableDictionaryEntry;

/** The fields of a term that the dictionary may know, and where its entry has them. */
const SOURCES: readonly (readonly [VocabularyExtraFieldKey, EntryField])[] = [
  ["ipa", "ipa"],
  ["gender", "gender"],
  ["female", "feminine"],
  ["male", "masculine"],
  ["plural", "plural"],
  ["simplified", "simplified"],
  ["traditional", "traditional"],
  ["pinyin", "pinyin"],
  ["zhuyin", "zhuyin"],
  ["hiragana", "hiragana"],
  ["reading", "reading"],
  ["romaji", "romaji"],
  ["romanization", "romanization"],
];

const parser = new VocabularyExtraFieldParser();

/** What the dictionary would add to the term that a form is writing. */
export class ObservableSuggestionListState {
  /** Of the form, with every field added so far. */
  @observable accessor currentVocabularyText: string;
  readonly dictionaryEntryState = new ObservableDictionaryEntryState();

  constructor(currentVocabularyText: string) {
    this.currentVocabularyText = currentVocabularyText;
  }

  get currentVocabularyTerm(): string {
    return this.parsed.vocabularyTerm;
  }

  /**
   * Values are gathered from all the entries in order, and the set drops repeats: ["a", "b"] and
   * ["b"] give two buttons, "a" and "b". A field without values, or without a name to show, is
   * left out.
   */
  @computed get suggestions(): readonly Suggestion[] {
    const entries = this.entries;
    return SOURCES.flatMap(([name, source]) => {
      const values = new Set(
        entries.flatMap((entry) => (entry[source] as readonly string[] | undefined) ?? []),
      );
      const message = VocabularyExtraFieldDetails.get(name)?.name;
      if (values.size === 0 || !message) return [];
      // A parsed value is a list of parts, and only the first is compared. The match is exact, so
      // a different spelling still counts as not added.
      const added = this.parsed.extraFields[name].map(([value]) => value);
      return [
        { name, message, buttons: [...values].map((text) => ({ text, isAdded: added.includes(text) })) },
      ];
    });
  }

  @computed get attributions(): readonly Attribution[] {
    return getAttributions(
      this.entries.flatMap(({ sources = [] }) => sources),
      this.currentVocabularyTerm,
    );
  }

  /**
   * Computed, so that the suggestions and the term share one parsing until the text changes.
   */
  @computed private get parsed() {
    return parser.parse(this.currentVocabularyText);
  }

  /**
   * Entries that are null are skipped. Their order here decides which values come first among the
   * buttons.
   */
  private get entries(): readonly ObservableDictionaryEntry[] {
    const { dictionaryEntry, traditionalEntry, masculineEntry } = this.dictionaryEntryState;
    return [dictionaryEntry, traditionalEntry, masculineEntry].filter((entry) => entry !== null);
  }
}
