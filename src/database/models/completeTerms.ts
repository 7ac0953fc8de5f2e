/*
 * Joins term rows with what four further tables hold for them. Each related table is read once for
 * the whole batch, grouped or indexed by vocabularyId and joined in memory, so the number of
 * queries does not grow with the number of terms. If fewer terms or definitions come out than rows
 * went in, mendTerms works on the stored records and the function starts over with freshly read
 * rows. It stops when nothing is lost or when mendTerms reports that it mended nothing.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DatabaseHandle } from "@/platform/database/types";
import type { VocabularyResolver } from "@/validation/entities";
import { listOf, run, userQuery } from "../queries/query";
import type { RowOf } from "../rows/EntityTable";
import {
  definitionTable,
  vocabularyCategoryTable,
  vocabularySpeakingTable,
  vocabularyTable,
  vocabularyWritingTable,
} from "../rows/tables";
import { defaultCategoryImage } from "./defaultCategoryImage";
import { mendTerms } from "./mendRecords";

export type Vocabulary = Resolved<VocabularyResolver>;

/** Reads what belongs to the terms of these rows. The terms keep the order of the rows. */
export async function completeTerms(
  database: DatabaseHandle,
  rows: readonly RowOf<typeof vocabularyTable>[],
): Promise<Vocabulary[]> {
  // Keeps an empty id list out of the queries below, and ends the second pass when none of the
  // terms are left.
  if (rows.length === 0) return [];
  const termIds = rows.map(({ vocabularyId }) => vocabularyId);
  const ids = listOf(termIds);
  // Grouping keeps the order of the query, so the definitions of a term stay sorted by
  // definitionLocalId.
  const definitionsOf = Map.groupBy(
    await run(
      database,
      userQuery
        .selectFrom("wend_definition")
        .selectAll()
        .where("vocabularyId", "in", ids)
        .orderBy("definitionLocalId"),
    ),
    ({ vocabularyId }) => vocabularyId,
  );
  const categoryOf = byTerm(
    await run(
      database,
      userQuery.selectFrom("wend_vocabulary_category").selectAll().where("vocabularyId", "in", ids),
    ),
  );
  const writingOf = byTerm(
    await run(
      database,
      userQuery.selectFrom("wend_vocabulary_writing").selectAll().where("vocabularyId", "in", ids),
    ),
  );
  const speakingOf = byTerm(
    await run(
      database,
      userQuery.selectFrom("wend_vocabulary_speaking").selectAll().where("vocabularyId", "in", ids),
    ),
  );
  const terms = vocabularyTable.convertRows(rows, (row): Vocabulary => {
    const category = categoryOf.get(row.vocabularyId);
    const writing = writingOf.get(row.vocabularyId);
    const speaking = speakingOf.get(row.vocabularyId);
    // A term without definitions gets an empty list, while a missing category, writing or speaking
    // row leaves its key out altogether. An empty categoryImage gives way to the default picture.
    return {
      ...vocabularyTable.toEntity(row),
      definitions: definitionTable.convertRows(definitionsOf.get(row.vocabularyId) ?? [], (definition) => ({
        ...definitionTable.toEntity(definition),
        extraData: [],
      })),
      extraData: [],
      ...(category && {
        category: {
          ...vocabularyCategoryTable.toEntity(category),
          categoryImage: category.categoryImage || defaultCategoryImage,
        },
      }),
      ...(writing && { writing: vocabularyWritingTable.toEntity(writing) }),
      ...(speaking && { speaking: vocabularySpeakingTable.toEntity(speaking) }),
    };
  });
  // Three definition rows of which two were converted make the whole batch incomplete, just as a
  // lost term does.
  const isWhole =
    terms.length === rows.length &&
    terms.every(
      ({ vocabularyId, definitions }) =>
        definitions.length === (definitionsOf.get(vocabularyId)?.length ?? 0),
    );
  // If nothing was mended, another pass would lose the same rows again without end, so the
  // incomplete terms are returned.
  if (isWhole || !(await mendTerms(database, termIds))) return terms;
  const mended = byTerm(
    await run(database, userQuery.selectFrom("wend_vocabulary").selectAll().where("vocabularyId", "in", ids)),
  );
  // The second read has no fixed order, so the rows are lined up by termIds again. An id that has
  // no row any more drops out.
  return completeTerms(
    database,
    termIds.flatMap((id) => mended.get(id) ?? []),
  );
}

/**
 * Holds one row for each term; of two rows with the same vocabularyId the later one wins.
 */
const byTerm = <Row extends { vocabularyId: string }>(rows: readonly Row[]) =>
  new Map(rows.map((row) => [row.vocabularyId, row]));
