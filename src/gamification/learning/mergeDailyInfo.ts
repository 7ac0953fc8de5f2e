import type { DailyInfo } from "@/state/learning-info/LearningInfo";

const totals = ["curStreak", "lStreak", "totalPoint"] as const;

const counters = [
  "point",
  "numGames",
  "numLessions",
  "numReaders",
  "numVideos",
  "numWords",
  "inputLearningTime",
  "speakLearningTime",
  "writingLearningTime",
] as const;

const flags = [
  "isBonusGame",
  "isBonusLession",
  "isBonusReader",
  "isBonusVideo",
  "isBonusWord",
  "isFrozen",
] as const;

/** The same day as the phone and the server know it: counters only grow, and what was paid stays paid. */
export function mergeDailyInfo(local: DailyInfo, server: DailyInfo): DailyInfo {
  const merged = { ...server };
  for (const name of [...totals, ...counters]) merged[name] = Math.max(local[name] ?? 0, server[name] ?? 0);
  for (const name of flags) merged[name] = Boolean(local[name] || server[name]);
  return merged;
}

/** The day with all that was learned on another one. */
export function addDailyInfo(day: DailyInfo, other: DailyInfo): DailyInfo {
  const grown = { ...day };
  for (const name of [...counters, "dWords"] as const) grown[name] = (day[name] ?? 0) + (other[name] ?? 0);
  for (const name of flags) grown[name] = Boolean(day[name] || other[name]);
  return grown;
}

/** Whether the phone knows of anything that the server does not. */
export const hasUnsentLearning = (local: DailyInfo, server: DailyInfo): boolean =>
  counters.some((name) => (local[name] ?? 0) > (server[name] ?? 0));
