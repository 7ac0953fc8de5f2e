/*
 * Builds the table that says, for each sync task, which steps carry it out and in what order they
 * are listed. Sets and vocabulary are each described as a source and a target, and the generic
 * sagas are put together from such a description, the user database, the connection and the page
 * limits. The two directions of a kind are tied together by one LastSecond object: the download
 * gets it, and the upload of the same kind is given its forget function. All of it is made anew
 * for each call, so a table belongs to one connection.
 */
import { SyncTask } from "@/core/enums/SyncTask";
import type { SagaServices } from "@/core/saga/SagaServices";
import { UploadLessonResultsResponseResolver } from "@/validation/answers";
import type { ModelList } from "../models/ModelFactory";
import { DownloadIncompatibleSaga } from "./DownloadIncompatibleSaga";
import { DownloadSaga } from "./DownloadSaga";
import type { DownloadTarget } from "./DownloadTarget";
import { DownloadUserSaga } from "./DownloadUserSaga";
import { JoinTermsSaga } from "./JoinTermsSaga";
import { LastSecond } from "./LastSecond";
import type { SyncStep } from "./performTask";
import { RecordReceiver } from "./RecordReceiver";
import type { SyncConnection } from "./SyncConnection";
import { createSetSource, createSetTarget } from "./setRecords";
import { UploadOfflineDataSaga } from "./UploadOfflineDataSaga";
import { UploadSaga, type UploadSource } from "./UploadSaga";
import { UploadUserSaga } from "./UploadUserSaga";
import { createVocabularySource, createVocabularyTarget } from "./vocabularyRecords";

/** Results are not edited: once the server has them, the device forgets them. */
const createLessonResultSource = ({ lessonResultModel }: ModelList): UploadSource => ({
  listName: "lessonResults",
  key: "lessonResultId",
  path: "/upload-lesson-results",
  replyResolver: new UploadLessonResultsResponseResolver(),
  getDue: async (database, limit) => ({
    list: await lessonResultModel.getLessonResults(database, limit),
    markAsSynced: (transaction, ids) => lessonResultModel.deleteLessonResults(transaction, ids),
  }),
});

interface Settings {
  signOnUrl: string;
  uploadLimit: number;
  downloadLimit: number;
}

/** What each task does, step by step. */
export function createSyncSteps(
  { database, models }: SagaServices,
  connection: SyncConnection,
  { signOnUrl, uploadLimit, downloadLimit }: Settings,
): Record<SyncTask, SyncStep[]> {
  const userDb = database.getDb("user");
  // lastSecond is optional because lesson results are uploaded but have no download here, so their
  // upload has nothing to forget.
  const upload = (source: UploadSource, lastSecond?: LastSecond) =>
    new UploadSaga(source, userDb, connection, uploadLimit, lastSecond?.forget);
  // Both downloads of a kind share one receiver, so call this once for each kind and take the
  // parts from the result.
  const download = (target: DownloadTarget) => {
    const receiver = new RecordReceiver(target, userDb);
    const lastSecond = new LastSecond(target.listName, userDb);
    return {
      lastSecond,
      changed: new DownloadSaga(target, receiver, lastSecond, connection, downloadLimit),
      incompatible: new DownloadIncompatibleSaga(target, receiver, userDb, connection, downloadLimit),
    };
  };
  // Made before the table, since the upload of sets needs the LastSecond that belongs to their
  // download.
  const sets = download(createSetTarget(models));
  // Kept by name because JoinTermsSaga works on the same target as the download.
  const terms = createVocabularyTarget(models);
  const vocabulary = download(terms);
  return {
    [SyncTask.UPLOAD_USER]: [new UploadUserSaga(userDb, models.dirtyUserModel, connection, signOnUrl)],
    [SyncTask.DOWNLOAD_USER]: [new DownloadUserSaga(userDb, models.userModel, connection)],
    [SyncTask.UPLOAD_SETS]: [upload(createSetSource(models), sets.lastSecond)],
    [SyncTask.DOWNLOAD_SETS]: [sets.changed],
    [SyncTask.DOWNLOAD_INCOMPATIBLE_SETS]: [sets.incompatible],
    [SyncTask.UPLOAD_VOCABULARY]: [
      new JoinTermsSaga(userDb, models.vocabularyModel, connection, terms),
      upload(createVocabularySource(models), vocabulary.lastSecond),
      upload(createLessonResultSource(models)),
    ],
    [SyncTask.DOWNLOAD_VOCABULARY]: [vocabulary.changed],
    [SyncTask.DOWNLOAD_INCOMPATIBLE_VOCABULARY]: [vocabulary.incompatible],
    [SyncTask.UPLOAD_OFFLINE_DATA]: [new UploadOfflineDataSaga(userDb, models.cacheCourseModel, connection)],
  };
}
