import type { Config } from "../config/config";
import type { Env } from "../config/env";
import { EventBusFactory } from "../events/EventBusFactory";
import { EventFacade } from "../events/EventFacade";
import { makeInitialState } from "../store/makeInitialState";
import type { StoreDefinition } from "../store/StoreDefinition";
import { StoreFactory } from "../store/StoreFactory";
import { SagaFacade, type SagaTables } from "./SagaFacade";
import type { SagaServices } from "./SagaServices";

export interface CoreTables extends SagaTables {
  stores: readonly StoreDefinition[];
}

/** Joins the stores, the event bus and the sagas. Call `run` when all that the sagas rely on is registered. */
export function createCore(options: {
  env: Env;
  config: Config;
  services: SagaServices;
  tables: CoreTables;
  enableLogging?: boolean;
}) {
  const { env, config, services, tables, enableLogging } = options;
  const rootStore = makeInitialState(tables.stores);
  const eventFacade = new EventFacade();
  const sagaFacade = new SagaFacade(env, config, services, tables);
  const middlewares = [eventFacade.getMiddleware(), sagaFacade.getMiddleware()];
  const store = new StoreFactory({ enableLogging }, middlewares).createStore(rootStore);
  return {
    rootStore,
    eventBusFactory: new EventBusFactory(store, eventFacade),
    run: () => sagaFacade.run(),
  };
}
