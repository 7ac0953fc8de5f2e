import type { InferableAction } from "../actions/InferableAction";

/** Applies actions to the stores that it was built with, and ignores those that it does not know. */
export abstract class Reducer {
  abstract perform(action: InferableAction): void;
}
