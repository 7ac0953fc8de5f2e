import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, boolean, list, orderedList, record } from "@/core/validator/rules";

const some = anyText.optional();
const texts = list(anyText).optional();

/** What the translator answers; a text that it does not know gives an empty record. */
export class FullTranslationResolver extends resolverOf({
  text: some,
  isCorrect: boolean.optional(),
  sourceText: some,
  word_pl: some,
  word_third: some,
  word_past: some,
  word_done: some,
  word_ing: some,
  source: record({
    _id: some,
    pronunciation: texts,
    pronunciationSound: some,
    synonyms: texts,
    originalResult: some,
    definitions: list(
      record({
        type: anyText,
        headWord: some,
        definitions: list(record({ definition: some, example: some })).optional(),
      }),
    ).optional(),
    examples: list(record({ text: some })).optional(),
  }).optional(),
  translations: list(
    record({
      type: anyText,
      headWord: some,
      definition: some,
      translations: list(orderedList(anyText, list(anyText))).optional(),
    }),
  ).optional(),
  /** The definitions of all dictionaries, when they were asked for. */
  definitionsAllGg: list(record({ definition: some, example: some, POS: some })).optional(),
}) {}
