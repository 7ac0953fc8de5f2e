/*
 * On the action for viewing the daily goal, saves today's record and the total points as the last
 * view. If today has no record yet, the current streak is first derived from yesterday's.
 */
import { ActionType } from "@/core/actions/ActionType";
import { StoreReducer } from "@/core/stores/StoreReducer";
import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import type { ObservableLearningInfoStore } from "./ObservableLearningInfoStore";

export class LearningInfoStoreReducer extends StoreReducer {
  constructor(private readonly learningInfoStore: ObservableLearningInfoStore) {
    super();
  }

  protected override readonly handlers = {
    [ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL]: () => {
      const { learningState } = this.learningInfoStore;
      const today = learningState.getCurDailyInfo();
      if (!today) learningState.curStreak = this.getStreakOfYesterday();
      // A shallow copy, so that later changes to the record's own fields leave the saved view
      // alone. Without a record it stays undefined.
      this.learningInfoStore.dailyInfoLastView = today && { ...today };
      this.learningInfoStore.totalPointLastView = learningState.totalPoint;
    },
  };

  /** A day without any record yet goes on from the day before, if that reached the first goal. */
  private getStreakOfYesterday(): number {
    // Yesterday is counted from the server's time, not the device's: at "2025-03-01 08:00:00" it
    // is 2025-02-28. A missing record gives a streak of 0.
    const { learningState } = this.learningInfoStore;
    const yesterday = learningState.getDailyInfo(
      getIdByLeftDay(convertTimeToDate(learningState.timeServer), -1),
    );
    return (yesterday?.point ?? 0) >= DEFAULT_GOAL_POINT ? (yesterday?.curStreak ?? 0) : 0;
  }
}
