/*
 * Gathers the meanings of a word from the translator and the dictionaries into titled sections for
 * a list. The sections are built in their final order first and then filtered through one shared
 * set of keys, so a meaning stays where it comes up first. Sections that lose everything this way
 * are dropped.
 */
import { normalizeText } from "@/core/text/normalizeText";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { dictionaryStrings } from "../dictionaryStrings";
import type { DictionaryDocument } from "../documents/DictionaryDocument";
import {
  type LookupDefinition,
  listEntryDefinitions,
  listNativeDefinitions,
  listSourceDefinitions,
} from "../popup/LookupDefinition";
import type { ObservableTranslateFull } from "../translate/ObservableTranslateFull";

export interface DefinitionSection {
  key: string;
  title: string;
  data: LookupDefinition[];
}

/**
 * Titles are functions, so the string is read when the sections are built and not when the module
 * loads. A dictionary that is not listed here gets an empty title.
 */
const nameDic = new Map([
  ["us_dict", () => dictionaryStrings.americanEnglish],
  ["uk_dict", () => dictionaryStrings.ukEnglish],
  ["bs", () => dictionaryStrings.businessEnglish],
]);

/** Meanings that read alike, or are saved alike, have the same key. */
export const toMeaningKey = (definition: string): string => normalizeText(toFieldText(definition));

/**
 * The meanings of a word: its translations, then by dictionary, those of the translator last. What
 * an earlier section says is not repeated.
 */
export function convertDataDict(
  document: DictionaryDocument | null,
  translates: ObservableTranslateFull | null,
): DefinitionSection[] {
  const said = new Set<string>();
  // Testing also records: `add` returns the set, which counts as true. It must therefore run once
  // per meaning, in section order. Repeats within one section go as well.
  const isNew = ({ definition }: LookupDefinition) => {
    const text = toMeaningKey(definition);
    return text !== "" && !said.has(text) && said.add(text);
  };
  const sections = [
    {
      key: "native",
      title: dictionaryStrings.translations,
      data: translates ? listNativeDefinitions(translates) : [],
    },
    ...Object.entries(document?.dict ?? {}).map(([key, entries = []]) => ({
      key,
      title: nameDic.get(key)?.() ?? "",
      data: listEntryDefinitions(entries),
    })),
    {
      key: "translator",
      title: dictionaryStrings.translatorDefinitions,
      data: translates ? listSourceDefinitions(translates) : [],
    },
  ];
  return sections
    .map((section) => ({ ...section, data: section.data.filter(isNew) }))
    .filter(({ data }) => data.length > 0);
}
