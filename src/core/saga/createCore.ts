/*
 * Builds the action store over one observable root store and joins the event bus and the sagas to
 * it. An action passes the event middleware, the saga middleware, the transaction and, where
 * enabled, the logger, before the reducer gives it to `RootStoreReducer`. Creating the core starts
 * no saga; that is left to `run`.
 */
import { runInAction } from "mobx";
import { applyMiddleware, legacy_createStore, type Middleware, type Store } from "redux";
import type { Action } from "../actions/Action";
import { InferableAction } from "../actions/InferableAction";
import type { Config } from "../config/config";
import type { Env } from "../config/env";
import { EventBusFactory } from "../events/EventBusFactory";
import { EventFacade } from "../events/EventFacade";
import { makeInitialState } from "../store/makeInitialState";
import type { ObservableRootStore } from "../store/ObservableRootStore";
import { RootStoreReducer } from "../store/RootStoreReducer";
import type { StoreDefinition } from "../store/StoreDefinition";
import { redact } from "../utils/redact";
import { SagaFacade, type SagaTables } from "./SagaFacade";
import type { SagaServices } from "./SagaServices";

/** Views and reactions see all that one dispatch changes at once. */
const transactionMiddleware: Middleware = () => (next) => (action) => runInAction(() => next(action));

/** A development aid: the console of a released app can be read by others. */
const actionLogger: Middleware = () => (next) => (action) => {
  const { type, payload, requestId } = action as Action;
  console.debug(type, redact(payload), requestId ?? "");
  return next(action);
};

type ActionStore = Store<ObservableRootStore, Action>;

class StoreFactory {
  private readonly middlewares: Middleware[];

  constructor(options: { enableLogging?: boolean }, middlewares: readonly Middleware[] = []) {
    // The transaction comes after the given middlewares, so it closes as soon as the reducer is
    // done. The saga middleware hands an action to the sagas after `next` returns, and they find
    // the stores already changed.
    this.middlewares = [...middlewares, transactionMiddleware];
    if (options.enableLogging === true && process.env.NODE_ENV !== "production") {
      this.middlewares.push(actionLogger);
    }
  }

  createStore(rootStore: ObservableRootStore): ActionStore {
    const rootReducer = new RootStoreReducer(rootStore);
    // Gives back the same object whatever the action, so comparing the old and new state tells a
    // Redux subscriber nothing; changes show through MobX. Redux also calls this with an action of
    // its own while the store is created, when `state` is undefined and the default steps in.
    const reduce = (state: ObservableRootStore = rootStore, { type, payload, requestId }: Action) => {
      rootReducer.perform(new InferableAction(type, payload, requestId));
      return state;
    };
    return legacy_createStore(reduce, applyMiddleware(...this.middlewares));
  }
}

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
    // The builders receive the `services` object itself, and not before this call, so services
    // added to it after `createCore` still reach them.
    run: () => sagaFacade.run(),
  };
}
