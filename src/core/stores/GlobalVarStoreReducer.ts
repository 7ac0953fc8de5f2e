/*
 * Hands two actions on to the global variable store, which does the work itself: one saves the
 * changes from the payload, the other loads and ignores its payload.
 */
import { ActionType } from "../actions/ActionType";
import type { GlobalData, ObservableGlobalVarStore } from "./ObservableGlobalVarStore";
import { StoreReducer } from "./StoreReducer";

export class GlobalVarStoreReducer extends StoreReducer {
  constructor(private readonly globalVarStore: ObservableGlobalVarStore) {
    super();
  }

  protected override readonly handlers = {
    [ActionType.SAVE_GLOBAL_DATA_STORAGE]: (changes: GlobalData) => this.globalVarStore.save(changes),
    [ActionType.APP__INITIALIZE]: () => this.globalVarStore.load(),
  };
}
