/*
 * Reads the feature settings of the current set anew at each call, since it holds the store and
 * not a set.
 */
import { type FeatureSettings, getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

/** Which games the current set offers. */
export class FeatureSettingsDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "existingCurrentSet">) {}

  getCurrentSettings(): FeatureSettings {
    return getFeatureSettings(this.setStore.existingCurrentSet);
  }
}
