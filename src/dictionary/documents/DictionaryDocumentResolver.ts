/*
 * Builds the rules for dictionary documents and word families from small shared ones, nesting
 * entries, collocations and thesaurus words into the document. At the top level of a document only
 * `_id` is required.
 */
import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, list, number, record, tableOf } from "@/core/validator/rules";

const some = anyText.optional();
/**
 * Unlike `some`, this also accepts null, so a word form may be null or left out.
 */
const form = anyText.nullable().optional();
const thesaurusWords = list(record({ word: anyText, popularity: number.optional() }));

/**
 * A class of its own, so a family can be resolved alone as well as inside a document's `families`.
 */
export class WordFamilyResolver extends resolverOf({
  _id: anyText,
  members: list(anyText),
  groups: tableOf(list(record({ word: anyText }))),
}) {}

const entry = record({
  pos: some,
  headWord: some,
  senses: list(
    record({ defs: list(record({ definition: some, example: list(anyText).optional() })).optional() }),
  ).optional(),
});

const collocation = record({
  pos: anyText,
  defs: list(record({ col: anyText, example: list(record({ ex: anyText, excontent: anyText })) })),
});

/** What the dictionary says of a word, online or from its download. */
export class DictionaryDocumentResolver extends resolverOf({
  _id: anyText,
  word_pl: form,
  word_third: form,
  word_past: form,
  word_done: form,
  word_ing: form,
  dict: tableOf(list(entry)).optional(),
  wfamily: some,
  families: record(WordFamilyResolver).nullable().optional(),
  image: some,
  level: number.optional(),
  collocations: list(collocation).optional(),
  thesaurus: list(
    record({ nameTab: some, pos: anyText, synonyms: thesaurusWords, antonyms: thesaurusWords }),
  ).optional(),
}) {}
