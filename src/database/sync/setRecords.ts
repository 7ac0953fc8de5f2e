/*
 * Describes sets to the generic sync sagas, which know nothing of sets themselves. The source
 * reads changes from the dirty model and is told there once they are synced; the target writes
 * what the server sends through the set model, and gives the model that belongs to unreadable
 * sets. Both also name the server paths, the resolvers for the replies and the actions that tell
 * the rest of the app how a transfer goes.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Resolved } from "@/core/validator/AbstractResolver";
import {
  DownloadSetsResponseResolver,
  DownloadSpecificSetsResponseResolver,
  UploadSetsResponseResolver,
} from "@/validation/answers";
import { SetResolver } from "@/validation/entities";
import type { ModelList } from "../models/ModelFactory";
import type { SetChange } from "../models/SetModel";
import type { DownloadTarget } from "./DownloadTarget";
import type { UploadSource } from "./UploadSaga";

/**
 * Adds to an interface declared elsewhere, so that createAction is checked against these payloads.
 * It exists for the compiler alone.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.SET__UPLOADING_SETS]: { setList: readonly SetChange[] };
    [ActionType.SET__UPLOAD_SETS_SUCCEEDED]: { noMore: boolean };
    [ActionType.SET__DOWNLOADING_SETS]: { startAt: Date | null };
    [ActionType.SET__DOWNLOAD_SETS_SUCCEEDED]: { setList: readonly SetRecord[]; noMore: boolean };
    [ActionType.SET__DOWNLOAD_INCOMPATIBLE_SETS_SUCCEEDED]: { setList: readonly SetRecord[] };
  }
}

/**
 * Derived from the resolver, so a change to its keys changes the payloads above and the target
 * below as well.
 */
type SetRecord = Resolved<SetResolver>;

/**
 * Source and target must agree on both names: listName is also the member under which readReply
 * looks for the records.
 */
const common = { listName: "setList", key: "setId" };

export const createSetSource = ({ dirtySetModel }: ModelList): UploadSource => ({
  ...common,
  path: "/upload-sets",
  replyResolver: new UploadSetsResponseResolver(),
  actions: {
    progress: (setList) => createAction(ActionType.SET__UPLOADING_SETS, { setList }),
    succeeded: (noMore) => createAction(ActionType.SET__UPLOAD_SETS_SUCCEEDED, { noMore }),
    failed: ActionType.SET__UPLOAD_SETS_FAILED,
  },
  async getDue(database, limit) {
    // The list and the two functions come from one call, so they belong to the same page of
    // changes.
    const { setList, getChangeMarks, markSetsAsSynced } = await dirtySetModel.getDirtySetsForSyncing(
      database,
      limit,
    );
    return { list: setList, getChangeMarks, markAsSynced: markSetsAsSynced };
  },
});

export const createSetTarget = ({
  setModel,
  incompatibleSetModel,
}: ModelList): DownloadTarget<SetRecord> => ({
  ...common,
  path: "/download-sets",
  replyResolver: new DownloadSetsResponseResolver(),
  specific: {
    path: "/download-specific-sets",
    idsName: "setIds",
    replyResolver: new DownloadSpecificSetsResponseResolver(),
  },
  actions: {
    download: {
      progress: (startAt) => createAction(ActionType.SET__DOWNLOADING_SETS, { startAt }),
      // The list stays empty whatever has arrived, unlike that of the incompatible sets below.
      succeeded: () => createAction(ActionType.SET__DOWNLOAD_SETS_SUCCEEDED, { setList: [], noMore: true }),
      failed: ActionType.SET__DOWNLOAD_SETS_FAILED,
    },
    downloadIncompatible: {
      progress: () => createAction(ActionType.SET__DOWNLOADING_INCOMPATIBLE_SETS),
      succeeded: (setList) => createAction(ActionType.SET__DOWNLOAD_INCOMPATIBLE_SETS_SUCCEEDED, { setList }),
      failed: ActionType.SET__DOWNLOAD_INCOMPATIBLE_SETS_FAILED,
    },
  },
  resolver: new SetResolver(),
  // A key that this version does not know may be a setting that it would lose.
  allowUnknownKeys: false,
  incompatibleModel: incompatibleSetModel,
  getLatestSyncTime: (database) => setModel.getLatestSyncTime(database),
  getKnownIds: (database, ids) => setModel.setIdsExist(database, ids),
  insert(transaction, records) {
    // "remote" sets these writes apart from a learner's own edits, which are written as "local".
    for (const set of records) setModel.insertSet(transaction, set, "remote");
  },
  update(transaction, records) {
    for (const set of records) setModel.updateSet(transaction, set, "remote");
  },
});
