/*
 * Gathers the changed parts of terms, which lie in several tables, into one upload and settles it
 * afterwards. Due terms are picked first, then their changed definitions, then one batch puts all
 * of this under way and reads values and marks. The pieces are joined per term, and the result
 * closes over them, so marks, set ids and the final acknowledgement all speak of the same reading.
 * Terms, writings, speakings and definitions are tracked field by field; a category has its state
 * in its own row and is sent whole.
 */
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { ALL_FIELDS, type ChangeMarks, getRowPart, OWN_PART } from "@/validation/changeMarks";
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
import { mendTerms } from "./mendRecords";
import type { VocabularyChange } from "./writeTerms";

/** Tracked by the term's own id; definitions have ids of their own. */
const tracked = [vocabulary, writings, speakings];

interface DirtyTerms {
  /**
   * Can hold fewer terms than were picked, when some could not be converted even after mending.
   */
  vocabularyList: readonly VocabularyChange[];
  /**
   * For a term that is not in this upload, the parts come back without marks.
   */
  getChangeMarks(vocabularyId: string): ChangeMarks;
  /**
   * Holds just the terms whose set is among the changes, such as "run" after a move; the list
   * itself does not name sets.
   */
  vocabularyIdSetIdPairs: [vocabularyId: string, setId: string][];
  markVocabularyListAsSynced(transaction: DatabaseTransaction, acknowledged: readonly string[]): void;
}

/** What the server has not yet got of the learner's terms and their parts. */
export class DirtyVocabularyModel {
  async hasUnsent(database: DatabaseHandle): Promise<boolean> {
    return (await getDueIds(database, 1)).length > 0;
  }

  /** Whether there are terms of which the server has not confirmed anything. */
  async hasNew(database: DatabaseHandle): Promise<boolean> {
    // A mark for all fields stands for the term as a whole. The state is not asked for, so a new
    // term whose upload is under way still counts.
    const query = userQuery
      .selectFrom("wend_dirty_vocabulary_field")
      .select("vocabularyId")
      .where("fieldName", "=", ALL_FIELDS)
      .limit(1);
    return (await run(database, query)).length > 0;
  }

  /** The changed parts of at most `limit` terms. Those that an earlier upload has tried come last. */
  async getDirtyVocabularyListForSyncing(database: DatabaseHandle, limit: number): Promise<DirtyTerms> {
    const ids = await getDueIds(database, limit);
    // Looked up ahead of the batch, because definitions are put under way and read by their own
    // ids. One that first changes after this is not among them and waits for the next upload.
    const definitionOwners = await getDirtyDefinitions(database, ids);
    // The same list serves to start, read and finish, so no definition is confirmed that was not
    // part of this upload. It keeps the order in which the definitions were added.
    const definitionIds = [...definitionOwners.keys()];
    // Asked for in one go, so that no change comes between: it waits for the next upload.
    const [, own, writing, speaking, meanings, category, categoryMarks] = await Promise.all([
      database.transaction((transaction) => {
        for (const table of tracked) table.startUpload(transaction, ids);
        definitions.startUpload(transaction, definitionIds);
        categories.startUpload(transaction, ids);
      }),
      vocabulary.readDirty(database, ids),
      writings.readDirty(database, ids),
      speakings.readDirty(database, ids),
      definitions.readDirty(database, definitionIds),
      getDirtyCategories(database, ids),
      categories.readMarks(database, ids),
    ]);
    // Grouping keeps that order within each term. The callback cannot miss, as the ids are the
    // keys of the same map.
    const definitionsPerTerm = Map.groupBy(definitionIds, (id) => definitionOwners.get(id));
    const vocabularyList = vocabularyTable.convertRows(ids, (vocabularyId) => {
      const parts = {
        writing: writing.get(vocabularyId),
        speaking: speaking.get(vocabularyId),
        category: category.get(vocabularyId),
        definitions: definitionsPerTerm.get(vocabularyId),
      };
      // Parts without changes are left out altogether instead of being sent empty: spreading
      // undefined adds nothing. A term with one changed meaning becomes only its id and a list
      // with that definition.
      return {
        ...vocabularyTable.toEntity(own.get(vocabularyId)?.values ?? {}),
        vocabularyId,
        ...(parts.definitions && {
          definitions: parts.definitions.map((definitionId) => ({
            ...definitionTable.toEntity(meanings.get(definitionId)?.values ?? {}),
            definitionId,
          })),
        }),
        ...(parts.writing && { writing: vocabularyWritingTable.toEntity(parts.writing.values) }),
        ...(parts.speaking && { speaking: vocabularySpeakingTable.toEntity(parts.speaking.values) }),
        ...(parts.category && { category: vocabularyCategoryTable.toEntity(parts.category) }),
      };
    });
    // Some terms could not be converted. After a successful mending everything is picked and read
    // again; if there was nothing to mend, the rest is sent without them, and the recursion ends.
    if (vocabularyList.length < ids.length && (await mendTerms(database, ids)))
      return this.getDirtyVocabularyListForSyncing(database, limit);
    return {
      vocabularyList,
      // Each definition has a part of its own, named by its id, so that marks of two definitions
      // of one term do not overwrite each other.
      getChangeMarks: (vocabularyId) => ({
        [OWN_PART]: own.get(vocabularyId)?.marks,
        writing: writing.get(vocabularyId)?.marks,
        speaking: speaking.get(vocabularyId)?.marks,
        category: categoryMarks.get(vocabularyId),
        ...Object.fromEntries(
          (definitionsPerTerm.get(vocabularyId) ?? []).map((id) => [
            getRowPart("definitions", id),
            meanings.get(id)?.marks,
          ]),
        ),
      }),
      // A term that stayed in its set here may have been moved on another device.
      vocabularyIdSetIdPairs: [...own].flatMap(([vocabularyId, { values }]): [string, string][] =>
        values.setId ? [[vocabularyId, values.setId]] : [],
      ),
      markVocabularyListAsSynced(transaction, acknowledged) {
        const known = new Set(acknowledged);
        // The server answers with ids of terms, while definitions are settled by their own. With
        // d1 belonging to "apple" and d2 to "run", an acknowledged "apple" gives only d1.
        const ownDefinitions = definitionIds.filter((id) => known.has(definitionOwners.get(id) ?? ""));
        // Changes written since `startUpload` stay due, even if they concern the same field of an
        // acknowledged term.
        for (const table of tracked) table.finishUpload(transaction, acknowledged);
        definitions.finishUpload(transaction, ownDefinitions);
        categories.finishUpload(transaction, acknowledged);
      },
    };
  }
}

/** With CROSS JOIN, SQLite starts from the few changes instead of from all terms. */
async function getDueIds(database: DatabaseHandle, limit: number): Promise<string[]> {
  // Each changed field gives a row, which grouping reduces to one per term. A term with one tried
  // and one untried change counts as untried, as `max` takes the greater state. The last join
  // supplies the local id for the order and drops changes whose term has no row any more.
  const { rows } = await database.executeSql<{ vocabularyId: string }>(
    `SELECT vocabularyId FROM (
       ${tracked.map(({ dirtyTable }) => `SELECT vocabularyId, fieldState FROM ${dirtyTable}`).join(" UNION ALL ")}
       UNION ALL SELECT vocabularyId, dirty.fieldState
         FROM ${definitions.dirtyTable} AS dirty CROSS JOIN wend_definition USING (definitionId)
       UNION ALL SELECT vocabularyId, fieldState FROM wend_vocabulary_category
         WHERE fieldState IN ('${FieldState.TO_BE_SYNCED}', '${FieldState.SYNCING}')
     ) CROSS JOIN wend_vocabulary USING (vocabularyId)
     GROUP BY vocabularyId ORDER BY max(fieldState) DESC, vocabularyLocalId LIMIT ?`,
    [limit],
  );
  return rows.map(({ vocabularyId }) => vocabularyId);
}

/** The term of each changed definition, in the order in which they were added: other devices show them as they come. */
async function getDirtyDefinitions(
  database: DatabaseHandle,
  vocabularyIds: readonly string[],
): Promise<Map<string, string>> {
  // The join gives one row for each changed field, so a definition with two of them would appear
  // twice without `distinct`.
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

/**
 * Returns whole rows, unlike `readDirty`, as a category's state covers all its columns. Terms
 * whose category is already synced are missing from the map, and so are those without one.
 */
async function getDirtyCategories(database: DatabaseHandle, vocabularyIds: readonly string[]) {
  const query = userQuery
    .selectFrom("wend_vocabulary_category")
    .selectAll()
    .where("vocabularyId", "in", listOf(vocabularyIds))
    .where("fieldState", "!=", FieldState.SYNCED);
  return new Map((await run(database, query)).map((row) => [row.vocabularyId, row]));
}
