/*
 * Reads the favourite topics of the current user, or an empty list without a user or a stored
 * value.
 */
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class FavoriteTopicSettingDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  /** The ids of the topics. */
  getCurrentSettings(): readonly string[] {
    return this.userStore.currentUser?.favoriteTopic ?? [];
  }
}
