/*
 * Describes lesson results to the upload saga: getDue reads up to the limit, the page goes to one
 * path, and marking it as synced deletes the rows inside the transaction that the caller passes
 * in.
 */
import { UploadLessonResultsResponseResolver } from "@/validation/answers";
import type { ModelList } from "../models/ModelFactory";
import type { UploadSource } from "./UploadSaga";

/** Results are not edited: once the server has them, the device forgets them. */
export const createLessonResultSource = ({ lessonResultModel }: ModelList): UploadSource => ({
  listName: "lessonResults",
  key: "lessonResultId",
  path: "/upload-lesson-results",
  replyResolver: new UploadLessonResultsResponseResolver(),
  getDue: async (database, limit) => ({
    list: await lessonResultModel.getLessonResults(database, limit),
    markAsSynced: (transaction, ids) => lessonResultModel.deleteLessonResults(transaction, ids),
  }),
});
