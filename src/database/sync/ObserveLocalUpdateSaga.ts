/*
 * Turns database events about local changes into requests for upload tasks. It waits for the
 * action that switches observing on, then subscribes to the event bus through a channel and takes
 * one event at a time. The channel's buffer merges equal events that wait, so a burst of changes
 * does not become a long queue.
 */
import { type Buffer, type EventChannel, eventChannel } from "redux-saga";
import { put, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SyncTask } from "@/core/enums/SyncTask";
import { errorConverter } from "@/core/request/ErrorConverter";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import { redact } from "@/core/utils/redact";
import { DatabaseEvent } from "../facade/DatabaseEvent";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";

export class DatabaseEventChannel {
  constructor(private readonly events: DatabaseEventBus) {}

  /** Keeps what happens while nobody takes from it: equal events once, in the order of their first. */
  createChannel(): EventChannel<DatabaseEvent> {
    return eventChannel((emit) => this.events.subscribe(emit), createMergingBuffer());
  }
}

/**
 * Adding a waiting event again leaves a Set unchanged: A, B, A gives A, B. Once taken, an event
 * can enter again, so a change made during its handling is not lost.
 */
function createMergingBuffer<T>(): Buffer<T> {
  const waiting = new Set<T>();
  const take = () => {
    const [first] = waiting;
    if (first !== undefined) waiting.delete(first);
    return first;
  };
  return {
    isEmpty: () => waiting.size === 0,
    put: (message) => {
      waiting.add(message);
    },
    take,
    flush() {
      const all = [...waiting];
      waiting.clear();
      return all;
    },
  };
}

/**
 * Events without an entry ask for no upload. Merging goes by event, not by task: an insertion and
 * an update of sets that both wait ask for the same task twice.
 */
const TASKS: Partial<Record<DatabaseEvent, SyncTask>> = {
  [DatabaseEvent.USER_UPDATED_FROM_LOCAL]: SyncTask.UPLOAD_USER,
  [DatabaseEvent.SET_INSERTED_FROM_LOCAL]: SyncTask.UPLOAD_SETS,
  [DatabaseEvent.SET_UPDATED_FROM_LOCAL]: SyncTask.UPLOAD_SETS,
  [DatabaseEvent.VOCABULARY_INSERTED_FROM_LOCAL]: SyncTask.UPLOAD_VOCABULARY,
  [DatabaseEvent.VOCABULARY_UPDATED_FROM_LOCAL]: SyncTask.UPLOAD_VOCABULARY,
};

/**
 * Asks for an upload whenever the learner has changed something on this device. For a lesson result, whoever stores it
 * does so.
 */
export class ObserveLocalUpdateSaga extends ProtectedSaga {
  constructor(private readonly events: DatabaseEventBus) {
    super();
  }

  run() {
    return [background("local changes", () => this.allowObserveLocalUpdatesForSyncing())];
  }

  private *allowObserveLocalUpdatesForSyncing(): SagaIterator<void> {
    yield take(ActionType.SYNC__OBSERVE_LOCAL_UPDATES_FOR_SYNCING);
    let channel: EventChannel<DatabaseEvent> | undefined;
    try {
      channel = new DatabaseEventChannel(this.events).createChannel();
      // Put once the channel exists, so changes made in answer to this notice are already caught.
      yield put(createAction(ActionType.SYNC__OBSERVING_LOCAL_UPDATES_FOR_SYNCING));
      while (true) {
        const event: DatabaseEvent = yield take(channel);
        const syncTask = TASKS[event];
        if (syncTask) yield put(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask }));
      }
    } catch (failure) {
      // The loop has ended by now: after a failure, this run observes no further events.
      const payload = { errorCode: errorConverter.getErrorCode(failure), error: redact(failure) };
      yield put(createAction(ActionType.SYNC__OBSERVE_LOCAL_UPDATES_FOR_SYNCING_FAILED, payload));
    } finally {
      // Runs on cancellation, too, and ends the subscription to the bus. The channel is undefined
      // if creating it threw.
      channel?.close();
    }
  }
}
