import type { Compilable } from "kysely";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { queue, run, sharedQuery } from "../queries/query";

type SessionKey = "userId" | "accessToken" | "sessionTime" | "remoteConfig" | "remoteConfigLastFetchedAt";

/** Every request asks who is signed in, so the five rows are read once and kept until one of them changes. */
let known = new WeakMap<DatabaseHandle, ReturnType<typeof readRows>>();

const readRows = (database: DatabaseHandle) =>
  run(database, sharedQuery.selectFrom("wend_session").select(["sessionKey", "sessionValue"]));

export async function getValueFromSession(database: DatabaseHandle, key: SessionKey): Promise<string | null> {
  const reading = known.get(database) ?? readRows(database);
  known.set(database, reading);
  try {
    return (await reading).find(({ sessionKey }) => sessionKey === key)?.sessionValue ?? null;
  } catch (failure) {
    known.delete(database);
    throw failure;
  }
}

/** The one way to change the table. The next reader queues behind the transaction, and gets what came of it. */
export function changeSession(transaction: DatabaseTransaction, query: Compilable): void {
  known = new WeakMap();
  queue(transaction, query);
}

export function upsertSession(
  transaction: DatabaseTransaction,
  sessionKey: SessionKey,
  sessionValue: string,
): void {
  const query = sharedQuery
    .insertInto("wend_session")
    .values({ sessionKey, sessionValue })
    .onConflict((conflict) => conflict.column("sessionKey").doUpdateSet({ sessionValue }));
  changeSession(transaction, query);
}
