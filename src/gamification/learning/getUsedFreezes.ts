/*
 * Compares the days known at the last visit with the current ones, and reports the newly frozen
 * days together with the freezes that are left and the streak.
 */
import type { LearningInfo } from "@/state/learningInfo/LearningInfo";

export interface UsedFreezes {
  numberUseFrozen: number;
  numFrozen: number;
  curStreak: number;
}

/** The freezes that kept the streak since the last visit, if any did. */
export function getUsedFreezes(
  lastVisit: Partial<LearningInfo>,
  { dailyInfos, frozenGem, curStreak }: LearningInfo,
): UsedFreezes | undefined {
  // Without day records from the last visit the set is empty, so no frozen day counts as known.
  const known = new Set(lastVisit.dailyInfos?.filter((day) => day.isFrozen).map((day) => day.dayNum));
  const used = dailyInfos.filter(
    ({ isFrozen, dayNum }) => isFrozen && !known.has(dayNum) && dayNum >= (lastVisit.day ?? ""),
  );
  if (used.length === 0) return undefined;
  return { numberUseFrozen: used.length, numFrozen: frozenGem, curStreak };
}
