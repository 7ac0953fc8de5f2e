import type { Config } from "../config/config";
import type { Env } from "../config/env";
import type { SagaLoop } from "./SagaLoop";
import type { SagaServices } from "./SagaServices";

/** Serves from start-up to the end of the process. */
export abstract class PublicSaga {
  abstract run(env: Env, config: Config): readonly SagaLoop[];
}

/** One entry of a room's table. It gives nothing when the device lacks a service that the saga needs. */
export type PublicSagaBuilder = (services: SagaServices) => PublicSaga | null;
