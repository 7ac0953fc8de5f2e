/*
 * Starts the app's core for a test, with its requests led to a local server. It signs a new user
 * up there, puts the token into the learner's database, builds the core on that database, fills
 * the stores and only then signs in. The caller gets the core together with the token.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { set } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";
import { coreStores } from "@/core/store/coreStores";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { createTestCore } from "@/core/testing/createTestCore";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { createLearner, USER_ID } from "@/database/testing/createLearner";
import { stateStores } from "@/state/stateStores";
import { ObservableUser } from "@/state/user/ObservableUser";
import type { TestServer } from "../../../local-server/testing/startTestServer";
import { videoSagas } from "../videoSagas";

/** A signed-in learner with the video sagas, over a local server. */
export async function openVideoApp(server: TestServer) {
  const { request } = httpClient;
  jest
    .spyOn(httpClient, "request")
    .mockImplementation((asked) => request({ ...asked, url: asked.url.replace(env.SERVER_URL, server.url) }));
  const learner = await createLearner();
  // The random part lets many tests sign up on one server without meeting an account that exists.
  const { token } = await server.signUp(`viewer${Math.random()}@example.com`);
  await learner.database.getDb("shared").transaction((transaction) => {
    learner.models.sessionModel.upsertUserId(transaction, USER_ID);
    learner.models.sessionModel.upsertAccessToken(transaction, token);
  });
  const core = createTestCore(
    {
      stores: [...coreStores, ...stateStores],
      publicSagas: videoSagas.publicSagas,
      protectedSagas: [...databaseSagas.protectedSagas, ...videoSagas.protectedSagas],
    },
    { services: learner, config, env },
  );
  // Code that asks the registry instead of the core must get the same objects, so those of the
  // core win over entries of the same name.
  ServiceRegistry.registerAll({ ...ServiceRegistry, ...core } as unknown as typeof ServiceRegistry.services);
  const { rootStore } = core;
  runInAction(() => {
    rootStore.networkStore.isConnected = true;
    rootStore.userStore.currentUser = new ObservableUser({ userId: USER_ID } as never);
  });
  // This setting holds an address of its own, so it is pointed at the test server separately.
  set("hostApiCourse", `${server.url}/course/`);
  await core.signIn();
  return { ...core, token };
}
