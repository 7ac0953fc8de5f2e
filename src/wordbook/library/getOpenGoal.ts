import { KeyLearningType } from "@/core/enums/KeyLearningType";
import type { RootStores } from "@/core/store/RootStores";
import { getGoalBonus } from "@/core/tables/goals";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";

interface OpenGoal {
  /** The points that are missing. */
  points: number;
  /** The counter of the day whose bonus comes next. Lessons bring points also after theirs. */
  next: KeyLearningType;
}

/** What today's goal still takes; nothing once it is reached. */
export function getOpenGoal(
  stores: Pick<RootStores, "learningInfoStore" | "userStore">,
): OpenGoal | undefined {
  const day = stores.learningInfoStore.learningState.getCurDailyInfoProp;
  const { _id, target } = getTodayGoal(stores);
  const points = target.energy - (day?.point ?? 0);
  const next = getGoalBonus(_id).find(({ keyCheckIsBonus }) => !day?.[keyCheckIsBonus]);
  return points > 0 ? { points, next: next?.key ?? KeyLearningType.numLessions } : undefined;
}
