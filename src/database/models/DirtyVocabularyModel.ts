import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { type ChangeMarks, getRowPart, OWN_PART } from "@/validation/changeMarks";
import { listOf, run, userQuery } from "../queries/query";
import { FieldState } from "../rows/FieldState";
import {
  definitionTable,
  vocabularyCategoryTable,
  vocabularySpeakingTable,
  vocabularyTable,
  vocabularyWritingTable,
} from "../rows/tables";
import { categories, definitions, speakings, vocabulary, writings } from "../rows/trackedTables";

/** Tracked by the term's own id; definitions have ids of their own. */
const tracked = [vocabulary, writings, speakings];

/** What the server has not yet got of the learner's terms and their parts. */
export class DirtyVocabularyModel {
  async hasUnsent(database: DatabaseHandle): Promise<boolean> {
    return (await getDueTerms(database, 1)).length > 0;
  }

  /** The changed parts of at most `limit` terms. Those that an earlier upload has tried come last. */
  async getDirtyVocabularyListForSyncing(database: DatabaseHandle, limit: number) {
    const terms = await getDueTerms(database, limit);
    const ids = terms.map(({ vocabularyId }) => vocabularyId);
    const definitionOwners = await getDirtyDefinitions(database, ids);
    await database.transaction((transaction) => {
      for (const table of tracked) table.startUpload(transaction, ids);
      definitions.startUpload(transaction, [...definitionOwners.keys()]);
      categories.startUpload(transaction, ids);
    });
    const fields = await vocabulary.readDirty(database, ids);
    const writingFields = await writings.readDirty(database, ids);
    const speakingFields = await speakings.readDirty(database, ids);
    const definitionFields = await definitions.readDirty(database, [...definitionOwners.keys()]);
    const definitionsPerTerm = Map.groupBy(definitionOwners.keys(), (id) => definitionOwners.get(id));
    const categoryPerTerm = await getDirtyCategories(database, ids);
    const ownMarks = await vocabulary.readMarks(database, ids);
    const writingMarks = await writings.readMarks(database, ids);
    const speakingMarks = await speakings.readMarks(database, ids);
    const categoryMarks = await categories.readMarks(database, ids);
    const definitionMarks = await definitions.readMarks(database, [...definitionOwners.keys()]);
    return {
      getChangeMarks: (vocabularyId: string): ChangeMarks => ({
        [OWN_PART]: ownMarks.get(vocabularyId),
        writing: writingMarks.get(vocabularyId),
        speaking: speakingMarks.get(vocabularyId),
        category: categoryMarks.get(vocabularyId),
        ...Object.fromEntries(
          (definitionsPerTerm.get(vocabularyId) ?? []).map((id) => [
            getRowPart("definitions", id),
            definitionMarks.get(id),
          ]),
        ),
      }),
      vocabularyList: ids.map((vocabularyId) => {
        const writing = writingFields.get(vocabularyId);
        const speaking = speakingFields.get(vocabularyId);
        const category = categoryPerTerm.get(vocabularyId);
        const meanings = definitionsPerTerm.get(vocabularyId);
        return {
          ...vocabularyTable.toEntity(fields.get(vocabularyId) ?? {}),
          vocabularyId,
          ...(meanings && {
            definitions: meanings.map((definitionId) => ({
              ...definitionTable.toEntity(definitionFields.get(definitionId) ?? {}),
              definitionId,
            })),
          }),
          ...(writing && { writing: vocabularyWritingTable.toEntity(writing) }),
          ...(speaking && { speaking: vocabularySpeakingTable.toEntity(speaking) }),
          ...(category && { category: vocabularyCategoryTable.toEntity(category) }),
        };
      }),
      // A term that stayed in its set here may have been moved on another device.
      vocabularyIdSetIdPairs: terms
        .filter(({ vocabularyId }) => fields.get(vocabularyId)?.setId)
        .map(({ vocabularyId, setId }): [string, string] => [vocabularyId, setId]),
      markVocabularyListAsSynced: (
        transaction: DatabaseTransaction,
        acknowledged: readonly string[],
      ): void => {
        const known = new Set(acknowledged);
        const ownDefinitions = [...definitionOwners].filter(([, vocabularyId]) => known.has(vocabularyId));
        for (const table of tracked) table.finishUpload(transaction, acknowledged);
        definitions.finishUpload(
          transaction,
          ownDefinitions.map(([definitionId]) => definitionId),
        );
        categories.finishUpload(transaction, acknowledged);
      },
    };
  }
}

/** With CROSS JOIN, SQLite starts from the few changes instead of from all terms. */
async function getDueTerms(database: DatabaseHandle, limit: number) {
  const { rows } = await database.executeSql<{ vocabularyId: string; setId: string }>(
    `SELECT vocabularyId, setId FROM (
       ${tracked.map(({ dirtyTable }) => `SELECT vocabularyId, fieldState FROM ${dirtyTable}`).join(" UNION ALL ")}
       UNION ALL SELECT vocabularyId, dirty.fieldState
         FROM ${definitions.dirtyTable} AS dirty CROSS JOIN wend_definition USING (definitionId)
       UNION ALL SELECT vocabularyId, fieldState FROM wend_vocabulary_category
         WHERE fieldState IN ('${FieldState.TO_BE_SYNCED}', '${FieldState.SYNCING}')
     ) CROSS JOIN wend_vocabulary USING (vocabularyId)
     GROUP BY vocabularyId ORDER BY max(fieldState) DESC, vocabularyLocalId LIMIT ?`,
    [limit],
  );
  return rows;
}

/** The term of each changed definition, in the order in which they were added: other devices show them as they come. */
async function getDirtyDefinitions(
  database: DatabaseHandle,
  vocabularyIds: readonly string[],
): Promise<Map<string, string>> {
  const query = userQuery
    .selectFrom("wend_definition as definition")
    .innerJoin("wend_dirty_definition_field as dirty", "dirty.definitionId", "definition.definitionId")
    .where("definition.vocabularyId", "in", listOf(vocabularyIds))
    .select(["definition.definitionId", "definition.vocabularyId"])
    .distinct()
    .orderBy("definition.definitionLocalId");
  const rows = await run(database, query);
  return new Map(rows.map(({ definitionId, vocabularyId }) => [definitionId, vocabularyId]));
}

async function getDirtyCategories(database: DatabaseHandle, vocabularyIds: readonly string[]) {
  const query = userQuery
    .selectFrom("wend_vocabulary_category")
    .selectAll()
    .where("vocabularyId", "in", listOf(vocabularyIds))
    .where("fieldState", "!=", FieldState.SYNCED);
  return new Map((await run(database, query)).map((row) => [row.vocabularyId, row]));
}
