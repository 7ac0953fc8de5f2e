/*
 * Loads the learner's profile from the server in a single request, checks the reply and hands the
 * user to the local model for storing. Actions announce the start and the success, and the failure
 * type is passed to the shared task runner.
 */
import { put } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import type { DatabaseHandle } from "@/platform/database/types";
import { DownloadUserResponseResolver } from "@/validation/answers";
import { receiveUser } from "@/validation/receiveUser";
import type { UserModel } from "../models/UserModel";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { SyncConnection } from "./SyncConnection";

/** Fetches the learner's profile and settings. */
export class DownloadUserSaga implements SyncStep {
  private readonly resolver = new DownloadUserResponseResolver();

  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly userModel: UserModel,
    private readonly connection: SyncConnection,
  ) {}

  run(): SagaIterator<StepResult> {
    return performTask("Downloading the user", ActionType.USER__DOWNLOAD_USER_FAILED, () =>
      this.downloadUser(),
    );
  }

  private *downloadUser(): SagaIterator<{ noMore: true }> {
    yield put(createAction(ActionType.USER__DOWNLOADING_USER));
    // The reply is checked before anything is stored: if this throws, neither the storing nor the
    // success action below is reached.
    const reply = receiveUser(yield* wait(this.connection.get("/download-user")), this.resolver);
    yield* wait(this.userModel.storeServerUser(this.userDb, reply.user));
    // Put after the storing has finished, so that whoever reacts by reading the database finds the
    // new data.
    yield put(createAction(ActionType.USER__DOWNLOAD_USER_SUCCEEDED));
    return { noMore: true };
  }
}
