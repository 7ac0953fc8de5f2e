/*
 * Records the device's theme whenever it changes, even while the learner has fixed another one;
 * `theme` uses it once the choice is to follow the system.
 */
import { ActionType } from "../actions/ActionType";
import type { ObservableThemeStore } from "./ObservableThemeStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

export class ThemeStoreReducer extends StoreReducer {
  constructor(private readonly themeStore: ObservableThemeStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    [ActionType.THEME__SYSTEM_MODE_CHANGED]: ({ systemMode }) => {
      this.themeStore.systemTheme = systemMode;
    },
  };
}
