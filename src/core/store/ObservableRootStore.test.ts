/*
 * Runs one dispatch through three counting stores, the middle one with a reducer that throws, and
 * then resets the root store. An `autorun` records what a view would see, a bus subscriber stands
 * for a saga, and a mock collects the reported failures. The table order matters: the throwing
 * reducer must stand between the other two for the test to show that the loop goes on after it.
 */
import { autorun, observable } from "mobx";
import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import type { InferableAction } from "../actions/InferableAction";
import { on } from "../events/on";
import { createTestCore } from "../testing/createTestCore";
import { setFailureReporter } from "../utils/reportFailure";
import { makeInitialState } from "./makeInitialState";
import { ObservableStore } from "./ObservableStore";
import { Reducer } from "./Reducer";
import type { StoreDefinition } from "./StoreDefinition";

class CountStore extends ObservableStore {
  @observable accessor count = 0;

  override reset(other: CountStore): void {
    this.count = other.count;
  }
}

class CountReducer extends Reducer {
  constructor(
    private readonly store: CountStore,
    private readonly apply: (store: CountStore) => void,
  ) {
    super();
  }

  override perform(action: InferableAction): void {
    if (action.is(ActionType.APP__INITIALIZE)) this.apply(this.store);
  }
}

/**
 * Builds the entry by hand, since `defineStore` takes only names declared in `RootStores`; hence
 * the cast as well.
 */
const define = (name: string, apply: (store: CountStore) => void): StoreDefinition => ({
  name,
  create: () => new CountStore(),
  createReducer: (stores) =>
    new CountReducer((stores as unknown as Record<string, CountStore>)[name]!, apply),
});
const increase = (store: CountStore) => {
  store.count += 1;
};

const stores = [
  define("first", increase),
  define("broken", () => {
    throw new Error("broken reducer");
  }),
  define("second", increase),
];

test("a failing reducer stops no other store, saga or screen, and views see one change per dispatch", () => {
  const reports = jest.fn();
  setFailureReporter(reports);
  const { rootStore, bus } = createTestCore({ stores });
  const { first, second } = rootStore as unknown as Record<"first" | "second", CountStore>;
  const seen: number[][] = [];
  // Runs once at once, which gives `[0, 0]`. A dispatch without batching would add `[1, 0]` before
  // `[1, 1]`.
  const stop = autorun(() => seen.push([first.count, second.count]));
  const heard = jest.fn();
  bus.subscribe(on(ActionType.APP__INITIALIZE, heard));
  bus.publish(createAction(ActionType.APP__INITIALIZE));
  stop();
  expect(seen).toEqual([
    [0, 0],
    [1, 1],
  ]);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(reports.mock.calls.map(([failure]) => failure.message)).toEqual(["broken reducer"]);

  // The reset must copy the fresh count of 0 into the same object, or `first` would be a stale
  // reference.
  rootStore.reset(makeInitialState(rootStore.definitions));
  expect((rootStore as unknown as { first: CountStore }).first).toBe(first);
  expect(first.count).toBe(0);
});
