import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import type { TableName } from "../facade/TableName";
import { getNow } from "../rows/getNow";

/** Records of the server that this version of the app does not fully understand, and when they were last tried. */
export class IncompatibleModel {
  /** `key` is the column of the record's id. */
  constructor(
    private readonly table: TableName,
    private readonly key: string,
  ) {}

  /** At most `limit` ids that were last tried under a lower version, those tried longest ago first. */
  async getIdsForRedownload(database: DatabaseHandle, version: string, limit: number): Promise<string[]> {
    const { rows } = await database.executeSql<{ id: string }>(
      `SELECT ${this.key} AS id FROM ${this.table} WHERE lastTriedCommonVersion < ?
       ORDER BY lastTriedAt, ${this.key} LIMIT ?`,
      [version, limit],
    );
    return rows.map(({ id }) => id);
  }

  upsertMultiple(transaction: DatabaseTransaction, ids: readonly string[], version: string): void {
    if (ids.length === 0) return;
    transaction.executeSql(
      `INSERT OR REPLACE INTO ${this.table} (${this.key}, lastTriedCommonVersion, lastTriedAt)
       SELECT value, ?, ? FROM json_each(?)`,
      [version, getNow(), JSON.stringify(ids)],
    );
  }

  deleteMultiple(transaction: DatabaseTransaction, ids: readonly string[]): void {
    if (ids.length === 0) return;
    transaction.executeSql(
      `DELETE FROM ${this.table} WHERE ${this.key} IN (SELECT value FROM json_each(?))`,
      [JSON.stringify(ids)],
    );
  }
}
