import type { DatabaseTransaction } from "@/platform/database/types";
import { TableName } from "../facade/TableName";

/**
 * A full-text index over one column of a table. It keeps no text of its own: to forget a row it reads the old text
 * in the table. So `remove` the rows, write them, then `add` them again.
 */
class SearchIndex {
  constructor(
    private readonly index: TableName,
    private readonly column: string,
    private readonly table: TableName,
    private readonly localId: string,
  ) {}

  /** `key` is the column of the table that holds the ids. */
  remove(transaction: DatabaseTransaction, key: string, ids: readonly string[]): void {
    if (ids.length === 0) return;
    transaction.executeSql(
      `DELETE FROM ${this.index} WHERE docid IN (
         SELECT ${this.localId} FROM ${this.table} WHERE ${key} IN (SELECT value FROM json_each(?)))`,
      [JSON.stringify(ids)],
    );
  }

  add(transaction: DatabaseTransaction, key: string, ids: readonly string[]): void {
    if (ids.length === 0) return;
    transaction.executeSql(
      `INSERT INTO ${this.index} (docid, ${this.column}) SELECT ${this.localId}, ${this.column}
       FROM ${this.table} WHERE ${key} IN (SELECT value FROM json_each(?))`,
      [JSON.stringify(ids)],
    );
  }
}

/** Makes both indexes anew from their tables. */
export function rebuildSearchIndexes(transaction: DatabaseTransaction): void {
  for (const index of [TableName.VOCABULARY_FTS4, TableName.DEFINITION_FTS4])
    transaction.executeSql(`INSERT INTO ${index} (${index}) VALUES ('rebuild')`);
}

export const textIndex = new SearchIndex(
  TableName.VOCABULARY_FTS4,
  "vocabularyText",
  TableName.VOCABULARY,
  "vocabularyLocalId",
);
export const meaningIndex = new SearchIndex(
  TableName.DEFINITION_FTS4,
  "meaning",
  TableName.DEFINITION,
  "definitionLocalId",
);
