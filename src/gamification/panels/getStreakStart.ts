import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { isDayKept } from "@/state/learning-info/isDayKept";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";

/** The first day of the streak that goes on today, or nothing when there is none or its days are not known. */
export function getStreakStart(dailyInfos: readonly DailyInfo[], today: string): string | undefined {
  const kept = new Set(dailyInfos.filter(isDayKept).map(({ dayNum }) => dayNum));
  let start: string | undefined;
  let day = kept.has(today) ? today : getIdByLeftDay(today, -1);
  for (; kept.has(day); day = getIdByLeftDay(day, -1)) start = day;
  return start;
}
