/*
 * Ties the reading and writing of the device's settings to two actions.
 */
import { ActionType } from "../actions/ActionType";
import type { ObservableSettingLocalStore } from "./ObservableSettingLocalStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

export class SettingLocalStoreReducer extends StoreReducer {
  constructor(private readonly settingLocalStore: ObservableSettingLocalStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    [ActionType.SETTING_LOCAL_SAVE]: () => this.settingLocalStore.save(),
    // The returned promise is dropped by `perform`; that loses no error, because `StoredContent`
    // reports a failed read itself.
    [ActionType.APP__INITIALIZE_SUCCEEDED]: () => this.settingLocalStore.load(),
  };
}
