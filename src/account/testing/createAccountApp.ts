/*
 * Builds a whole app for tests, with real stores, sagas and database services, and points its
 * addresses at a given server. It starts the app before handing it over, so a test begins after
 * the initialize request has been answered. Requests go through one helper that returns the
 * payload of the answer.
 */
import type { PayloadArgument } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { createDatabaseServices } from "@/database/createDatabaseServices";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { serviceSagas } from "@/state/services/serviceSagas";
import { stateStores } from "@/state/stateStores";
import { accountSagas } from "../sagas/accountSagas";

/** An app that has just been started. With the platform of an earlier one it is the same phone, started again. */
export async function createAccountApp(serverUrl: string, platform = createDatabasePlatform()) {
  const services = createDatabaseServices(platform);
  // The service sagas add only public ones; the other two groups also bring protected sagas.
  const core = createTestCore(
    {
      stores: [...coreStores, ...stateStores],
      publicSagas: [databaseSagas, serviceSagas, accountSagas].flatMap(({ publicSagas }) => publicSagas),
      protectedSagas: [databaseSagas, accountSagas].flatMap(({ protectedSagas }) => protectedSagas),
    },
    {
      services,
      env: { API_URL: `${serverUrl}/api` },
      config: {
        ...config,
        general: {
          ...config.general,
          SSO_API: `${serverUrl}/sso`,
          API_END_POINT_SUB: `${serverUrl}/account/`,
        },
      },
    },
  );
  const seen: ActionType[] = [];
  // Subscribed before the app is initialized, so the list also holds the actions of the start
  // itself, in their order.
  core.bus.subscribe(({ action }) => seen.push(action.type));
  const ask = async <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
    (await core.request(createAction(type, ...payload))).payload;
  await ask(ActionType.APP__INITIALIZE);
  return {
    ...services,
    platform,
    seen,
    ask,
    bus: core.bus,
    rootStore: core.rootStore,
    // Asks anew at each call, so a test sees the token as it is then, or null.
    getToken: async (): Promise<string | null> => (await ask(ActionType.USER__GET_TOKEN)).accessToken,
  };
}
