import type { ActionOf } from "../actions/Action";
import type { PayloadArgument, PayloadOf } from "../actions/ActionPayloads";
import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import type { Failure } from "../actions/Failure";
import type { AnswerType } from "../actions/getAnswerAction";
import type { Config } from "../config/config";
import type { Env } from "../config/env";
import { type CoreTables, createCore } from "../saga/createCore";
import type { RemoteConfig } from "../saga/RemoteConfig";
import type { SagaServices } from "../saga/SagaServices";

/** The payload of either ending: a test reads the fields of the one that it expects. */
type EndingPayload<Type extends ActionType> = Failure & Fields<PayloadOf<AnswerType<Type, "SUCCEEDED">>>;
type Fields<Payload> = [Payload] extends [null] ? unknown : NonNullable<Payload>;

interface Ending<Type extends ActionType> {
  type: ActionType;
  payload: EndingPayload<Type>;
}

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

  /** Publishes a request as a delegate does, and gives the answer that ends it, a failure too. */
  const request = <Type extends ActionType>(action: ActionOf<Type>): Promise<Ending<Type>> =>
    new Promise((resolve) => {
      bus.pubsub(action, (record, remove) => {
        const { type, payload, requestId } = record.action;
        const isOwn = requestId?.startsWith(`${action.type}#`);
        if (!isOwn || !/_(SUCCEEDED|FAILED)$|__ALREADY_/.test(type)) return;
        remove();
        resolve({ type, payload: payload as EndingPayload<Type> });
      });
    });

  return {
    ...core,
    bus,
    request,
    /** The payload of the answer that ends the request. */
    ask: async <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
      (await request(createAction(type, ...payload))).payload,
    signIn: (remoteConfig: Partial<RemoteConfig> = {}) =>
      request(
        createAction(ActionType.ROOT__FORK_PROTECTED_SAGAS, { remoteConfig: remoteConfig as RemoteConfig }),
      ),
    signOut: () => request(createAction(ActionType.ROOT__CANCEL_PROTECTED_SAGAS)),
  };
}
