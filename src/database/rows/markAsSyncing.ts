import type { DatabaseTransaction } from "@/platform/database/types";
import { random } from "@/platform/random";
import { FieldState } from "./FieldState";

/** Takes the changes of these owners into an upload. One that an earlier upload has taken keeps its mark. */
export function markAsSyncing(
  transaction: DatabaseTransaction,
  table: string,
  key: string,
  ownerIds: readonly string[],
  condition = "TRUE",
): void {
  transaction.executeSql(
    `UPDATE ${table} SET fieldState = '${FieldState.SYNCING}', changeMark = ?
     WHERE ${key} IN (SELECT value FROM json_each(?)) AND ${condition}
       AND fieldState != '${FieldState.SYNCED}' AND (fieldState != '${FieldState.SYNCING}' OR changeMark IS NULL)`,
    [random.uuid(), JSON.stringify(ownerIds)],
  );
}
