/*
 * Describes the shape of a parsed wiki page, from the page through its languages and headings down
 * to the senses. The literal kind of a node decides which alternative it can match, and a kind
 * that is not listed at its place fails the whole. Below a sense or a pronunciation only the kind
 * of each child is checked. The classes stand from the inside out, because each schema is built
 * when the module loads and needs the resolvers it names to exist by then.
 */
import { z } from "zod";
import { type Resolved, resolverOf } from "@/core/validator/AbstractResolver";
import { alternatives, anyText, list, oneOf, record, text } from "@/core/validator/rules";

// A parsed page of the dictionary wiki: a tree, whose nodes below a language section say of what kind they are.

/** What stands deeper in the tree is read node by node. */
const nodes = list(z.looseObject({ kind: text }));
/**
 * The const type parameter keeps the literal, so the resolved type says "example" and not just
 * string.
 */
const kind = <const Kind extends string>(name: Kind) => oneOf([name]);
const lines = anyText;

export class WiktionaryCategoryResolver extends resolverOf({ name: text }) {}
export class WiktionaryExampleResolver extends resolverOf(z.looseObject({ kind: kind("example") })) {}
export class WiktionaryQuotationResolver extends resolverOf(z.looseObject({ kind: kind("quotation") })) {}
/**
 * The children may be missing here, so code that walks the tree must not demand a list from this
 * kind.
 */
export class WiktionaryGlyphOriginResolver extends resolverOf({
  kind: kind("glyphOrigin"),
  glyphOrigin: lines,
  children: nodes.optional(),
}) {}
export class WiktionaryPronunciationResolver extends resolverOf({
  kind: kind("pronunciation"),
  pronunciation: lines,
  children: nodes,
}) {}
export class WiktionaryDefinitionResolver extends resolverOf({
  kind: kind("definition"),
  meaning: text,
  source: text,
  children: nodes,
}) {}
export class WiktionaryDefinitionsResolver extends resolverOf({
  kind: kind("definitions"),
  headword: lines.optional(),
  children: nodes,
}) {}
export class WiktionaryWordClassResolver extends resolverOf({
  kind: kind("wordClass"),
  wordClass: text,
  headword: lines.optional(),
  children: list(record(WiktionaryDefinitionResolver)),
  categories: list(text),
}) {}
/**
 * Neither a glyph origin nor a further etymology may stand inside an etymology.
 */
export class WiktionaryEtymologyResolver extends resolverOf({
  kind: kind("etymology"),
  sectionName: text,
  etymology: lines.optional(),
  children: list(
    alternatives(
      record(WiktionaryWordClassResolver),
      record(WiktionaryPronunciationResolver),
      record(WiktionaryDefinitionsResolver),
    ),
  ),
}) {}
export class WiktionaryLanguageResolver extends resolverOf({
  languageName: text,
  children: list(
    alternatives(
      record(WiktionaryWordClassResolver),
      record(WiktionaryEtymologyResolver),
      record(WiktionaryPronunciationResolver),
      record(WiktionaryGlyphOriginResolver),
      record(WiktionaryDefinitionsResolver),
    ),
  ),
  categories: list(text),
  form: lines.optional(),
}) {}
export class WiktionaryPageResolver extends resolverOf({
  title: text,
  languages: list(record(WiktionaryLanguageResolver)),
}) {}

export type WiktionaryLanguage = Resolved<WiktionaryLanguageResolver>;
