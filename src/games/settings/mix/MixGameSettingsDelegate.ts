import { config } from "@/core/config/config";
import type { GameCommonSettings } from "@/exercises/settings/GameCommonSettingsDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

export type MixGameSettings = GameCommonSettings;

/** The game's section also holds its points and times, which are no settings and must not be stored. */
const defaults = Object.fromEntries(
  Object.entries(config.mixGame).filter(([field]) => field in config.gameCommonSettings),
) as Pick<typeof config.mixGame, keyof MixGameSettings>;

/** The current set's settings for the game that mixes all kinds of questions. */
export class MixGameSettingsDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "existingCurrentSet">) {}

  /** What the stored record lacks has its default. */
  getCurrentSettings(): MixGameSettings {
    return { ...defaults, ...this.setStore.existingCurrentSet.mixGameSettings };
  }
}
