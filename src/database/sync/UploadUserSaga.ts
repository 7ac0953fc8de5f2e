/*
 * Uploads the learner's own changed data to the main server and passes the settings on to the
 * sign-on service. A run reads what is unsent, posts it with its change marks, forwards the
 * settings that were not repeats, and then marks the data as synced in a transaction. Without
 * unsent data it sends nothing and reports that there is no more. The order matters: marking comes
 * last, so a failed request leaves the change to be sent again.
 */
import { put } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import { assertTrue } from "@/core/utils/assertTrue";
import { redact } from "@/core/utils/redact";
import type { DatabaseHandle } from "@/platform/database/types";
import { UploadUserResponseResolver } from "@/validation/answers";
import { getRowPart } from "@/validation/changeMarks";
import type { DirtyUserModel } from "../models/DirtyUserModel";
import type { UserSetting } from "../models/UserModel";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { SyncConnection } from "./SyncConnection";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    /**
     * Only the user goes into the action; the change marks and the marking function stay inside
     * the saga.
     */
    [ActionType.USER__UPLOADING_USER]: Pick<
      Awaited<ReturnType<DirtyUserModel["getDirtyUserForSyncing"]>>,
      "user"
    >;
    [ActionType.USER__UPLOAD_USER_SUCCEEDED]: { noMore: boolean };
  }
}

/** Sends what the learner changed of their profile and settings. */
export class UploadUserSaga implements SyncStep {
  private readonly resolver = new UploadUserResponseResolver();

  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly dirtyUserModel: DirtyUserModel,
    private readonly connection: SyncConnection,
    private readonly signOnUrl: string,
  ) {}

  run(): SagaIterator<StepResult> {
    return performTask("Sending the user", ActionType.USER__UPLOAD_USER_FAILED, () => this.uploadUser());
  }

  private *uploadUser(): SagaIterator<Omit<StepResult, "success">> {
    const { user, changeMarks, markUserAsSynced } = yield* wait(
      this.dirtyUserModel.getDirtyUserForSyncing(this.userDb, this.connection.userId),
    );
    // Put even when nothing is due; `user` is then empty.
    yield put(createAction(ActionType.USER__UPLOADING_USER, { user }));
    let wasRepeated = false;
    if (user) {
      const reply = yield* wait(this.connection.post("/upload-user", { user, changeMarks }));
      // `repeated` names parts of the user, in the form that `getRowPart` builds. A setting whose
      // part is listed is dropped from `news`.
      const { success, repeated = [] } = this.resolver.resolve(reply, true);
      // Another device may have replaced a setting that was sent before.
      const news = user.extraData.filter(
        ({ dataName }) => !repeated.includes(getRowPart("extraData", dataName)),
      );
      if (news.length > 0) yield* this.updateGroup(news);
      // Throws before the marking, so a user that was not taken stays unsent.
      assertTrue(success, "The server did not take the user.");
      yield* wait(this.userDb.transaction(markUserAsSynced));
      // On a repeat the caller queues a download of the user, which brings what the server holds
      // instead.
      wasRepeated = repeated.length > 0;
    }
    // After a successful send this is false, so the caller runs once more. That run picks up
    // changes made meanwhile or finds nothing and ends.
    const noMore = !user;
    yield put(createAction(ActionType.USER__UPLOAD_USER_SUCCEEDED, { noMore }));
    return { noMore, wasRepeated };
  }

  /** The sign-on service keeps a copy of the settings. The main server has them: a failure here is only noted. */
  private *updateGroup(items: readonly UserSetting[]): SagaIterator<void> {
    // Keyed by `dataName`; if a name came twice, the later item would win.
    const settings = Object.fromEntries(items.map((item) => [item.dataName, item]));
    try {
      yield* wait(this.connection.post("/update-groupEx", settings, this.signOnUrl));
    } catch (failure) {
      // The message is redacted before it enters an action. Anything thrown that is no `Error` is
      // noted with an empty text.
      const error = failure instanceof Error ? redact(failure.message) : "";
      yield put(createAction(ActionType.ERROR_TRACKING, { type: "update-groupEx-extraData", error }));
    }
  }
}
