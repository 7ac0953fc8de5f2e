import type { Action } from "../actions/Action";
import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import type { InferableAction } from "../actions/InferableAction";
import type { Config } from "../config/config";
import type { Env } from "../config/env";
import { type CoreTables, createCore } from "./createCore";
import type { RemoteConfig } from "./RemoteConfig";
import type { SagaServices } from "./SagaServices";

/** For tests: the app's own action store and event bus, with the given sagas and stores running on it. */
export function createTestCore(
  tables: Partial<CoreTables>,
  settings: { env?: Partial<Env>; config?: Partial<Config>; services?: Partial<SagaServices> } = {},
) {
  const core = createCore({
    env: { ...settings.env } as Env,
    config: { ...settings.config } as Config,
    services: { ...settings.services } as SagaServices,
    tables: { stores: [], publicSagas: [], protectedSagas: [], ...tables },
  });
  core.run();
  const bus = core.eventBusFactory.createBus();

  /** Publishes a request as a delegate does, and gives the answer that ends it. */
  const request = (action: Action): Promise<InferableAction> =>
    new Promise((resolve) => {
      bus.pubsub(action, (record, remove) => {
        const { type, requestId } = record.action;
        const isOwn = requestId?.startsWith(`${action.type}#`);
        if (!isOwn || !/_(SUCCEEDED|FAILED)$|__ALREADY_/.test(type)) return;
        remove();
        resolve(record.action);
      });
    });

  return {
    ...core,
    bus,
    request,
    signIn: (remoteConfig: Partial<RemoteConfig> = {}) =>
      request(createAction(ActionType.ROOT__FORK_PROTECTED_SAGAS, { remoteConfig })),
    signOut: () => request(createAction(ActionType.ROOT__CANCEL_PROTECTED_SAGAS)),
  };
}
