import { coreStores } from "./core/store/coreStores";
import type { StoreDefinition } from "./core/store/StoreDefinition";
import { stateStores } from "./state/stateStores";

/** Every long-lived store of the app, room by room: a store may use those that stand before it. */
export const stores: readonly StoreDefinition[] = [...coreStores, ...stateStores];
