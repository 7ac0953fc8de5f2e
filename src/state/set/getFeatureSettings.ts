import { config } from "@/core/config/config";
import type { ObservableSet } from "./ObservableSet";

export type FeatureSettings = typeof config.set.defaultFeatureSettings;

/** Which games a set offers. A switch that its record lacks has its default. */
export const getFeatureSettings = (
  set: Pick<ObservableSet, "featureSettings"> | null | undefined,
): FeatureSettings => ({
  ...config.set.defaultFeatureSettings,
  ...set?.featureSettings,
});
