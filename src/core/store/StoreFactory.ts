/*
 * Builds a Redux store whose state is the root store itself. An action passes the given
 * middlewares, then the transaction, then the logger if there is one, and at last the reducers,
 * which change the MobX stores in place.
 */
import { applyMiddleware, legacy_createStore, type Middleware, type Store } from "redux";
import type { Action } from "../actions/Action";
import { InferableAction } from "../actions/InferableAction";
import { actionLogger } from "./actionLogger";
import type { ObservableRootStore } from "./ObservableRootStore";
import { RootStoreReducer } from "./RootStoreReducer";
import { transactionMiddleware } from "./transactionMiddleware";

export type ActionStore = Store<ObservableRootStore, Action>;

export class StoreFactory {
  private readonly middlewares: Middleware[];

  constructor(options: { enableLogging?: boolean }, middlewares: readonly Middleware[] = []) {
    // A copy, so that adding the logger leaves the caller's list alone.
    this.middlewares = [...middlewares, transactionMiddleware];
    if (options.enableLogging === true && process.env.NODE_ENV !== "production") {
      this.middlewares.push(actionLogger);
    }
  }

  createStore(rootStore: ObservableRootStore): ActionStore {
    const rootReducer = new RootStoreReducer(rootStore);
    // Redux starts with an undefined state, so the default supplies `rootStore`; the same
    // reference is returned from then on.
    const reduce = (state: ObservableRootStore = rootStore, { type, payload, requestId }: Action) => {
      rootReducer.perform(new InferableAction(type, payload, requestId));
      return state;
    };
    return legacy_createStore(reduce, applyMiddleware(...this.middlewares));
  }
}
