import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { createTestCore } from "@/core/saga/createTestCore";
import { createDatabaseServices } from "@/database/createDatabaseServices";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { serviceSagas } from "@/state/services/serviceSagas";
import { accountSagas } from "../sagas/accountSagas";

/** An app that has just been started. With the platform of an earlier one it is the same phone, started again. */
export async function createAccountApp(serverUrl: string, platform = createDatabasePlatform()) {
  const services = createDatabaseServices(platform);
  const core = createTestCore(
    {
      publicSagas: [databaseSagas, serviceSagas, accountSagas].flatMap(({ publicSagas }) => publicSagas),
      protectedSagas: accountSagas.protectedSagas,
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
  core.bus.subscribe(({ action }) => seen.push(action.type));
  const ask = async (type: ActionType, payload?: object) =>
    (await core.request(createAction(type, payload))).payload;
  await ask(ActionType.APP__INITIALIZE);
  return {
    ...services,
    platform,
    seen,
    ask,
    bus: core.bus,
    getToken: async (): Promise<string | null> => (await ask(ActionType.USER__GET_TOKEN)).accessToken,
  };
}
