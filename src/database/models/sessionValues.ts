import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { run, sharedQuery } from "../queries/query";
import { upsertRow } from "../rows/writeRow";

type SessionKey = "userId" | "accessToken" | "sessionTime" | "remoteConfig" | "remoteConfigLastFetchedAt";

export async function getValueFromSession(database: DatabaseHandle, key: SessionKey): Promise<string | null> {
  const query = sharedQuery.selectFrom("wend_session").select("sessionValue").where("sessionKey", "=", key);
  return (await run(database, query))[0]?.sessionValue ?? null;
}

export function upsertSession(
  transaction: DatabaseTransaction,
  sessionKey: SessionKey,
  sessionValue: string,
): void {
  upsertRow(transaction, "wend_session", ["sessionKey"], { sessionKey, sessionValue }, ["sessionValue"]);
}
