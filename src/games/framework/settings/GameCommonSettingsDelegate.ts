import { config } from "@/core/config/config";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

export type GameCommonSettings = NonNullable<ObservableSet["gameCommonSettings"]>;

/** What the games of the current set have in common. */
export class GameCommonSettingsDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "existingCurrentSet">) {}

  /** The stored record as it is, or else all of the defaults. */
  getCurrentSettings(): GameCommonSettings {
    return this.setStore.existingCurrentSet.gameCommonSettings ?? { ...config.gameCommonSettings };
  }
}
