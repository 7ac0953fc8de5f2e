import type { DatabaseHandle, SqlValue } from "@/platform/database/types";

/** Runs the queries of `read` and gives the steps in which SQLite goes through a whole table without an index. */
export async function findFullScans(
  database: DatabaseHandle,
  read: (database: DatabaseHandle) => Promise<unknown>,
): Promise<string[]> {
  const steps: string[] = [];
  await read({
    ...database,
    async executeSql<Row>(sql: string, params?: readonly SqlValue[]) {
      const plan = await database.executeSql<{ detail: string }>(`EXPLAIN QUERY PLAN ${sql}`, params);
      steps.push(...plan.rows.map(({ detail }) => detail));
      return database.executeSql<Row>(sql, params);
    },
  });
  // Lists of ids, and the notes of what is still to be sent, are read whole on purpose.
  return steps.filter(
    (step) => /^SCAN (?!json_each|field|dirty|wend_dirty|\()/.test(step) && !/ INDEX /.test(step),
  );
}
