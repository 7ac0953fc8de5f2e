import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import type { DictionaryDocument } from "../documents/DictionaryDocument";
import type { ObservableTranslateFull } from "../translate/ObservableTranslateFull";

const UNSEEN = /<(script|style)\b[\s\S]*?(?:<\/\1\s*>|$)|<!--[\s\S]*?(?:-->|$)/gi;
const LINE_END = /<(?:br|\/(?:p|div|li|tr|h[1-6]))\b[^>]*>/gi;
const TAG = /<\/?[a-z][^>]*>/gi;

/** What a reader sees of an HTML text, on one line. */
export const removeHtmlTag = (text: string): string =>
  text.replace(UNSEEN, "").replace(LINE_END, " ").replace(TAG, "").trim();

interface ExampleEntry {
  text: string;
  /** The word class of `def`. */
  desc?: string;
  /** The meaning that the sentence shows. */
  def?: string;
}

/** All sentences that the dictionaries and the translator give for a word, each once and without markup. */
export function listExamples(
  document: DictionaryDocument | null,
  translates: ObservableTranslateFull | null,
): ExampleEntry[] {
  const ofDocument = Object.values(document?.dict ?? {}).flatMap((entries = []) =>
    entries.flatMap(({ pos: desc, senses = [] }) =>
      senses.flatMap(({ defs = [] }) =>
        defs.flatMap(({ definition: def, example = [] }) => example.map((text) => ({ text, desc, def }))),
      ),
    ),
  );
  const { definitions = [], examples = [] } = translates?.source ?? {};
  const ofTranslator = definitions.flatMap(({ type: desc, data }) =>
    data.map(({ text: def, example: text = "" }) => ({ text, desc, def })),
  );
  const said = new Set([""]);
  return [...ofDocument, ...ofTranslator, ...examples.map(({ text }) => ({ text }))]
    .map((entry) => ({ ...entry, text: decodeHTMLEntities(removeHtmlTag(entry.text)) }))
    .filter(({ text }) => !said.has(text) && said.add(text));
}
