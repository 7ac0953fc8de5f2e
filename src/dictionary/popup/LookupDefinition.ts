import { compareText } from "@/core/text/compareText";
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
}

export const listSourceDefinitions = (translates: ObservableTranslateFull): LookupDefinition[] =>
  translates.source.definitions.flatMap(({ type, headWord, data }) =>
    data.map(({ text, example = "" }) => ({ type, headWord, definition: text, example })),
  );

export const listNativeDefinitions = (translates: ObservableTranslateFull): LookupDefinition[] =>
  translates.translations.flatMap(({ type, headWord, data }) =>
    data
      // What the translator does not know it gives back as it was.
      .filter(({ text }) => text && !compareText(text, translates.originText))
      .map(({ text, definition: note }) => ({
        type,
        headWord,
        definition: text,
        example: "",
        isNative: true,
        note,
      })),
  );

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
