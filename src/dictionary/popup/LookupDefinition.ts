import { compareText } from "@/core/text/compareText";
import { joinSenses } from "@/core/text/joinSenses";
import type { DictionaryDocument, DictionaryDocumentEntry } from "../documents/DictionaryDocument";
import type { ObservableTranslateFull } from "../translate/ObservableTranslateFull";

/** One meaning on the look-up card. */
export interface LookupDefinition {
  /** The part of speech. */
  type: string;
  definition: string;
  example: string;
  /** The word that it explains, where the dictionary says so: "go" for "went". */
  headWord?: string;
  /** It is a translation. */
  isNative?: boolean;
  /** What a translation means in the language of the text, where that is certain. */
  note?: string;
  exampleTranslation?: string;
  /** Of the head word with this meaning. */
  pronunciation?: string;
  /** What speaks for this meaning where a sentence holds the word. */
  signs?: readonly string[];
}

export const listSourceDefinitions = (translates: ObservableTranslateFull): LookupDefinition[] =>
  translates.source.definitions.flatMap(({ type, headWord, data }) =>
    data.map(({ text, example = "" }) => ({ type, headWord, definition: text, example })),
  );

/** The translations meaning by meaning. Those that may have different ones stand each for itself. */
export function listNativeDefinitions(translates: ObservableTranslateFull): LookupDefinition[] {
  const meanings: LookupDefinition[] = [];
  for (const group of translates.translations) {
    const {
      type,
      headWord,
      data,
      definition: note,
      example = "",
      exampleTranslation,
      pronunciation,
      signs,
    } = group;
    // What the translator does not know it gives back as it was.
    const texts = data
      .map(({ text }) => text)
      .filter((text) => text && !compareText(text, translates.originText));
    // The main translation stands before the others of its meaning.
    const known = meanings.find(
      (other) => note && other.note === note && other.type === type && other.headWord === headWord,
    );
    const meaning = {
      type,
      headWord,
      example,
      note,
      exampleTranslation,
      pronunciation,
      signs,
      isNative: true,
    };
    if (known) known.definition = joinSenses([known.definition, ...texts]);
    else
      for (const definition of note && texts.length > 0 ? [joinSenses(texts)] : texts)
        meanings.push({ ...meaning, definition });
  }
  return meanings;
}

export const listEntryDefinitions = (entries: readonly DictionaryDocumentEntry[]): LookupDefinition[] =>
  entries.flatMap(({ pos = "", headWord, senses = [] }) =>
    senses.flatMap(({ defs = [] }) =>
      defs.map(({ definition = "", example = [] }) => ({
        type: pos,
        definition,
        example: example[0] ?? "",
        headWord,
      })),
    ),
  );

export const listDocumentDefinitions = ({ dict = {} }: DictionaryDocument): LookupDefinition[] =>
  listEntryDefinitions([...(dict.us_dict ?? []), ...(dict.uk_dict ?? [])]);
