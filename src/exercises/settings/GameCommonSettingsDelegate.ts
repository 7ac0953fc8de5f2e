import { config } from "@/core/config/config";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

export type GameCommonSettings = Required<NonNullable<ObservableSet["gameCommonSettings"]>>;

/** What the games of the current set have in common. */
export class GameCommonSettingsDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "existingCurrentSet">) {}

  /** What the stored record lacks has its default. */
  getCurrentSettings(): GameCommonSettings {
    return { ...config.gameCommonSettings, ...this.setStore.existingCurrentSet.gameCommonSettings };
  }
}
