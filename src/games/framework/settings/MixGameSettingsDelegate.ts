import { config } from "@/core/config/config";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { GameCommonSettings } from "./GameCommonSettingsDelegate";

export type MixGameSettings = GameCommonSettings;

/** The current set's settings for the game that mixes all kinds of questions. */
export class MixGameSettingsDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "existingCurrentSet">) {}

  /** What the stored record lacks has its default. */
  getCurrentSettings(): MixGameSettings {
    const { backgroundColor, heart, scorePerWordFirst, timeMaxPoint, timePerQuestion, ...defaults } =
      config.mixGame;
    return { ...defaults, ...this.setStore.existingCurrentSet.mixGameSettings };
  }
}
