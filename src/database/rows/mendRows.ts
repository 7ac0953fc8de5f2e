import { reportFailure } from "@/core/utils/reportFailure";
import type { DatabaseHandle, DatabaseTransaction, SqlRow, SqlValue } from "@/platform/database/types";
import type { TableName } from "../facade/TableName";
import type { EntityTable } from "./EntityTable";
import { updateRow } from "./writeRow";

export interface Mendable {
  // biome-ignore lint/suspicious/noExplicitAny: any table can be mended
  table: EntityTable<any, string, any, any>;
  /** Where its changed columns are noted, and under which key. */
  dirtyTable?: TableName;
  key?: string;
}

interface Options {
  /** In SQL. Without it, all rows are looked through. */
  condition?: string;
  params?: readonly SqlValue[];
  /** Writes what follows from the mended rows, together with them. */
  onMend?(transaction: DatabaseTransaction, rows: readonly SqlRow[]): void;
}

/**
 * Gives damaged values their default, so that the record can be used again, and forgets that they were changed here:
 * a download may bring the account's. Tells whether there were any.
 */
export async function mendRows(
  database: DatabaseHandle,
  { table, dirtyTable, key = "" }: Mendable,
  { condition = "TRUE", params, onMend }: Options = {},
): Promise<boolean> {
  const { rows } = await database.executeSql<SqlRow>(
    `SELECT * FROM ${table.name} WHERE ${condition}`,
    params,
  );
  const repairs = new Map(rows.map((row) => [row, table.getRepairs(row)]));
  const damaged = rows.filter((row) => Object.keys(repairs.get(row)!).length > 0);
  if (damaged.length === 0) return false;
  reportFailure(new Error(`${damaged.length} of ${rows.length} rows are damaged.`), `Reading ${table.name}`);
  await database.transaction((transaction) => {
    for (const row of damaged) {
      const values = repairs.get(row)!;
      updateRow(transaction, table.name, table.localId, { ...values, [table.localId]: row[table.localId]! });
      if (!dirtyTable) continue;
      transaction.executeSql(
        `DELETE FROM ${dirtyTable} WHERE ${key} = ? AND fieldName IN (SELECT value FROM json_each(?))`,
        [row[key]!, JSON.stringify(Object.keys(values))],
      );
    }
    onMend?.(transaction, damaged);
  });
  return true;
}
