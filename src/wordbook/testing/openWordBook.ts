/*
 * Prepares a signed-in word book for tests of screens. It puts the stores and sagas on top of a
 * test learner, fills in user and remote config, then loads the sets and selects the English one.
 * It resolves once that set is current, so tests can start from there.
 */
import { when } from "mobx";
import { UserSaga } from "@/account/sagas/UserSaga";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { DefaultRemoteConfig } from "@/database/models/RemoteConfigModel";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { createLearner, ENGLISH, USER_ID } from "@/database/testing/createLearner";
import { stateStores } from "@/state/stateStores";
import { wordbookSagas } from "../wordbookSagas";

/** The learner of the database tests with everything that screens of the word book need, on the English set. */
export async function openWordBook(env: Partial<Env> = {}) {
  const learner = await createLearner();
  // The learner stands in for the services the sagas get; env is passed on so that a test can vary
  // it.
  const core = createTestCore(
    {
      stores: [...coreStores, ...stateStores],
      protectedSagas: [
        ...databaseSagas.protectedSagas,
        ...wordbookSagas.protectedSagas,
        (services) => new UserSaga(services),
      ],
    },
    { services: learner, config, env },
  );
  await core.signIn(DefaultRemoteConfig);
  const { userStore, remoteConfigStore, setStore } = core.rootStore;
  userStore.setUser({ userId: USER_ID, email: "an@example.com", username: "an", displayName: "An" });
  // Spread into a new object, so the shared default keeps its own language pairs for other tests.
  remoteConfigStore.remoteConfig = { ...DefaultRemoteConfig, supportedLanguagePairs: [] };
  // Awaited, so that the request for the sets has been answered before one is selected.
  await core.request(createAction(ActionType.SET__FETCH_ALL, {}));
  core.bus.publish(createAction(ActionType.SET__SELECT, { setId: ENGLISH }));
  // Publishing gives no answer to wait for, so the store is watched instead. No timeout is set: if
  // the set is never selected, this stays pending.
  await when(() => setStore.currentSetId === ENGLISH);
  return { ...learner, ...core };
}
