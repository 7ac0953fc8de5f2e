import { config } from "@/core/config/config";
import type { ObservableSet } from "./ObservableSet";

type Intervals = Pick<
  ObservableSet,
  "gameCommonSettings" | "spacedRepetitionInitialInterval" | "writingInitialInterval"
>;

/**
 * The hours after which a word on the first level is due again, for each skill. All that practises a skill, counts it
 * or tells its times goes by the same ones.
 */
export function getInitialIntervals(set: Partial<Intervals> | null | undefined) {
  const common = set?.gameCommonSettings?.initialInterval ?? config.gameCommonSettings.initialInterval;
  return {
    SPACED_REPETITION: set?.spacedRepetitionInitialInterval || config.spacedRepetition.defaultInitialInterval,
    WRITING: set?.writingInitialInterval || common,
    SPEAKING: common,
  };
}
