import type { ObservableStore } from "./ObservableStore";
import type { Reducer } from "./Reducer";
import type { RootStores } from "./RootStores";

/** One entry of the table of stores. Stores are built and reset, and their reducers run, in table order. */
export interface StoreDefinition {
  readonly name: string;
  /** Sees the stores that stand before it in the table. */
  create(stores: RootStores): ObservableStore;
  createReducer?(stores: RootStores): Reducer;
}

/** `defineStore("setStore", { create: () => new ObservableSetStore(), createReducer: ({ setStore }) => ... })` */
export const defineStore = <Name extends keyof RootStores>(
  name: Name,
  definition: {
    create(stores: RootStores): RootStores[Name] & ObservableStore;
    createReducer?(stores: RootStores): Reducer;
  },
): StoreDefinition => ({ name, ...definition });
