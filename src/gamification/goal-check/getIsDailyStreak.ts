import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";

/** Whether the day's goal was reached since the learner last looked. */
export const getIsDailyStreak = (
  lastViewPoint = 0,
  todayPoint = 0,
  goalPoint: number = DEFAULT_GOAL_POINT,
): boolean => todayPoint >= goalPoint && lastViewPoint < goalPoint;
