import { call, delay } from "redux-saga/effects";
import { reportFailure } from "../utils/reportFailure";

// biome-ignore lint/suspicious/noExplicitAny: what a yield gives back depends on the effect that was yielded
export type SagaIterator<Result = unknown> = Generator<unknown, Result, any>;

/** A task of a saga that lives as long as the saga does. */
export interface SagaLoop {
  readonly name: string;
  run(): SagaIterator;
}

/** Work that serves no request: `background("network changes", function* () {...})`. */
export const background = (name: string, run: () => SagaIterator): SagaLoop => ({ name, run });

const LONGEST_PAUSE = 60_000;

/** Starts a failed loop again, after a growing pause: a lasting fault must not use up the battery. */
export function* keepRunning(loop: SagaLoop): SagaIterator<void> {
  for (let pause = 1000; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    try {
      yield call(loop.run);
      return;
    } catch (failure) {
      reportFailure(failure, `Saga ${loop.name}`);
    }
    yield delay(pause);
  }
}
