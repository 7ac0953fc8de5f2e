import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import type { LearningInfo } from "./LearningInfo";
import { ObservableLearningInfoState } from "./ObservableLearningInfoState";

/** From what the device or the server has kept, where anything may be missing or null. */
export function convertLearningInfoToObservable(
  info?: { [Key in keyof LearningInfo]?: LearningInfo[Key] | null } | null,
): ObservableLearningInfoState {
  const known: Partial<LearningInfo> = Object.fromEntries(
    Object.entries(info ?? {}).filter(([, value]) => value),
  );
  return new ObservableLearningInfoState({ goal: DEFAULT_GOAL_POINT, ...known });
}
