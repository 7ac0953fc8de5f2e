import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { isDayKept, isDayReached } from "@/state/learning-info/isDayKept";
import type { StreakNews } from "@/state/learning-info/LearningInfo";
import type { ObservableLearningInfoState } from "@/state/learning-info/ObservableLearningInfoState";

/** What the days from `since` until yesterday have done to the streak, if anything. */
export function getStreakNews(state: ObservableLearningInfoState, since: string): StreakNews | undefined {
  const { dailyInfos, today, frozenGem, curStreak } = state;
  const isNew = (dayNum: string) => since !== "" && dayNum >= since && dayNum < today;
  const isLost = dailyInfos
    .filter(isDayKept)
    .map(({ dayNum }) => getIdByLeftDay(dayNum, 1))
    .some((next) => isNew(next) && !isDayKept(state.getDailyInfo(next)));
  if (isLost) return "lost";
  // A day that was learned offline gets its freeze back.
  const used = dailyInfos.filter((day) => isNew(day.dayNum) && day.isFrozen && !isDayReached(day));
  return used.length > 0 ? { numberUseFrozen: used.length, numFrozen: frozenGem, curStreak } : undefined;
}
