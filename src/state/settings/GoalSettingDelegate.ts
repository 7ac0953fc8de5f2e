import { config } from "@/core/config/config";
import { formatNumber } from "@/core/strings/formatNumber";
import { DEFAULT_GOAL_POINT, GOAL_SETTING } from "@/core/tables/goals";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class GoalSettingDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  /** The place of the goal in the table of daily goals. */
  getCurrentSettings(): number {
    return this.userStore.currentUser?.goalId ?? config.user.defaultGoalSetting;
  }

  /** The points of a day: "1,500 XP". */
  getGoalSettingDisplay(): string {
    const points = GOAL_SETTING[this.getCurrentSettings()]?.target.energy ?? DEFAULT_GOAL_POINT;
    return `${formatNumber(points)} XP`;
  }
}
