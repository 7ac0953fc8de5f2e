import type { Action } from "@/core/actions/Action";
import type { FailedType } from "@/core/actions/getAnswerAction";
import type { AbstractResolver } from "@/core/validator/AbstractResolver";
import type { Rules } from "@/core/validator/rules";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import type { IncompatibleModel } from "../models/IncompatibleModel";

/** How the records of one kind come from the server, and where they are kept. */
export interface DownloadTarget<Item extends object = object> {
  key: string;
  listName: string;
  /** Gives what changed since a time. */
  path: string;
  replyResolver: ReplyResolver;
  /** Gives the records of these ids. */
  specific: { path: string; idsName: string; replyResolver: ReplyResolver };
  actions: {
    download: { progress?(startAt: Date | null): Action; succeeded(): Action; failed?: FailedType };
    downloadIncompatible: {
      progress?(): Action;
      succeeded(items: readonly Item[]): Action;
      failed?: FailedType;
    };
  };
  // biome-ignore lint/suspicious/noExplicitAny: its rules are those of any kind
  resolver: AbstractResolver<any>;
  /** Whether the server may add keys to these records that this version need not know. */
  allowUnknownKeys: boolean;
  incompatibleModel: IncompatibleModel;
  getLatestSyncTime(database: DatabaseHandle): Promise<Date | null>;
  /** Those of the ids that are on the device. */
  getKnownIds(database: DatabaseHandle, ids: readonly string[]): Promise<string[]>;
  /** `ownerIds` has the set of each term. */
  insert(transaction: DatabaseTransaction, items: readonly Item[], ownerIds: OwnerIds): void;
  update(transaction: DatabaseTransaction, items: readonly Item[], ownerIds: OwnerIds): void;
}

export type ReplyResolver = AbstractResolver<Rules>;

export type OwnerIds = ReadonlyMap<string, string>;
