import type { ObservableLearningInfoStore } from "@/state/learning-info/ObservableLearningInfoStore";
import { getGoalNews } from "./getGoalNews";

/** Whether games and lessons show the goal check before they go on. */
export function isGoalCheckDue(store: ObservableLearningInfoStore): boolean {
  const { hasStreak, hasLevelUp } = getGoalNews(store);
  return hasStreak || hasLevelUp;
}
