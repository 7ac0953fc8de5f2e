import type { ServerContext } from "../ServerContext";

/** Kept as it came: the phone merges what it knows with what is here. */
export function storeProgress(
  { database, now }: ServerContext,
  accountId: string,
  courseId: string,
  unitProgress: object,
): void {
  database.run(
    "INSERT OR REPLACE INTO courseProgress (accountId, courseId, document, updatedAt) VALUES (?, ?, ?, ?)",
    accountId,
    courseId,
    JSON.stringify(unitProgress),
    new Date(now()).toISOString(),
  );
}
