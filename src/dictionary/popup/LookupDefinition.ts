import { compareText } from "@/core/text/compareText";
import type { ObservableTranslateFull } from "@/state/dictionary/ObservableTranslateFull";
import type { DictionaryDocument, DictionaryDocumentEntry } from "../documents/DictionaryDocument";

/** One meaning on the look-up card. */
export interface LookupDefinition {
  /** The part of speech. */
  type: string;
  definition: string;
  example: string;
  isAdded: boolean;
  /** It is in the learner's own language. */
  isNative?: boolean;
}

export const listSourceDefinitions = (translates: ObservableTranslateFull): LookupDefinition[] =>
  translates.source.definitions.flatMap(({ type, data }) =>
    data.map(({ text, example = "", isAdded }) => ({ type, definition: text, example, isAdded })),
  );

export const listNativeDefinitions = (translates: ObservableTranslateFull): LookupDefinition[] =>
  translates.translations.flatMap(({ type, data }) =>
    data
      // What the translator does not know it gives back as it was.
      .filter(({ text }) => text && !compareText(text, translates.originText))
      .map(({ text, isAdded }) => ({ type, definition: text, example: "", isAdded, isNative: true })),
  );

export const listEntryDefinitions = (entries: readonly DictionaryDocumentEntry[]): LookupDefinition[] =>
  entries.flatMap(({ pos = "", senses = [] }) =>
    senses.flatMap(({ defs = [] }) =>
      defs.map(({ definition = "", example = [] }) => ({
        type: pos,
        definition,
        example: example[0] ?? "",
        isAdded: false,
      })),
    ),
  );

export const listDocumentDefinitions = ({ dict = {} }: DictionaryDocument): LookupDefinition[] =>
  listEntryDefinitions([...(dict.us_dict ?? []), ...(dict.uk_dict ?? [])]);
