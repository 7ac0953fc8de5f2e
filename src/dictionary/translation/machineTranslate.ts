/*
 * Sends a text and its two languages to the translator and brings the answer into a checked shape.
 * Every field at the top of the answer is optional, so callers must expect gaps. A failed request
 * rejects, and as `Translator.translateOnline` stores only what came back, the same text is asked
 * for again next time.
 */
import { env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { type Resolved, resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, boolean, list, orderedList, record } from "@/core/validator/rules";

/**
 * Shared by the fields below: one text or a list of texts, either of which may be missing.
 */
const some = anyText.optional();
const texts = list(anyText).optional();

/** What the translator answers; a text that it does not know gives an empty record. */
class FullTranslationResolver extends resolverOf({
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
      pronunciation: some,
      definition: some,
      example: some,
      exampleTranslation: some,
      signs: texts,
      translations: list(orderedList(anyText, list(anyText))).optional(),
    }),
  ).optional(),
  phrases: texts,
}) {}

const resolver = new FullTranslationResolver();

/** Asks the machine translator, which also tells what it knows of a single word. */
export async function machineTranslate(
  sourceText: string,
  translatedToLanguageCode: string,
  sourceLanguageCode: string,
): Promise<Resolved<FullTranslationResolver>> {
  // The parameters name the target language before the source language. Both are plain strings, so
  // a call that swaps them would still compile.
  const body = { sourceText, sourceLanguageCode, translatedToLanguageCode };
  const { data } = await httpClient.request(
    createRequest("post", env.API_URL, "/translate-full", { body, hasTimeLimit: true }),
  );
  // Each entry of a group's `translations` holds the word first and its list second, and
  // `mergeTranslations` compares entries by that first place.
  return resolver.resolve(data, true);
}
