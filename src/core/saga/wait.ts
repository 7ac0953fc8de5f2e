import type { SagaIterator } from "./SagaLoop";

/** A promise's result with its type, inside a generator: `const set = yield* wait(setModel.read(setId));` */
export function* wait<Result>(promise: Promise<Result>): SagaIterator<Result> {
  return yield promise;
}
