/*
 * Gives the level of the current user, or the configured default, as an id and as a text to show.
 */
import { config } from "@/core/config/config";
import { levels } from "@/core/tables/levels";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class LevelSettingSettingDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  /** The id of a proficiency level. */
  getCurrentSettings(): number {
    return this.userStore.currentUser?.level ?? config.user.defaultLevelSetting;
  }

  getLevelDisplay(): string {
    const current = this.getCurrentSettings();
    // An id that the table lacks is shown as its bare number.
    return levels.find(({ id }) => id === current)?.displayName ?? String(current);
  }
}
