import type { DatabaseTransaction } from "@/platform/database/types";
import type { EntityTable } from "./EntityTable";
import { FieldState } from "./FieldState";
import { getNow } from "./getNow";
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
    const isLocal = source === "local";
    const now = getNow();
    const row = {
      ...this.table.toRow({ ...values, fieldState: isLocal ? FieldState.TO_BE_SYNCED : FieldState.SYNCED }),
      ...(isLocal && { createdAt: now, updatedAt: now, firstSyncedAt: null, lastSyncedAt: null }),
    };
    const fixed = [...this.keys, "createdAt", ...(isLocal ? ["firstSyncedAt", "lastSyncedAt"] : [])];
    const changes = keepExisting ? [] : Object.keys(row).filter((name) => !fixed.includes(name));
    const condition = isLocal ? undefined : `${this.table.name}.fieldState = '${FieldState.SYNCED}'`;
    upsertRow(transaction, this.table.name, this.keys, row, changes, condition);
  }

  /** Takes the changed rows of these owners into an upload: all, or those that meet a condition in SQL. */
  startUpload(transaction: DatabaseTransaction, ownerIds: readonly string[], condition = "TRUE"): void {
    this.changeState(
      transaction,
      ownerIds,
      FieldState.SYNCING,
      `fieldState != '${FieldState.SYNCED}' AND ${condition}`,
    );
  }

  /** Rows changed since the upload began stay marked. */
  finishUpload(transaction: DatabaseTransaction, ownerIds: readonly string[]): void {
    this.changeState(transaction, ownerIds, FieldState.SYNCED, `fieldState = '${FieldState.SYNCING}'`);
  }

  private changeState(
    transaction: DatabaseTransaction,
    ownerIds: readonly string[],
    state: FieldState,
    condition: string,
  ): void {
    transaction.executeSql(
      `UPDATE ${this.table.name} SET fieldState = ?
       WHERE ${this.keys[0]} IN (SELECT value FROM json_each(?)) AND ${condition}`,
      [state, JSON.stringify(ownerIds)],
    );
  }
}
