/*
 * Describes how terms travel between the device's tables and the server, once as an upload source
 * and once as a download target. Both are plain objects built from the models they need, with
 * paths, resolvers and actions given as data. Uploading reads the dirty terms and reshapes them
 * for the request; downloading pairs each term with the id of its set and writes it as "remote".
 * The two directions share the list name and the key field in `common`.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Resolved } from "@/core/validator/AbstractResolver";
import {
  DownloadSpecificVocabularyResponseResolver,
  DownloadVocabularyResponseResolver,
  UploadVocabularyResponseResolver,
} from "@/validation/answers";
import { VocabularyResolver } from "@/validation/entities";
import type { ModelList } from "../models/ModelFactory";
import type { DownloadTarget, OwnerIds } from "./DownloadTarget";
import type { UploadSource } from "./UploadSaga";

/**
 * Declaration merging adds these payloads to the shared interface, so the types of the actions
 * created below are declared next to their use.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.VOCABULARY__UPLOADING_VOCABULARY]: { vocabularyList: readonly Partial<Term>[] };
    [ActionType.VOCABULARY__UPLOAD_VOCABULARY_SUCCEEDED]: { noMore: boolean };
    [ActionType.VOCABULARY__DOWNLOAD_VOCABULARY_SUCCEEDED]: {
      vocabularyList: readonly Term[];
      noMore: boolean;
    };
    [ActionType.VOCABULARY__DOWNLOAD_INCOMPATIBLE_VOCABULARY_SUCCEEDED]: { vocabularyList: readonly Term[] };
  }
}

type Term = Resolved<VocabularyResolver>;

const common = { listName: "vocabularyList", key: "vocabularyId" };

export const createVocabularySource = ({ dirtyVocabularyModel }: ModelList): UploadSource => ({
  ...common,
  path: "/upload-vocabulary",
  replyResolver: new UploadVocabularyResponseResolver(),
  actions: {
    progress: (vocabularyList) =>
      createAction(ActionType.VOCABULARY__UPLOADING_VOCABULARY, { vocabularyList }),
    succeeded: (noMore) => createAction(ActionType.VOCABULARY__UPLOAD_VOCABULARY_SUCCEEDED, { noMore }),
    failed: ActionType.VOCABULARY__UPLOAD_VOCABULARY_FAILED,
  },
  // The change marks and the function that marks terms as synced come from the same model call as
  // the list, and are handed on with it untouched, so they stay tied to this batch.
  async getDue(database, limit) {
    const { vocabularyList, vocabularyIdSetIdPairs, getChangeMarks, markVocabularyListAsSynced } =
      await dirtyVocabularyModel.getDirtyVocabularyListForSyncing(database, limit);
    // `definitions` is taken out and put back only if the term has it; an empty array is truthy
    // and is still sent. Term and meanings are completed separately: a term with `createdAt` gains
    // `extraData: []`, while a meaning without it stays as it was. An `extraData` already present
    // wins, because the record is spread last.
    return {
      list: vocabularyList.map(({ definitions, ...term }) => ({
        ...completeNew(term),
        ...(definitions && { definitions: definitions.map(completeNew) }),
      })),
      rest: { vocabularySetIdPairs: vocabularyIdSetIdPairs },
      getChangeMarks,
      markAsSynced: markVocabularyListAsSynced,
    };
  },
});

export const createVocabularyTarget = ({
  vocabularyModel,
  incompatibleVocabularyModel,
}: ModelList): DownloadTarget<Term> => ({
  ...common,
  path: "/download-vocabulary",
  replyResolver: new DownloadVocabularyResponseResolver(),
  specific: {
    path: "/download-specific-vocabulary",
    idsName: "vocabularyIds",
    replyResolver: new DownloadSpecificVocabularyResponseResolver(),
  },
  actions: {
    download: {
      // Takes no arguments: however many terms came, it reports an empty list and `noMore`,
      // whereas `downloadIncompatible` passes its terms on.
      succeeded: () =>
        createAction(ActionType.VOCABULARY__DOWNLOAD_VOCABULARY_SUCCEEDED, {
          vocabularyList: [],
          noMore: true,
        }),
    },
    downloadIncompatible: {
      succeeded: (vocabularyList) =>
        createAction(ActionType.VOCABULARY__DOWNLOAD_INCOMPATIBLE_VOCABULARY_SUCCEEDED, { vocabularyList }),
    },
  },
  resolver: new VocabularyResolver(),
  allowUnknownKeys: true,
  incompatibleModel: incompatibleVocabularyModel,
  getLatestSyncTime: (database) => vocabularyModel.getLatestSyncTime(database),
  getKnownIds: (database, ids) => vocabularyModel.vocabularyIdsExist(database, ids),
  insert(transaction, terms, setIds) {
    vocabularyModel.insertMultipleVocabulary(transaction, toPairs(terms, setIds), "remote");
  },
  update(transaction, terms, setIds) {
    vocabularyModel.updateMultipleVocabulary(transaction, toPairs(terms, setIds), "remote");
  },
});

/** The device keeps no extra data of terms and meanings, but the server needs the list with new ones. */
const completeNew = (record: object): object =>
  "createdAt" in record ? { extraData: [], ...record } : record;

/**
 * Gives one pair per term in the same order; a term missing from `setIds` is kept with a fallback,
 * not dropped.
 */
const toPairs = (terms: readonly Term[], setIds: OwnerIds) =>
  terms.map((term): [Term, string] => [term, setIds.get(term.vocabularyId) ?? ""]);
