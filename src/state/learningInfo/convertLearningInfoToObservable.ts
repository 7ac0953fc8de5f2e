import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import type { LearningInfo } from "./LearningInfo";
import { ObservableLearningInfoState } from "./ObservableLearningInfoState";

/** From what the device or the server has kept, which may lack anything. */
export const convertLearningInfoToObservable = (
  info?: Partial<LearningInfo> | null,
): ObservableLearningInfoState =>
  new ObservableLearningInfoState({ ...info, goal: info?.goal || DEFAULT_GOAL_POINT });
