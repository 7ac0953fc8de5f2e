/*
 * Notes how the day and the total points stood when the learner looked at the daily goal, so that
 * later progress can be compared with it.
 */
import { ActionType } from "@/core/actions/ActionType";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import type { ObservableLearningInfoStore } from "./ObservableLearningInfoStore";

export class LearningInfoStoreReducer extends StoreReducer {
  constructor(private readonly learningInfoStore: ObservableLearningInfoStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    [ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL]: () => {
      const { learningState } = this.learningInfoStore;
      const today = learningState.getCurDailyInfo();
      // Without a record for today, the streak is worked out from the days before.
      if (!today) learningState.curStreak = learningState.getStreakBefore(learningState.today);
      this.learningInfoStore.dailyInfoLastView = today && { ...today };
      this.learningInfoStore.totalPointLastView = learningState.totalPoint;
    },
  };
}
