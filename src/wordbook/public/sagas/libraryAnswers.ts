/*
 * Describes what the answers of the public library must look like, as resolvers built from small
 * rules. The rules for ids, spoken notes, phrases and their translations are put together once and
 * reused in the answers for a page of word books, a page of phrases and one word book with its
 * content.
 */
import { type Resolved, resolverOf } from "@/core/validator/AbstractResolver";
import { alternatives, anyText, list, number, record, tableOf, text } from "@/core/validator/rules";

const note = anyText.nullable().optional();
/**
 * Text and number are both accepted, so code that compares these ids cannot count on one of them.
 */
const id = alternatives(text, number);
const spoken = {
  audio_f: note,
  audio_m: note,
  created_at: anyText.optional(),
  updated_at: anyText.optional(),
};

/** A word book of the public library, without its words. */
class PublicSetResolver extends resolverOf({
  id: text,
  name: text,
  desc: anyText,
  image: anyText.nullable(),
  created_by: anyText.nullable(),
  updated_by: anyText.nullable(),
  created_at: text,
  updated_at: text,
  code: text,
  source: text,
  tag: anyText.nullable(),
  order: alternatives(number, anyText).nullable(),
  phraseCount: number.nullable(),
}) {}

export type PublicSet = Resolved<PublicSetResolver>;

const phrases = list(
  record({ ...spoken, id, text, code: text, image: note, original_lang: text, def: note, created_by: note }),
);
const phrase_ts = tableOf(
  list(record({ ...spoken, id, script: text, phrase_code: text, pronun: note, lang: text })),
);

export class SearchWordCategoriesResponseResolver extends resolverOf({
  word_categories: list(record(PublicSetResolver)),
  nextOffset: number.nullable(),
}) {}
/**
 * The phrases stand under `phrase` here, but under `phrases` in the answer for a single word book.
 */
export class SearchPublicPhrasesResponseResolver extends resolverOf({
  phrase: phrases,
  phrase_ts,
  nextOffset: number.nullable(),
}) {}
/**
 * Spreading the rules puts the fields of the word book beside its phrases instead of under a key
 * of their own.
 */
export class GetPublicSetResponseResolver extends resolverOf({
  ...new PublicSetResolver().rules,
  phrases,
  phrase_ts,
}) {}
