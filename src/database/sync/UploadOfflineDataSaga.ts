/*
 * Brings course progress stored on the device to the course server in one pass. It reads the local
 * rows, fetches what the server holds, merges the two for each course and sends the merged records
 * that differ from the server's. A failure is turned into a result by `performTask`, and the
 * stored rows are left as they are, so a later run compares everything anew.
 */
import { compareStructural } from "mobx";
import { put } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import { isRecord } from "@/core/utils/isRecord";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DatabaseHandle } from "@/platform/database/types";
import type { CacheCourseModel } from "../models/CacheCourseModel";
import {
  getAllCourseProgressByUserId,
  type SyncedCourseProgress,
  updateCourseProgress,
} from "./courseProgressService";
import { mergeProgress } from "./mergeProgress";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { SyncConnection } from "./SyncConnection";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.USER__UPLOAD_OFFLINE_DATA_SUCCEEDED]: { noMore: true };
  }
}

/** Sends the progress in courses that was made while the course server could not be reached. */
export class UploadOfflineDataSaga implements SyncStep {
  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly cacheCourseModel: CacheCourseModel,
    private readonly connection: SyncConnection,
  ) {}

  *run(): SagaIterator<StepResult> {
    const failed = ActionType.USER__UPLOAD_OFFLINE_DATA_FAILED;
    const result = yield* performTask("Sending course progress", failed, () => this.uploadOfflineData());
    // Courses have a server of their own: without it, the others can still be reached.
    return { ...result, isCutOff: false };
  }

  /**
   * One run covers all courses. `noMore` is therefore true at once, and the caller's loop over
   * pages ends after a single pass.
   */
  private *uploadOfflineData(): SagaIterator<{ noMore: true }> {
    const local = yield* wait(this.cacheCourseModel.getAllCourseProgress(this.userDb));
    // With nothing stored no request is made, yet success is still announced.
    if (local.length > 0) yield* wait(this.send(local));
    yield put(createAction(ActionType.USER__UPLOAD_OFFLINE_DATA_SUCCEEDED, { noMore: true }));
    return { noMore: true };
  }

  private async send(local: readonly { courseId: string; dataValue: string }[]): Promise<void> {
    const entries = await getAllCourseProgressByUserId({ token: await this.connection.getAccessToken() });
    // Asked for again: the learner may have signed out meanwhile.
    const token = await this.connection.getAccessToken();
    // `Map.get` does not convert its argument, and the local ids are strings, so the server's ids
    // are made strings too.
    const stored = new Map(entries.map(({ courseId, unitProgress }) => [String(courseId), unitProgress]));
    const updates = local.flatMap(({ courseId, dataValue }) => {
      const own = parse(dataValue);
      const theirs = stored.get(courseId) ?? {};
      // Local point 5 from two o'clock and the server's point 1 with `isFinish` from one o'clock
      // give point 5 with `isFinish`.
      const unitProgress = mergeProgress(theirs, own ?? {});
      // An unreadable local text counts as `{}`, so the merge equals the server's copy and no
      // update goes out.
      return compareStructural(unitProgress, theirs)
        ? []
        : updateCourseProgress({ token, courseId, unitProgress });
    });
    // Waits for every update to end before the first failure is thrown, so one bad course does not
    // cut short the wait for the others.
    const outcomes = await Promise.allSettled(updates);
    for (const outcome of outcomes) if (outcome.status === "rejected") throw outcome.reason;
  }
}

function parse(text: string): SyncedCourseProgress | undefined {
  try {
    const value: unknown = JSON.parse(text);
    if (isRecord(value)) return value;
    throw new Error("The stored course progress is no record.");
  } catch (failure) {
    // Broken JSON and a value that is no record both end here. The row is skipped, and the other
    // courses go on.
    reportFailure(failure, "Reading course progress");
    return undefined;
  }
}
