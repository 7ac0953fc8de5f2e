import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { removeHtmlTag } from "@/core/text/removeHtmlTag";
import type { ObservableTranslateFull } from "@/state/dictionary/ObservableTranslateFull";
import type { DictionaryDocument } from "../documents/DictionaryDocument";

/** All sentences that the dictionaries and the translator give for a word, each once and without markup. */
export function listExamples(
  document: DictionaryDocument | null,
  translates: ObservableTranslateFull | null,
): string[] {
  const ofDocument = Object.values(document?.dict ?? {}).flatMap((entries = []) =>
    entries.flatMap(({ senses = [] }) =>
      senses.flatMap(({ defs = [] }) => defs.flatMap(({ example = [] }) => example)),
    ),
  );
  const ofTranslator = translates?.source.examples.map(({ text }) => text) ?? [];
  const examples = [...ofTranslator, ...ofDocument].map((text) => decodeHTMLEntities(removeHtmlTag(text)));
  return [...new Set(examples)].filter((text) => text !== "");
}
