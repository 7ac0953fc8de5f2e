import { call, delay, fork, put, race, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { restoreRemoteConfig } from "@/core/config/remoteSettings";
import { ask } from "@/core/saga/ask";
import { PublicSaga } from "@/core/saga/PublicSaga";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { serve } from "@/core/saga/serve";

const CHECK_LIMIT = 2000;

/** Until the device has told whether it is connected, whoever asks for content is told that it is not. */
function* waitForConnectionCheck(): SagaIterator<void> {
  yield race([take(ActionType.NETWORK__CHECK_CONNECTION_SUCCEEDED), delay(CHECK_LIMIT)]);
}

/** Prepares what everything else needs: whether there is a network, the last settings, the device's own database. */
export class AppSaga extends PublicSaga {
  private isInitialized = false;

  run() {
    const saga = this;
    return [
      serve(
        // The start-up screen shows the failures of the database itself, and may then ask again.
        { request: ActionType.APP__INITIALIZE, failed: null },
        function* (_, answer) {
          if (saga.isInitialized) return answer.instead(ActionType.APP__ALREADY_INITIALIZED);
          answer.put(ActionType.APP__INITIALIZING);
          yield fork(waitForConnectionCheck);
          yield put(createAction(ActionType.NETWORK__CHECK_CONNECTION));
          yield put(createAction(ActionType.NETWORK__DETECT_LANGUAGE));
          yield put(createAction(ActionType.NETWORK__OBSERVE_CONNECTION_CHANGE));
          yield call(restoreRemoteConfig);
          yield* ask(createAction(ActionType.DATABASE__CONNECT_SHARED_DB), [
            ActionType.DATABASE__CONNECT_SHARED_DB_SUCCEEDED,
            ActionType.DATABASE__ALREADY_CONNECTED_SHARED_DB,
          ]);
          yield* ask(createAction(ActionType.DATABASE__CHECK_SHARED_DB), [
            ActionType.DATABASE__CHECK_SHARED_DB_SUCCEEDED,
            ActionType.DATABASE__ALREADY_CHECKED_SHARED_DB,
          ]);
          saga.isInitialized = true;
        },
      ),
    ];
  }
}
