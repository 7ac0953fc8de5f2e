import type { DailyInfo } from "@/state/learning-info/LearningInfo";

const MAX_POINT_IN_DAY = 150_000;

const POINT_PER_LESSON = 1875;
export const POINT_PER_GAME = 1000;

/** The most points that a day's lessons, games and bonuses can have brought. */
export function getAllowedPoint(day: DailyInfo): number {
  const { isBonusVideo, isBonusGame, isBonusWord, isBonusLession, numLessions = 0, numGames = 0 } = day;
  const bonuses = [isBonusVideo, isBonusGame, isBonusWord].filter(Boolean).length * 500;
  return bonuses + (isBonusLession ? 1000 : 0) + numLessions * POINT_PER_LESSON + numGames * POINT_PER_GAME;
}

/** More points than a day's activities allow were not earned. */
export const isPlausible = (day: DailyInfo): boolean =>
  (day.point ?? 0) <= Math.min(getAllowedPoint(day), MAX_POINT_IN_DAY);
