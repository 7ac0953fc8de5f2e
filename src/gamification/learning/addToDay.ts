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

interface Learned {
  today: DailyInfo;
  totals: Totals;
  goal: DailyGoal;
  items: readonly LearningItem[];
  /** The values take the place of the day's own. */
  replaces: boolean;
}

/** Adds what was learned to a copy of the day, pays the bonuses that it earns, and moves the streak on. */
export function addToDay({ today, totals, goal, items, replaces }: Learned): AddedDay {
  const day: DailyInfo = { ...today, goalPoint: goal.target.energy };
  let { totalPoint, totalAddWords, lStreak } = totals;

  const setPoint = (point: number) => {
    totalPoint += point - (day.point ?? 0);
    day.point = point;
    day.totalPoint = totalPoint;
  };

  let bonusPoint = 0;
  for (const { key, value } of items) {
    const count = replaces ? value : Number(day[key] ?? 0) + value;
    if (key === KeyLearningType.point) setPoint(count);
    else Object.assign(day, { [key]: count });
    // A corrected count is of words that the total has already.
    if (key === KeyLearningType.numWords && !replaces) totalAddWords += 1;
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
