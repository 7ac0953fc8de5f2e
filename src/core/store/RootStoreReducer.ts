/*
 * Passes each action to the reducers of the stores in table order, catching failures one reducer
 * at a time.
 */
import type { InferableAction } from "../actions/InferableAction";
import { reportFailure } from "../utils/reportFailure";
import type { ObservableRootStore } from "./ObservableRootStore";
import { Reducer } from "./Reducer";

export class RootStoreReducer extends Reducer {
  private readonly reducers: readonly Reducer[];

  constructor(rootStore: ObservableRootStore) {
    super();
    // Stores without `createReducer` yield an empty array, which `flatMap` drops, so `perform`
    // meets no gaps.
    this.reducers = rootStore.definitions.flatMap(({ createReducer }) => createReducer?.(rootStore) ?? []);
  }

  /** A reducer that fails hides the action from nobody else. */
  override perform(action: InferableAction): void {
    for (const reducer of this.reducers) {
      try {
        reducer.perform(action);
      } catch (failure) {
        reportFailure(failure, `${reducer.constructor.name} on ${action.type}`);
      }
    }
  }
}
