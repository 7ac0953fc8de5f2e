import type { DatabaseTransaction } from "@/platform/database/types";
import type { TableName } from "../facade/TableName";
import type { RowValues } from "./EntityTable";

// Written by hand instead of with the query builder: a download writes thousands of rows in these few forms.

const list = (names: readonly string[]) => names.join(", ");
const marks = (names: readonly string[]) => list(names.map(() => "?"));

export function insertRow(
  transaction: DatabaseTransaction,
  table: TableName,
  row: RowValues,
  conflict: "" | "OR IGNORE" | "OR REPLACE" = "",
): void {
  const names = Object.keys(row);
  transaction.executeSql(
    `INSERT ${conflict} INTO ${table} (${list(names)}) VALUES (${marks(names)})`,
    Object.values(row),
  );
}

/** Writes the row's columns where the key matches. `toExpression` may keep a column as it is. */
export function updateRow(
  transaction: DatabaseTransaction,
  table: TableName,
  key: string,
  { [key]: id, ...changes }: RowValues,
  toExpression: (name: string) => string = () => "?",
): void {
  const names = Object.keys(changes);
  if (names.length === 0) return;
  const assignments = names.map((name) => `${name} = ${toExpression(name)}`);
  transaction.executeSql(`UPDATE ${table} SET ${list(assignments)} WHERE ${key} = ?`, [
    ...Object.values(changes),
    id ?? null,
  ]);
}

interface Upsert {
  keys: readonly string[];
  row: RowValues;
  /** The columns to write where a row holds the keys already. */
  changes: readonly string[];
  /** Of writing them. */
  condition?: string;
  /** May keep a column as it is. */
  toExpression?(name: string): string;
}

/** Inserts the row, or changes the one that is there. */
export function upsertRow(transaction: DatabaseTransaction, table: TableName, upsert: Upsert): void {
  const { keys, row, changes, condition = "TRUE", toExpression = (name) => `excluded.${name}` } = upsert;
  const names = Object.keys(row);
  const assignments = changes.map((name) => `${name} = ${toExpression(name)}`);
  const update = changes.length > 0 ? `UPDATE SET ${list(assignments)} WHERE ${condition}` : "NOTHING";
  transaction.executeSql(
    `INSERT INTO ${table} (${list(names)}) VALUES (${marks(names)}) ON CONFLICT (${list(keys)}) DO ${update}`,
    Object.values(row),
  );
}
