import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { ALL_FIELDS, type FieldMarks } from "@/validation/changeMarks";
import type { EntityTable, RowValues } from "./EntityTable";
import { FieldState } from "./FieldState";
import { getNow } from "./getNow";
import { getListExpression } from "./joinLists";
import { markAsSyncing } from "./markAsSyncing";
import type { WriteSource } from "./WriteSource";
import { upsertRow } from "./writeRow";

// biome-ignore lint/suspicious/noExplicitAny: any table with a field state
type Table = EntityTable<any, string, any, any>;

/** A table whose rows travel whole, each with its own state on the way to the server. */
export class StatefulTable<T extends Table> {
  /** `keys` name a row; the first of them is its owner. */
  constructor(
    readonly table: T,
    readonly keys: readonly [string, ...string[]],
  ) {}

  /** `keepExisting` lets a download add the row, but not change it. */
  upsert(
    transaction: DatabaseTransaction,
    values: object,
    source: WriteSource,
    { keepExisting = false } = {},
  ): void {
    const row = this.toRow(values, source);
    const changes = keepExisting ? [] : this.getChanges(row, source);
    const condition =
      source === "local" ? undefined : `${this.table.name}.fieldState = '${FieldState.SYNCED}'`;
    upsertRow(transaction, this.table.name, { keys: this.keys, row, changes, condition });
  }

  /**
   * For a setting that is a list: it is joined with what others have made of it. `key` names an entry, and `seen` is
   * the list that the learner has changed.
   */
  upsertList(
    transaction: DatabaseTransaction,
    values: { dataValue: unknown },
    source: WriteSource,
    { key, seen = [] }: { key: string; seen?: unknown },
  ): void {
    const serverValue = JSON.stringify(source === "local" ? seen : values.dataValue);
    const row = { ...this.toRow(values, source), serverValue };
    // What has not been sent stays unsent.
    const changes = this.getChanges(row, source).filter(
      (name) => source === "local" || name !== "fieldState",
    );
    const toExpression = getListExpression(this.table.name, key, source);
    upsertRow(transaction, this.table.name, { keys: this.keys, row, changes, toExpression });
  }

  /** Takes the changed rows of these owners into an upload: all, or those that meet a condition in SQL. */
  startUpload(transaction: DatabaseTransaction, ownerIds: readonly string[], condition = "TRUE"): void {
    markAsSyncing(transaction, this.table.name, this.keys[0], ownerIds, condition);
  }

  /**
   * The marks of what an upload has taken, by owner, and then by the rows' second key; that of an owner's only row
   * stands for all its fields.
   */
  async readMarks(database: DatabaseHandle, ownerIds: readonly string[]): Promise<Map<string, FieldMarks>> {
    const [owner, name = `'${ALL_FIELDS}'`] = this.keys;
    const { rows } = await database.executeSql<{ ownerId: string; marks: string }>(
      `SELECT ${owner} AS ownerId, json_group_object(${name}, changeMark) AS marks FROM ${this.table.name}
       WHERE ${owner} IN (SELECT value FROM json_each(?)) AND +fieldState = '${FieldState.SYNCING}'
         AND changeMark IS NOT NULL
       GROUP BY ${owner}`,
      [JSON.stringify(ownerIds)],
    );
    return new Map(rows.map(({ ownerId, marks }) => [ownerId, JSON.parse(marks)]));
  }

  /** Rows changed since the upload began stay marked. */
  finishUpload(transaction: DatabaseTransaction, ownerIds: readonly string[]): void {
    transaction.executeSql(
      `UPDATE ${this.table.name} SET fieldState = ?, changeMark = NULL
       WHERE ${this.keys[0]} IN (SELECT value FROM json_each(?)) AND fieldState = '${FieldState.SYNCING}'`,
      [FieldState.SYNCED, JSON.stringify(ownerIds)],
    );
  }

  private toRow(values: object, source: WriteSource): RowValues {
    const isLocal = source === "local";
    const now = getNow();
    return {
      ...this.table.toRow({ ...values, fieldState: isLocal ? FieldState.TO_BE_SYNCED : FieldState.SYNCED }),
      ...(isLocal && { createdAt: now, updatedAt: now, firstSyncedAt: null, lastSyncedAt: null }),
    };
  }

  private getChanges(row: RowValues, source: WriteSource): string[] {
    const fixed = [
      ...this.keys,
      "createdAt",
      ...(source === "local" ? ["firstSyncedAt", "lastSyncedAt"] : []),
    ];
    return Object.keys(row).filter((name) => !fixed.includes(name));
  }
}
