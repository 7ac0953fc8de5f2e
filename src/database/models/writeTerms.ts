/*
 * Stores and deletes terms together with what hangs on them: definitions, word book, skills, the
 * two search indexes, the bare term for finding duplicates, and the overview. writeTerms brings
 * the texts into one spelling, takes the old entries out of the indexes, writes the rows, and then
 * builds the derived data anew. The caller supplies the function for a term's own row, while the
 * parts are written here. Everything goes through the caller's transaction, and the order of the
 * steps matters both when writing and when deleting.
 */
import { toOneSpelling } from "@/core/text/toOneSpelling";
import { assertExists } from "@/core/utils/assertExists";
import type { DatabaseTransaction } from "@/platform/database/types";
import { VocabularyExtraFieldParser } from "../extra-fields/VocabularyExtraFieldParser";
import { TableName } from "../facade/TableName";
import { listOf, queue, userQuery } from "../queries/query";
import { meaningIndex, textIndex } from "../rows/searchIndexes";
import { categories, definitions, speakings, vocabulary, writings } from "../rows/trackedTables";
import type { WriteSource } from "../rows/WriteSource";
import { removeFromOverview, writeOverview } from "../rows/writeOverview";
import { upsertRow } from "../rows/writeRow";
import type { Vocabulary } from "./completeTerms";
import { defaultCategoryImage } from "./defaultCategoryImage";

/**
 * A field may be missing or undefined. Code below reads both as "not changed".
 */
type PartsOf<T> = { [K in keyof T]?: T[K] | undefined };

/** A term with only what changes; of its definitions and skills too. */
export type VocabularyChange = PartsOf<
  Omit<Vocabulary, "vocabularyId" | "definitions" | "category" | "writing" | "speaking">
> & {
  /**
   * The keys stay required although the rest is optional: without them a change could not be
   * matched to its row.
   */
  vocabularyId: string;
  definitions?: readonly (PartsOf<Vocabulary["definitions"][number]> & { definitionId: string })[];
  category?: (PartsOf<NonNullable<Vocabulary["category"]>> & { categoryName: string }) | null;
  writing?: PartsOf<NonNullable<Vocabulary["writing"]>> | null;
  speaking?: PartsOf<NonNullable<Vocabulary["speaking"]>> | null;
};

/** The source of a meaning that names none. The server takes no meaning without a source. */
const OWN_ENTRY = "user";

const parser = new VocabularyExtraFieldParser();

/** Writes the terms' own rows with the given function, their parts, and all that is derived from them. */
export function writeTerms(
  transaction: DatabaseTransaction,
  given: readonly (readonly [term: VocabularyChange, setId?: string])[],
  source: WriteSource,
  writeOwnRow: (values: object) => void,
): void {
  const pairs = given.map(([term, setId]) => [spell(term), setId] as const);
  const terms = pairs.map(([term]) => term);
  // Checked before the first write, so a term without an id stops the call while nothing has been
  // changed.
  const ids = terms.map(({ vocabularyId }) => assertExists(vocabularyId, "updateVocabulary error"));
  // Only a term that brings a text needs a new index entry and bare term. One that changes its
  // level alone is left out here.
  const renamed = terms.filter(({ vocabularyText }) => vocabularyText !== undefined);
  const renamedIds = renamed.map(({ vocabularyId }) => vocabularyId);
  const meaningIds = terms.flatMap((term) => term.definitions?.map(({ definitionId }) => definitionId) ?? []);

  // Old entries go out while the rows still hold the old texts, and new ones are added after the
  // rows are written. Otherwise a term renamed from "red apple" to "green apple" could still be
  // found by "red".
  textIndex.remove(transaction, "vocabularyId", renamedIds);
  meaningIndex.remove(transaction, "definitionId", meaningIds);
  for (const [term, setId] of pairs) {
    // Without a setId the key is left out altogether, so the term's set is not overwritten.
    writeOwnRow(setId ? { ...term, setId } : term);
    writeParts(transaction, term, source);
  }
  for (const { vocabularyId, vocabularyText } of renamed) {
    // The parser separates the extra fields from the word: "run\n[plural: runs]" leaves "run".
    const { vocabularyTerm } = parser.parse(vocabularyText!);
    writeBareTerm(transaction, { vocabularyId, vocabularyTerm }, source);
  }
  textIndex.add(transaction, "vocabularyId", renamedIds);
  meaningIndex.add(transaction, "definitionId", meaningIds);
  // Takes the ids of all terms, not just the renamed ones, since other changes have to reach the
  // overview too.
  writeOverview(transaction, ids);
}

/** In one spelling, whoever wrote it: otherwise words that look the same would be two, and a search would miss one. */
function spell(term: VocabularyChange): VocabularyChange {
  const { vocabularyText, definitions } = term;
  return {
    ...term,
    ...(vocabularyText !== undefined && { vocabularyText: toOneSpelling(vocabularyText) }),
    ...(definitions && {
      definitions: definitions.map((definition) => {
        const { meaning } = definition;
        // An undefined meaning means no change and has no text to convert, so the definition
        // passes as it is.
        return meaning === undefined ? definition : { ...definition, meaning: toOneSpelling(meaning) };
      }),
    }),
  };
}

/**
 * Clears index entries, dirty marks and the overview before the rows they belong to, and ends with
 * the term itself, so that no row is left pointing at a missing term.
 */
export function deleteTerms(transaction: DatabaseTransaction, vocabularyIds: readonly string[]): void {
  const ids = listOf(vocabularyIds);
  textIndex.remove(transaction, "vocabularyId", vocabularyIds);
  meaningIndex.remove(transaction, "vocabularyId", vocabularyIds);
  for (const table of [vocabulary, writings, speakings]) table.forget(transaction, vocabularyIds);
  // A subquery, worked out when the deletion runs. The marks of definitions are kept by
  // definitionId, so they have to go while the definitions can still be looked up by term.
  const own = userQuery.selectFrom("wend_definition").select("definitionId").where("vocabularyId", "in", ids);
  queue(transaction, userQuery.deleteFrom("wend_dirty_definition_field").where("definitionId", "in", own));
  removeFromOverview(transaction, vocabularyIds);
  for (const table of PART_TABLES)
    queue(transaction, userQuery.deleteFrom(table).where("vocabularyId", "in", ids));
  queue(transaction, userQuery.deleteFrom("wend_vocabulary").where("vocabularyId", "in", ids));
}

/**
 * Tables with a vocabularyId whose rows go with the term. A new table of parts has to be added
 * here, or its rows would outlive the term.
 */
const PART_TABLES = [
  TableName.DEFINITION,
  TableName.VOCABULARY_CATEGORY,
  TableName.VOCABULARY_WRITING,
  TableName.VOCABULARY_SPEAKING,
  TableName.VOCABULARY_LOCAL_DATA,
  TableName.SET_VIDEO,
] as const;

/**
 * Writes the parts that are given. A missing or null part is skipped, so null does not delete what
 * is stored.
 */
function writeParts(transaction: DatabaseTransaction, term: VocabularyChange, source: WriteSource): void {
  const { vocabularyId } = term;
  // For a download this is false, and spreading false adds nothing, so the server's times stay.
  // For the learner's edit it comes after the skill's own fields and overrides their times.
  const now = source === "local" && { createdAt: new Date(), updatedAt: new Date() };
  for (const definition of term.definitions ?? []) {
    // A definition with an undefined source gets none here, so changing the meaning alone does not
    // overwrite the stored source.
    const origin = definition.source === "" && { source: OWN_ENTRY };
    definitions.upsert(transaction, { ...definition, ...origin, vocabularyId }, source);
  }
  if (term.writing) writings.upsert(transaction, { ...term.writing, ...now, vocabularyId }, source);
  if (term.speaking) speakings.upsert(transaction, { ...term.speaking, ...now, vocabularyId }, source);
  if (term.category?.categoryName) {
    const { categoryImage } = term.category;
    // The default picture is stored as null, as is a missing one, so the address of the default
    // does not settle in the rows.
    const image = categoryImage === defaultCategoryImage ? null : categoryImage || null;
    categories.upsert(transaction, { ...term.category, categoryImage: image, vocabularyId }, source);
  }
}

/** By the term without its extra fields, duplicates are found. It follows the text: a download keeps a changed one. */
function writeBareTerm(
  transaction: DatabaseTransaction,
  row: { vocabularyId: string; vocabularyTerm: string },
  source: WriteSource,
): void {
  // In SQLite "excluded" is the row that was to be inserted. When "fig" is unsent and the server
  // sends "date", the condition fails and the bare term stays "fig", in step with the kept text. A
  // local write has no condition and replaces it.
  upsertRow(transaction, TableName.VOCABULARY_LOCAL_DATA, {
    keys: ["vocabularyId"],
    row,
    changes: ["vocabularyTerm"],
    condition: source === "remote" ? `NOT ${vocabulary.isDirty("vocabularyText", "excluded")}` : undefined,
  });
}
