/*
 * Builds the titled sections of meanings for a word, with the translator's native meanings only on
 * demand. One set of normalized texts runs through all sections in order, so the first to give a
 * meaning keeps it, and sections left empty are removed.
 */
import { normalizeText } from "@/core/text/normalizeText";
import type { ObservableTranslateFull } from "@/state/dictionary/ObservableTranslateFull";
import { dictionaryStrings } from "../dictionaryStrings";
import type { DictionaryDocument } from "../documents/DictionaryDocument";
import {
  type LookupDefinition,
  listEntryDefinitions,
  listNativeDefinitions,
  listSourceDefinitions,
} from "../popup/LookupDefinition";

export interface DefinitionSection {
  key: string;
  title: string;
  data: LookupDefinition[];
}

const SOURCES = {
  us_dict: () => dictionaryStrings.americanEnglish,
  uk_dict: () => dictionaryStrings.britishEnglish,
  bs: () => dictionaryStrings.businessEnglish,
} as const;

/** The meanings of a word by dictionary, those of the translator last. What an earlier one says is not repeated. */
export function listDefinitionSections(
  document: DictionaryDocument | null,
  translates: ObservableTranslateFull | null,
  showsNative: boolean,
): DefinitionSection[] {
  const said = new Set<string>();
  // Records what it lets through, so the order of the calls decides which section keeps a meaning.
  // Native meanings that are not shown never reach it and cannot hide a later one.
  const isNew = ({ definition }: LookupDefinition) => {
    const text = normalizeText(definition);
    return text !== "" && !said.has(text) && said.add(text);
  };
  // `Object.hasOwn` keeps inherited names out: a key such as "toString" would otherwise find a
  // function of the prototype. Such a key, like any unlisted one, gets an empty title.
  const sections = [
    {
      key: "native",
      title: dictionaryStrings.nativeMeanings,
      data: translates && showsNative ? listNativeDefinitions(translates) : [],
    },
    ...Object.entries(document?.dict ?? {}).map(([key, entries = []]) => ({
      key,
      title: Object.hasOwn(SOURCES, key) ? SOURCES[key as keyof typeof SOURCES]() : "",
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
