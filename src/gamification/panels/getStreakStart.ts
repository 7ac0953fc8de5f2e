import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import type { DailyInfo } from "@/state/learningInfo/LearningInfo";

/** The first day of the streak that goes on today, or nothing when there is none or its days are not known. */
export function getStreakStart(dailyInfos: readonly DailyInfo[], today: string): string | undefined {
  const kept = new Set(
    dailyInfos
      .filter(({ point = 0, goalPoint = 0, isFrozen }) => isFrozen || (goalPoint > 0 && point >= goalPoint))
      .map(({ dayNum }) => dayNum),
  );
  let start: string | undefined;
  let day = kept.has(today) ? today : getIdByLeftDay(today, -1);
  for (; kept.has(day); day = getIdByLeftDay(day, -1)) start = day;
  return start;
}
