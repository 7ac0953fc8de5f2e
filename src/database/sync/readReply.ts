import { isRecord } from "@/core/utils/isRecord";
import { receiveReply } from "@/core/validator/receiveReply";
import type { OwnerIds, ReplyResolver } from "./DownloadTarget";
import type { ServerRecord } from "./RecordReceiver";

/** Checks a reply around its records. They stay unchecked: that is done one by one, so that a bad one costs no other. */
export function readReply(reply: unknown, listName: string, resolver: ReplyResolver) {
  const records = isRecord(reply) ? reply[listName] : undefined;
  if (!isRecord(reply) || !Array.isArray(records)) throw new Error(`The server's reply has no ${listName}.`);
  const frame = receiveReply({ ...reply, [listName]: [] }, resolver, `Receiving ${listName}`);
  return {
    records: records as ServerRecord[],
    ownerIds: new Map(frame.vocabularySetIdPairs as [string, string][] | undefined) as OwnerIds,
    noMore: frame.noMore === true,
  };
}

/** When the server last changed the record, in milliseconds. Records without a time come last. */
export function getSyncTime(record: ServerRecord): number {
  const time = Date.parse(String(record?.lastSyncedAt));
  return Number.isNaN(time) ? Number.POSITIVE_INFINITY : time;
}
