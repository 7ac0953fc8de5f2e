import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { ALL_FIELDS, DEFAULT_VALUES, type FieldMarks } from "@/validation/changeMarks";
import type { TableName } from "../facade/TableName";
import type { EntityTable, RowOf, RowValues } from "./EntityTable";
import { FieldState } from "./FieldState";
import { getNow } from "./getNow";
import { markAsSyncing } from "./markAsSyncing";
import type { WriteSource } from "./WriteSource";
import { insertRow, updateRow, upsertRow } from "./writeRow";

// biome-ignore lint/suspicious/noExplicitAny: any table can be tracked
type Table = EntityTable<any, string, any, any>;

/** What an upload takes of a row: the changed columns, and the mark of each change. */
interface DirtyPart<T extends Table> {
  values: Partial<RowOf<T>>;
  marks: FieldMarks;
}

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
    // The server sends whole rows, and thousands of them: one statement does for both.
    if (source === "remote" && "createdAt" in values) {
      this.replace(transaction, values);
    } else {
      this.add(transaction, values, source, "OR IGNORE");
      this.update(transaction, values, source);
    }
  }

  /**
   * Adds a row that the learner has not made, and that other devices may add by themselves as well. Only its key is
   * noted: a download takes precedence over every other column.
   */
  insertDefault(transaction: DatabaseTransaction, values: object): void {
    this.replace(transaction, values);
    this.noteField(transaction, (values as Record<string, string>)[this.key]!, this.key);
  }

  /** Takes the noted fields into an upload. */
  startUpload(transaction: DatabaseTransaction, ids: readonly string[]): void {
    markAsSyncing(transaction, this.dirtyTable, this.key, ids);
  }

  /** Forgets what the server has acknowledged. Fields changed since the upload began stay noted. */
  finishUpload(transaction: DatabaseTransaction, ids: readonly string[]): void {
    transaction.executeSql(
      `DELETE FROM ${this.dirtyTable}
       WHERE ${this.key} IN (SELECT value FROM json_each(?)) AND fieldState = ?`,
      [JSON.stringify(ids), FieldState.SYNCING],
    );
  }

  /** The noted columns of each row and their marks, by its key. */
  async readDirty(database: DatabaseHandle, ids: readonly string[]): Promise<Map<string, DirtyPart<T>>> {
    const { rows } = await database.executeSql<RowValues & { dirtyMarks: string }>(
      `SELECT owner.*, json_group_object(dirty.fieldName, dirty.changeMark) AS dirtyMarks
       FROM ${this.dirtyTable} AS dirty JOIN ${this.table.name} AS owner ON owner.${this.key} = dirty.${this.key}
       WHERE dirty.${this.key} IN (SELECT value FROM json_each(?)) GROUP BY dirty.${this.key}`,
      [JSON.stringify(ids)],
    );
    return new Map(
      rows.map(({ dirtyMarks, ...row }) => {
        const marks: FieldMarks = JSON.parse(dirtyMarks);
        // The server may lack a default row that no download has brought.
        if (this.key in marks && row.lastSyncedAt === null) marks[ALL_FIELDS] ??= DEFAULT_VALUES;
        const values =
          ALL_FIELDS in marks ? row : Object.fromEntries(Object.keys(marks).map((name) => [name, row[name]]));
        return [String(row[this.key]), { values: values as Partial<RowOf<T>>, marks }];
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

  /** Notes a field as changed on this device, again if an upload has taken it already. */
  private noteField(
    transaction: DatabaseTransaction,
    id: string,
    fieldName: string,
    condition = "TRUE",
  ): void {
    const now = getNow();
    transaction.executeSql(
      `INSERT OR REPLACE INTO ${this.dirtyTable} (${this.key}, fieldName, createdAt, updatedAt, fieldState)
       SELECT ?, ?, ?, ?, ? WHERE ${condition}`,
      [id, fieldName, now, now, FieldState.TO_BE_SYNCED],
    );
  }

  /** The new value of a column that a download writes. */
  private keepDirty(column: string, value: string): string {
    return `iif(${this.isDirty(column)}, ${column}, ${value})`;
  }

  /** Adds a whole row, or takes it over into that of the same key, but for noted columns. */
  private replace(transaction: DatabaseTransaction, values: object): void {
    const row = this.table.toRow(values);
    const changes = Object.keys(row).filter((name) => name !== this.key && name !== "createdAt");
    const toExpression = (name: string) => this.keepDirty(name, `excluded.${name}`);
    upsertRow(transaction, this.table.name, { keys: [this.key], row, changes, toExpression });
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
