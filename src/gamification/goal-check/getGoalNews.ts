import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import { getLevelByExp } from "@/core/tables/levelsExp";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import type { ObservableLearningInfoStore } from "@/state/learning-info/ObservableLearningInfoStore";

/** Whether the day's goal was reached since the learner last looked. */
export const getIsDailyStreak = (
  lastViewPoint = 0,
  todayPoint = 0,
  goalPoint: number = DEFAULT_GOAL_POINT,
): boolean => todayPoint >= goalPoint && lastViewPoint < goalPoint;

interface GoalNews {
  hasStreak: boolean;
  hasLevelUp: boolean;
  /** Today as it was at the last look: empty when that was on an earlier day. */
  lastView: Partial<DailyInfo>;
}

/** What the learner has reached since the last look at the daily goal. */
export function getGoalNews(store: ObservableLearningInfoStore): GoalNews {
  const { learningState, dailyInfoLastView, totalPointLastView } = store;
  const today = learningState.getCurDailyInfo();
  const isToday = dailyInfoLastView !== undefined && dailyInfoLastView.dayNum === today?.dayNum;
  const lastView: Partial<DailyInfo> = isToday ? dailyInfoLastView : {};
  const levelOf = (points: number) => getLevelByExp(points).id;
  return {
    hasStreak: getIsDailyStreak(lastView.point, today?.point, today?.goalPoint),
    hasLevelUp: levelOf(learningState.totalPoint) > levelOf(totalPointLastView),
    lastView,
  };
}

/** Whether games and lessons show the goal check before they go on. */
export function isGoalCheckDue(store: ObservableLearningInfoStore): boolean {
  const { hasStreak, hasLevelUp } = getGoalNews(store);
  return hasStreak || hasLevelUp;
}
