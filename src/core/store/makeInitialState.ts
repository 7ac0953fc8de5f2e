import { ObservableRootStore } from "./ObservableRootStore";
import type { StoreDefinition } from "./StoreDefinition";

/** Sign-out calls it with the `definitions` of the live root store, to reset that one with new values. */
export const makeInitialState = (definitions: readonly StoreDefinition[]): ObservableRootStore =>
  new ObservableRootStore(definitions);
