import { isRecord } from "@/core/utils/isRecord";
import type { CourseProgressRecord, FinishedShortCut } from "@/state/course/CourseProgressRecord";

function merge(kept: unknown, winning: unknown): unknown {
  if (winning === undefined) return kept;
  if (Array.isArray(kept) && Array.isArray(winning)) {
    const length = Math.max(kept.length, winning.length);
    return Array.from({ length }, (_, position) => merge(kept[position], winning[position]));
  }
  if (!isRecord(kept) || !isRecord(winning)) return winning;
  const names = Object.keys({ ...kept, ...winning });
  return Object.fromEntries(names.map((name) => [name, merge(kept[name], winning[name])]));
}

/** Two devices may have passed the tests of different groups: by position, one would replace the other. */
function mergeShortCuts(kept: readonly FinishedShortCut[], winning: readonly FinishedShortCut[]) {
  const groups = new Map([...kept, ...winning].map((shortCut) => [shortCut.indexGroup, shortCut]));
  return [...groups.values()];
}

/** Joins two copies of a course's progress in every depth. Where both have a value, that of `winning` stays. */
export function mergeProgress(
  kept: CourseProgressRecord,
  winning: CourseProgressRecord,
): CourseProgressRecord {
  const merged = merge(kept, winning) as CourseProgressRecord;
  const shortCuts = mergeShortCuts(kept.finishedShortCut ?? [], winning.finishedShortCut ?? []);
  return shortCuts.length > 0 ? { ...merged, finishedShortCut: shortCuts } : merged;
}
