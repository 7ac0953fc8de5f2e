import type { EventChannel } from "redux-saga";
import { put, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SyncTask } from "@/core/enums/SyncTask";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import { DatabaseEvent } from "../facade/DatabaseEvent";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { DatabaseEventChannel } from "../facade/DatabaseEventChannel";

const TASKS: Record<DatabaseEvent, SyncTask> = {
  [DatabaseEvent.USER_UPDATED_FROM_LOCAL]: SyncTask.UPLOAD_USER,
  [DatabaseEvent.SET_INSERTED_FROM_LOCAL]: SyncTask.UPLOAD_SETS,
  [DatabaseEvent.SET_UPDATED_FROM_LOCAL]: SyncTask.UPLOAD_SETS,
  [DatabaseEvent.VOCABULARY_INSERTED_FROM_LOCAL]: SyncTask.UPLOAD_VOCABULARY,
  [DatabaseEvent.VOCABULARY_UPDATED_FROM_LOCAL]: SyncTask.UPLOAD_VOCABULARY,
  // Results travel with the terms that the lesson has changed.
  [DatabaseEvent.LESSON_RESULT_INSERTED]: SyncTask.UPLOAD_VOCABULARY,
};

/** Asks for an upload whenever the learner has changed something on this device. */
export class ObserveLocalUpdateSaga extends ProtectedSaga {
  constructor(private readonly events: DatabaseEventBus) {
    super();
  }

  run() {
    return [background("local changes", () => this.observe())];
  }

  private *observe(): SagaIterator<void> {
    yield take(ActionType.SYNC__OBSERVE_LOCAL_UPDATES_FOR_SYNCING);
    const channel: EventChannel<DatabaseEvent> = new DatabaseEventChannel(this.events).createChannel();
    try {
      yield put(createAction(ActionType.SYNC__OBSERVING_LOCAL_UPDATES_FOR_SYNCING));
      while (true) {
        const event: DatabaseEvent = yield take(channel);
        yield put(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask: TASKS[event] }));
      }
    } finally {
      channel.close();
    }
  }
}
