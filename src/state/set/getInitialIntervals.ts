import { config } from "@/core/config/config";
import type { ObservableSet } from "./ObservableSet";

/** The hours after which a word on the first level is due again, for each skill. */
export function getInitialIntervals(set: ObservableSet | null | undefined) {
  const common = set?.gameCommonSettings?.initialInterval ?? config.gameCommonSettings.initialInterval;
  return {
    SPACED_REPETITION: set?.spacedRepetitionInitialInterval || config.spacedRepetition.defaultInitialInterval,
    WRITING: common,
    SPEAKING: common,
  };
}
