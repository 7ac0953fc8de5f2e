/*
 * Spawns the loops of the public sagas, then a session loop that serves the requests to fork and
 * to cancel the protected ones. Both requests share one queue, so a sign-in and a sign-out do not
 * run into each other. A fork ends the previous session first, then fills two lists, the sagas to
 * destroy and the tasks to cancel, which the next ending empties.
 */
import type { Task } from "redux-saga";
import { call, cancel, delay, race, spawn } from "redux-saga/effects";
import { ActionType } from "../actions/ActionType";
import type { Config } from "../config/config";
import type { Env } from "../config/env";
import { reportFailure } from "../utils/reportFailure";
import type { ProtectedSaga, ProtectedSagaBuilder } from "./ProtectedSaga";
import type { PublicSagaBuilder } from "./PublicSaga";
import type { RemoteConfig } from "./RemoteConfig";
import { keepRunning, type SagaIterator, type SagaLoop } from "./SagaLoop";
import type { SagaServices } from "./SagaServices";
import { inOrder, serve } from "./serve";
import { settle } from "./settle";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.ROOT__FORK_PROTECTED_SAGAS]: {
      remoteConfig: RemoteConfig;
      userId?: string;
      accessToken?: string;
    };
  }
}

const DESTROY_LIMIT = 10_000;

/** Starts every saga, each on its own: a failing one stops none of the others. */
export class RootSaga {
  private protectedSagas: ProtectedSaga[] = [];
  private protectedTasks: Task[] = [];

  constructor(
    private readonly services: SagaServices,
    private readonly publicBuilders: readonly PublicSagaBuilder[],
    private readonly protectedBuilders: readonly ProtectedSagaBuilder[],
  ) {}

  *run(env: Env, config: Config): SagaIterator<void> {
    for (const build of this.publicBuilders) {
      yield* start(() => build(this.services)?.run(env, config));
    }
    yield spawn(keepRunning, this.createSessionLoop(env, config));
  }

  private createSessionLoop(env: Env, config: Config): SagaLoop {
    const root = this;
    return inOrder(
      serve(
        {
          request: ActionType.ROOT__FORK_PROTECTED_SAGAS,
          progress: ActionType.ROOT__FORKING_PROTECTED_SAGAS,
        },
        function* ({ remoteConfig }) {
          yield* root.endProtectedSagas();
          for (const build of root.protectedBuilders) {
            const tasks = yield* start(() => {
              const saga = build(root.services);
              // Kept before `run` is called, so that a saga whose `run` throws is still destroyed
              // when the session ends.
              if (saga) root.protectedSagas.push(saga);
              return saga?.run(env, config, remoteConfig);
            });
            root.protectedTasks.push(...tasks);
          }
        },
      ),
      serve(
        {
          request: ActionType.ROOT__CANCEL_PROTECTED_SAGAS,
          progress: ActionType.ROOT__CANCELLING_PROTECTED_SAGAS,
        },
        () => root.endProtectedSagas(),
      ),
    );
  }

  private *endProtectedSagas(): SagaIterator<void> {
    // `splice(0)` empties the list while handing over its entries, so a later ending does not
    // destroy the same saga again.
    for (const saga of this.protectedSagas.splice(0)) {
      try {
        // A `destroy` that hangs costs at most 10 seconds, then the next saga has its turn: two
        // hanging ones take 20. One that throws is reported, and the rest are still destroyed.
        yield race([call([saga, saga.destroy]), delay(DESTROY_LIMIT)]);
      } catch (failure) {
        reportFailure(failure, `Ending ${saga.constructor.name}`);
      }
    }
    yield call(settle);
    yield cancel(this.protectedTasks.splice(0));
  }
}

function* start(build: () => readonly SagaLoop[] | undefined): SagaIterator<Task[]> {
  const tasks: Task[] = [];
  try {
    // `spawn` detaches the loop, so its end or error does not touch the root saga or its siblings.
    // A builder that gave null arrives here as undefined and starts nothing.
    for (const loop of build() ?? []) tasks.push(yield spawn(keepRunning, loop));
  } catch (failure) {
    reportFailure(failure, "Starting a saga");
  }
  return tasks;
}
