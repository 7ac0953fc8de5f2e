import type { RootStores } from "@/core/store/RootStores";
import { type DailyGoal, getGoalByPoint, goalAt } from "@/core/tables/goals";

/** The goal that the learner has chosen. A day that has reached its goal keeps it: a new one holds from tomorrow. */
export function getTodayGoal({
  learningInfoStore: { learningState },
  userStore,
}: Pick<RootStores, "learningInfoStore" | "userStore">): DailyGoal {
  const chosen = goalAt(userStore.settings.goalId);
  if (!learningState.isGoalReached) return chosen;
  return getGoalByPoint(learningState.getCurDailyInfo()?.goalPoint ?? 0) ?? goalAt(0);
}
