import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { ALL_FIELDS, type FieldMarks } from "@/validation/changeMarks";
import type { TableName } from "../facade/TableName";
import type { EntityTable, RowOf, RowValues } from "./EntityTable";
import { FieldState } from "./FieldState";
import { getNow } from "./getNow";
import { markAsSyncing } from "./markAsSyncing";
import { readChangeMarks } from "./readChangeMarks";
import type { WriteSource } from "./WriteSource";
import { insertRow, updateRow, upsertRow } from "./writeRow";

// biome-ignore lint/suspicious/noExplicitAny: any table can be tracked
type Table = EntityTable<any, string, any, any>;

/** Local edits never touch these: the server sets the sync times, and a row is created once. */
const FIXED = ["createdAt", "firstSyncedAt", "lastSyncedAt"];

const omit = (row: RowValues, names: readonly string[]): RowValues =>
  Object.fromEntries(Object.entries(row).filter(([name]) => !names.includes(name)));

/**
 * A table whose locally changed columns are noted, one row per field, until the server has acknowledged them.
 * A download never overwrites a noted column. What is written in one call is one entity or a part of one.
 */
export class TrackedTable<T extends Table> {
  constructor(
    readonly table: T,
    readonly key: string,
    readonly dirtyTable: TableName,
  ) {}

  insert(transaction: DatabaseTransaction, values: object, source: WriteSource): void {
    this.add(transaction, values, source, "");
  }

  /** Tells whether the values hold anything to write beside the key. */
  update(
    transaction: DatabaseTransaction,
    values: object,
    source: WriteSource,
    { doNotMarkDirty = false } = {},
  ): boolean {
    const row = omit(this.table.toRow(values), source === "local" ? FIXED : ["createdAt"]);
    const { name } = this.table;
    if (source === "remote") {
      updateRow(transaction, name, this.key, row, (column) => this.keepDirty(column, "?"));
    } else {
      if (!doNotMarkDirty) this.noteChanges(transaction, row);
      updateRow(transaction, name, this.key, row);
    }
    return Object.keys(row).some((column) => column !== this.key);
  }

  /** Updates the row of this key, or adds it when the values are complete. */
  upsert(transaction: DatabaseTransaction, values: object, source: WriteSource): void {
    if (source === "remote" && "createdAt" in values) {
      // The server sends whole rows, and thousands of them: one statement does for both.
      const row = this.table.toRow(values);
      const changes = Object.keys(row).filter((name) => name !== this.key && name !== "createdAt");
      upsertRow(transaction, this.table.name, [this.key], row, changes, undefined, (name) =>
        this.keepDirty(name, `excluded.${name}`),
      );
      return;
    }
    this.add(transaction, values, source, "OR IGNORE");
    this.update(transaction, values, source);
  }

  /** Notes a field as changed on this device, again if an upload has taken it already. */
  noteField(transaction: DatabaseTransaction, id: string, fieldName: string, condition = "TRUE"): void {
    const now = getNow();
    transaction.executeSql(
      `INSERT OR REPLACE INTO ${this.dirtyTable} (${this.key}, fieldName, createdAt, updatedAt, fieldState)
       SELECT ?, ?, ?, ?, ? WHERE ${condition}`,
      [id, fieldName, now, now, FieldState.TO_BE_SYNCED],
    );
  }

  /** Takes the noted fields into an upload. Call it, and wait for it, before `readDirty`. */
  startUpload(transaction: DatabaseTransaction, ids: readonly string[]): void {
    markAsSyncing(transaction, this.dirtyTable, this.key, ids);
  }

  /** The marks of each row's fields, by its key. Call it after `readDirty`. */
  readMarks(database: DatabaseHandle, ids: readonly string[]): Promise<Map<string, FieldMarks>> {
    return readChangeMarks(database, this.dirtyTable, this.key, "fieldName", ids);
  }

  /** Forgets what the server has acknowledged. Fields changed since the upload began stay noted. */
  finishUpload(transaction: DatabaseTransaction, ids: readonly string[]): void {
    transaction.executeSql(
      `DELETE FROM ${this.dirtyTable}
       WHERE ${this.key} IN (SELECT value FROM json_each(?)) AND fieldState = ?`,
      [JSON.stringify(ids), FieldState.SYNCING],
    );
  }

  /**
   * For rows that a download brings: if they were new here and have been sent, the server has them, though its
   * answer was lost. Sent whole once more, they would undo what other devices have changed since.
   */
  confirmInserts(transaction: DatabaseTransaction, ids: readonly string[]): void {
    transaction.executeSql(
      `DELETE FROM ${this.dirtyTable}
       WHERE ${this.key} IN (SELECT value FROM json_each(?)) AND fieldName = ? AND fieldState = ?`,
      [JSON.stringify(ids), ALL_FIELDS, FieldState.SYNCING],
    );
  }

  /** The noted columns of each row, by its key. */
  async readDirty(database: DatabaseHandle, ids: readonly string[]): Promise<Map<string, Partial<RowOf<T>>>> {
    const { rows } = await database.executeSql<RowValues & { dirtyFields: string }>(
      `SELECT owner.*, json_group_array(dirty.fieldName) AS dirtyFields
       FROM ${this.dirtyTable} AS dirty JOIN ${this.table.name} AS owner ON owner.${this.key} = dirty.${this.key}
       WHERE dirty.${this.key} IN (SELECT value FROM json_each(?)) GROUP BY dirty.${this.key}`,
      [JSON.stringify(ids)],
    );
    return new Map(
      rows.map(({ dirtyFields, ...row }) => {
        const names: string[] = JSON.parse(dirtyFields);
        const part = names.includes(ALL_FIELDS)
          ? row
          : Object.fromEntries(names.map((name) => [name, row[name]]));
        return [String(row[this.key]), part as Partial<RowOf<T>>];
      }),
    );
  }

  /** For deleting rows: their notes refer to them and must go first. */
  forget(transaction: DatabaseTransaction, ids: readonly string[]): void {
    transaction.executeSql(
      `DELETE FROM ${this.dirtyTable} WHERE ${this.key} IN (SELECT value FROM json_each(?))`,
      [JSON.stringify(ids)],
    );
  }

  /**
   * True in SQL for rows of this table whose column was changed here and is not yet acknowledged. Another table that
   * holds the key can be given.
   */
  isDirty(column: string, owner: string = this.table.name): string {
    return `EXISTS (SELECT 1 FROM ${this.dirtyTable} AS dirty
      WHERE dirty.${this.key} = ${owner}.${this.key} AND dirty.fieldName IN ('${column}', '${ALL_FIELDS}'))`;
  }

  /** The new value of a column that a download writes. */
  private keepDirty(column: string, value: string): string {
    return `iif(${this.isDirty(column)}, ${column}, ${value})`;
  }

  private add(
    transaction: DatabaseTransaction,
    values: object,
    source: WriteSource,
    conflict: "" | "OR IGNORE",
  ): void {
    const row = this.table.toRow(values);
    if (source === "remote") {
      insertRow(transaction, this.table.name, row, conflict);
    } else {
      const unsent = { ...row, firstSyncedAt: null, lastSyncedAt: null };
      insertRow(transaction, this.table.name, unsent, conflict);
      this.noteField(transaction, String(row[this.key]), ALL_FIELDS, "changes() > 0");
    }
  }

  /**
   * Notes the columns that are about to get another value. Screens save whole records: what the learner left as
   * it was must not take the place of another device's change. Fails for a row that does not exist.
   */
  private noteChanges(transaction: DatabaseTransaction, { [this.key]: id, ...changes }: RowValues): void {
    const names = Object.keys(changes);
    if (names.length === 0) return;
    const now = getNow();
    const tests = names.map((name) => `WHEN '${name}' THEN owner.${name} IS NOT ?`);
    transaction.executeSql(
      `INSERT OR REPLACE INTO ${this.dirtyTable} (${this.key}, fieldName, createdAt, updatedAt, fieldState)
       SELECT ?, field.value, ?, ?, ? FROM json_each(?) AS field
       LEFT JOIN ${this.table.name} AS owner ON owner.${this.key} = ?
       WHERE owner.${this.key} IS NULL OR CASE field.value ${tests.join(" ")} END`,
      [id!, now, now, FieldState.TO_BE_SYNCED, JSON.stringify(names), id!, ...Object.values(changes)],
    );
  }
}
