import type { DatabaseHandle } from "@/platform/database/types";
import type { FieldMarks } from "@/validation/changeMarks";
import { FieldState } from "./FieldState";

/**
 * The marks of what an upload has taken, by owner, and under the names that the SQL of `name` gives. Read them after
 * the values: what the learner changes in between then travels without a mark, never under that of an older value.
 */
export async function readChangeMarks(
  database: DatabaseHandle,
  table: string,
  key: string,
  name: string,
  ownerIds: readonly string[],
): Promise<Map<string, FieldMarks>> {
  const { rows } = await database.executeSql<{ ownerId: string; marks: string }>(
    `SELECT ${key} AS ownerId, json_group_object(${name}, changeMark) AS marks FROM ${table}
     WHERE ${key} IN (SELECT value FROM json_each(?)) AND +fieldState = '${FieldState.SYNCING}'
       AND changeMark IS NOT NULL
     GROUP BY ${key}`,
    [JSON.stringify(ownerIds)],
  );
  return new Map(rows.map(({ ownerId, marks }) => [ownerId, JSON.parse(marks)]));
}
