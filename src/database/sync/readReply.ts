import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyList, boolean } from "@/core/validator/rules";
import type { OwnerIds } from "./DownloadTarget";
import type { ServerRecord } from "./RecordReceiver";

class ReplyResolver extends resolverOf({
  vocabularySetIdPairs: anyList.optional(),
  noMore: boolean.optional(),
}) {}
const replyResolver = new ReplyResolver();

/** The records of a reply, still unchecked: they are checked one by one, so that a bad one costs no other. */
export function readReply(reply: unknown, listName: string) {
  const { vocabularySetIdPairs = [], noMore = true, ...rest } = replyResolver.resolve(reply, true);
  const records = (rest as Record<string, unknown>)[listName];
  if (!Array.isArray(records)) throw new Error(`The server's reply has no ${listName}.`);
  return {
    records: records as ServerRecord[],
    ownerIds: new Map(vocabularySetIdPairs as [string, string][]) as OwnerIds,
    noMore,
  };
}

/** When the server last changed the record, in milliseconds. Records without a time come last. */
export function getSyncTime(record: ServerRecord): number {
  const time = Date.parse(String(record?.lastSyncedAt));
  return Number.isNaN(time) ? Number.POSITIVE_INFINITY : time;
}
