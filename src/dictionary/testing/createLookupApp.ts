/*
 * Builds a signed-in app around a test server: requests are redirected, a learner and the real
 * stores and sagas are put together, and the services are registered. The network store is set to
 * connected before signing in.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { httpClient } from "@/core/request/httpClient";
import { coreStores } from "@/core/store/coreStores";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { createTestCore } from "@/core/testing/createTestCore";
import { createLearner } from "@/database/testing/createLearner";
import { stateStores } from "@/state/stateStores";
import { wordbookSagas } from "@/wordbook/wordbookSagas";
import { dictionarySagas } from "../dictionarySagas";

/** A learner's app that looks words up on the given server. `asked` lists the paths that it asked for. */
export async function createLookupApp(serverUrl: string) {
  const asked: string[] = [];
  // Taken before the spy replaces it. Calling `httpClient.request` inside the mock would call the
  // mock again without end.
  const { request } = httpClient;
  jest.spyOn(httpClient, "request").mockImplementation((description) => {
    const url = description.url.replace(env.SERVER_URL, serverUrl);
    // Only the path is kept, without host and query. The caller gets this same array, so later
    // requests appear in it too.
    asked.push(new URL(url).pathname);
    return request({ ...description, url });
  });
  const learner = await createLearner();
  const core = createTestCore(
    {
      stores: [...coreStores, ...stateStores],
      publicSagas: dictionarySagas.publicSagas,
      protectedSagas: [...wordbookSagas.protectedSagas, ...dictionarySagas.protectedSagas],
    },
    { services: learner, config, env: { API_URL: `${serverUrl}/api` } },
  );
  ServiceRegistry.registerAll({ ...ServiceRegistry, ...core } as unknown as typeof ServiceRegistry.services);
  runInAction(() => {
    core.rootStore.networkStore.isConnected = true;
  });
  await core.signIn();
  return { ...learner, ...core, asked };
}
