/*
 * Looks up the current set at each call, so the answer follows a change of set.
 */
import { config } from "@/core/config/config";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

export type FeatureSettings = typeof config.set.defaultFeatureSettings;

/** Which games the current set offers. */
export class FeatureSettingsDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "existingCurrentSet">) {}

  getCurrentSettings(): FeatureSettings {
    // The fallback is the config's own object, not a copy, so callers must not change it.
    return this.setStore.existingCurrentSet.featureSettings ?? config.set.defaultFeatureSettings;
  }
}
