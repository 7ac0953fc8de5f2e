/*
 * Keeps two things current: the app's settings, and the remote configuration in the shared
 * database. Requests to read the configuration are answered from the database, while an update
 * fetches it from the server, checks it and stores it. Two background loops drive the fetching:
 * one loads the settings until they have been fetched once, the other updates the configuration
 * after start-up, after each sign-out and, following a failure, when the network returns. The
 * second loop works through the same actions that other code can publish, so its results are
 * announced in the same way.
 */
import { call, put, take } from "redux-saga/effects";
import type { Action } from "@/core/actions/Action";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { InferableAction } from "@/core/actions/InferableAction";
import type { Env } from "@/core/config/env";
import { hasFetchedRemoteConfig, loadRemoteConfig } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { ask } from "@/core/saga/ask";
import { PublicSaga } from "@/core/saga/PublicSaga";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { waitForFirstScreen } from "@/core/utils/waitForFirstScreen";
import { receiveReply } from "@/core/validator/receiveReply";
import { GetRemoteConfigResponseResolver } from "@/validation/answers";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.REMOTE_CONFIG__FETCH_SUCCEEDED]: { remoteConfig: RemoteConfig };
  }
}

/**
 * True only for a change to connected; the change that reports a lost connection does not count.
 */
function isReconnection({ type, payload }: Action): boolean {
  const action = new InferableAction(type, payload);
  return action.is(ActionType.NETWORK__CONNECTION_CHANGED) && action.payload.isConnected;
}

/**
 * Starts with the request to initialize, not with its success, so the settings do not wait for the
 * database. It ends for good once they have been fetched.
 */
function* fetchSettings(): SagaIterator<void> {
  yield take(ActionType.APP__INITIALIZE);
  yield call(loadRemoteConfig);
  // Success is judged by this flag, not by the call returning. Each reconnection allows one more
  // attempt.
  while (!hasFetchedRemoteConfig()) {
    yield take((action: { type: string }) => isReconnection(action as Action));
    yield call(loadRemoteConfig);
  }
}

/** Answers with the configuration of last time, and fetches a new one without anybody waiting for it. */
export class RemoteConfigSaga extends PublicSaga {
  private readonly resolver = new GetRemoteConfigResponseResolver();

  constructor(private readonly services: SagaServices) {
    super();
  }

  run(env: Env) {
    const { database, models } = this.services;
    return [
      serve(
        { request: ActionType.REMOTE_CONFIG__FETCH, progress: ActionType.REMOTE_CONFIG__FETCHING },
        async () => ({
          remoteConfig: await models.remoteConfigModel.getRemoteConfig(database.getDb("shared"), true),
        }),
      ),
      serve(
        { request: ActionType.REMOTE_CONFIG__UPDATE, progress: ActionType.REMOTE_CONFIG__UPDATING },
        async () => this.insertCacheIntoDb(await this.fetchFromServer(env.API_URL)),
      ),
      background("remote settings", fetchSettings),
      background("remote configuration", () => this.keepUpToDate()),
    ];
  }

  private async fetchFromServer(base: string): Promise<RemoteConfig> {
    const { data } = await httpClient.request(createRequest("get", base, "/get-remote-config"));
    // The reply is checked here, before the caller stores it, so a malformed one fails the update
    // and leaves the stored configuration as it was.
    return receiveReply(data, this.resolver, "Receiving the remote configuration").remoteConfig;
  }

  private insertCacheIntoDb(remoteConfig: RemoteConfig): Promise<void> {
    const { database, models } = this.services;
    // One transaction for both, so a fetch time is not stored without the configuration it belongs
    // to.
    return database.getDb("shared").transaction((transaction) => {
      models.remoteConfigModel.insertRemoteConfig(transaction, remoteConfig);
      // Whole seconds: 1700000000999 milliseconds are stored as 1700000000.
      models.remoteConfigModel.insertLastFetchTime(transaction, Math.floor(Date.now() / 1000));
    });
  }

  private *keepUpToDate(): SagaIterator<void> {
    yield take(ActionType.APP__INITIALIZE_SUCCEEDED);
    const { database, models } = this.services;
    // With the one of last time, the first tab need not wait until the new one is stored.
    const lastTime = models.remoteConfigModel.getLastFetchTime(database.getDb("shared"));
    // A stored time means there is a configuration to go on with, so the update gives way to the
    // first screen. No time, or a failure to read it, means the update starts at once.
    if (yield* wait(lastTime.catch(() => null))) yield* wait(waitForFirstScreen());
    while (true) {
      // Set anew each round, so an earlier failure does not make a later success wait for a
      // reconnection.
      let isUpToDate = true;
      try {
        yield* ask(createAction(ActionType.REMOTE_CONFIG__UPDATE));
        // Published only after a successful update, so that the freshly stored configuration is
        // read and announced. A failed update throws in the line above and skips this.
        yield put(createAction(ActionType.REMOTE_CONFIG__FETCH));
      } catch {
        isUpToDate = false;
      }
      // Sign-out empties the table that also holds the configuration.
      yield take(
        (action: { type: string }) =>
          action.type === ActionType.USER__SIGN_OUT_SUCCEEDED ||
          (!isUpToDate && isReconnection(action as Action)),
      );
    }
  }
}
