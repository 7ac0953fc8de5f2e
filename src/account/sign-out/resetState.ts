import { runInAction } from "mobx";
import { makeInitialState } from "@/core/store/makeInitialState";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";

/** Empties the stores of what belonged to the learner. They stay in place: screens and reducers hold them. */
export function resetState(rootStore: ObservableRootStore): void {
  runInAction(() => rootStore.reset(makeInitialState(rootStore.definitions)));
}
