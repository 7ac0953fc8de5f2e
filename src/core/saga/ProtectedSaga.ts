import type { Config } from "../config/config";
import type { Env } from "../config/env";
import type { RemoteConfig } from "./RemoteConfig";
import type { SagaLoop } from "./SagaLoop";
import type { SagaServices } from "./SagaServices";

/** Serves while somebody is signed in, with both databases open. Each sign-in builds a new one. */
export abstract class ProtectedSaga {
  abstract run(env: Env, config: Config, remoteConfig: RemoteConfig): readonly SagaLoop[];

  /** Releases what the saga holds. Sign-out waits for it before it cancels the saga's loops. */
  destroy(): void | Promise<void> {}
}

/** One entry of a room's table. */
export type ProtectedSagaBuilder = (services: SagaServices) => ProtectedSaga | null;
