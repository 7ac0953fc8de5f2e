import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import type { DailyInfo } from "./LearningInfo";

/** Each day is judged by its own goal: one that is raised later takes nothing away. */
export const isDayReached = (day: Partial<DailyInfo> | undefined): boolean =>
  (day?.point ?? 0) >= (day?.goalPoint || DEFAULT_GOAL_POINT);

/** Whether the streak goes on after the day. */
export const isDayKept = (day: DailyInfo | undefined): boolean =>
  day?.isFrozen === true || day?.isShort === true || isDayReached(day);
