/*
 * Passes changes of the global data on to their store, and has the store load when the app
 * initialises.
 */
import { ActionType } from "../actions/ActionType";
import type { GlobalData, ObservableGlobalVarStore } from "./ObservableGlobalVarStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

declare module "@/core/actions/ActionPayloads" {
  // Merged into the shared list of payloads, which gives `changes` below its type.
  interface ActionPayloads {
    [ActionType.SAVE_GLOBAL_DATA_STORAGE]: GlobalData;
  }
}

export class GlobalVarStoreReducer extends StoreReducer {
  constructor(private readonly globalVarStore: ObservableGlobalVarStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    [ActionType.SAVE_GLOBAL_DATA_STORAGE]: (changes) => this.globalVarStore.save(changes),
    [ActionType.APP__INITIALIZE]: () => this.globalVarStore.load(),
  };
}
