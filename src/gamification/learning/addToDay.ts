import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { type DailyGoal, getGoalBonus } from "@/core/tables/goals";
import { isDayReached } from "@/state/learning-info/isDayKept";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";

export interface LearningItem {
  key: KeyLearningType;
  value: number;
}

interface Totals {
  totalPoint: number;
  totalAddWords: number;
  lStreak: number;
}

interface AddedDay extends Totals {
  day: DailyInfo;
  hasBonus: boolean;
}

/** Adds what was learned to a copy of the day, pays the bonuses that it earns, and moves the streak on. */
export function addToDay(
  today: DailyInfo,
  totals: Totals,
  goal: DailyGoal,
  items: readonly LearningItem[],
  accumulate: boolean,
): AddedDay {
  const day: DailyInfo = { ...today, goalPoint: goal.target.energy };
  let { totalPoint, totalAddWords, lStreak } = totals;

  const setPoint = (point: number) => {
    totalPoint += point - (day.point ?? 0);
    day.point = point;
    day.totalPoint = totalPoint;
  };

  let bonusPoint = 0;
  for (const { key, value } of items) {
    const count = accumulate ? Number(day[key] ?? 0) + value : value;
    if (key === KeyLearningType.point) setPoint(count);
    else Object.assign(day, { [key]: count });
    // A corrected count is of words that the total has already.
    if (key === KeyLearningType.numWords && accumulate) totalAddWords += 1;
    const bonus = getGoalBonus(goal._id).find((entry) => entry.key === key);
    if (bonus && !day[bonus.keyCheckIsBonus] && count >= bonus.quantity) {
      Object.assign(day, { [bonus.keyCheckIsBonus]: true });
      bonusPoint += bonus.pointBonus;
    }
  }
  if (bonusPoint > 0) setPoint((day.point ?? 0) + bonusPoint);
  // A goal that was lowered is reached without a new point.
  if (!isDayReached(today) && isDayReached(day)) {
    day.curStreak = (day.curStreak ?? 0) + 1;
    lStreak = Math.max(lStreak, day.curStreak);
    day.lStreak = lStreak;
  }
  return { day, totalPoint, totalAddWords, lStreak, hasBonus: bonusPoint > 0 };
}
