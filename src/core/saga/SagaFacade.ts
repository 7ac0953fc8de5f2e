/*
 * Owns the redux-saga middleware, ties it to the action store and starts the root saga on it. The
 * middleware must be applied to a store before `run`, because redux-saga refuses to run a saga on
 * one that is not mounted.
 */
import type { Middleware } from "redux";
import createSagaMiddleware from "redux-saga";
import type { Config } from "../config/config";
import type { Env } from "../config/env";
import { reportFailure } from "../utils/reportFailure";
import type { ProtectedSagaBuilder } from "./ProtectedSaga";
import type { PublicSagaBuilder } from "./PublicSaga";
import { RootSaga } from "./RootSaga";
import type { SagaServices } from "./SagaServices";

export interface SagaTables {
  publicSagas: readonly PublicSagaBuilder[];
  protectedSagas: readonly ProtectedSagaBuilder[];
}

export class SagaFacade {
  private readonly sagaMiddleware = createSagaMiddleware({
    onError: (failure) => reportFailure(failure, "Root saga"),
  });

  constructor(
    private readonly env: Env,
    private readonly config: Config,
    private readonly services: SagaServices,
    private readonly tables: SagaTables,
  ) {}

  getMiddleware(): Middleware {
    return (store) => {
      // This `dispatch` goes through the whole middleware chain, so an action sent with it from
      // the saga context takes the same way as one sent from outside.
      this.sagaMiddleware.setContext({ dispatch: store.dispatch });
      return this.sagaMiddleware(store);
    };
  }

  /** Starts the sagas. Called once, when the action store exists. */
  run(): void {
    const root = new RootSaga(this.services, this.tables.publicSagas, this.tables.protectedSagas);
    this.sagaMiddleware.run(() => root.run(this.env, this.config));
  }
}
