import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { createTestCore } from "@/core/testing/createTestCore";
import { sound } from "@/platform/sound/index.node";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { stateStores } from "@/state/stateStores";
import { GoalReplay } from "./GoalReplay";
import { getGoalNews } from "./getGoalNews";
import { isGoalCheckDue } from "./isGoalCheckDue";
import { ObservableGoalCheckScreen } from "./ObservableGoalCheckScreen";

const today = "2025-06-02";

function learn(...days: Partial<DailyInfo>[]) {
  const { rootStore, bus } = createTestCore({ stores: stateStores });
  const { learningInfoStore } = rootStore;
  const { learningState } = learningInfoStore;
  for (const day of days) {
    // Each day is looked at before the next one.
    bus.publish(createAction(ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL));
    const dailyInfo = { dayNum: today, goalPoint: 1500, ...day };
    learningState.setTimeServer(`${dailyInfo.dayNum} 10:00:00`);
    learningState.totalPoint = dailyInfo.totalPoint ?? 0;
    learningState.dailyInfos = [dailyInfo];
  }
  return learningInfoStore;
}

test.each<[string, Partial<DailyInfo>[], boolean, boolean]>([
  ["the goal is reached", [{ point: 1400 }, { point: 1500 }], true, false],
  ["the goal was reached before", [{ point: 1500 }, { point: 1900 }], false, false],
  [
    "yesterday's goal is no news today",
    [{ dayNum: "2025-06-01", point: 1600 }, { point: 1500 }],
    true,
    false,
  ],
  ["points without a goal", [{ point: 0 }, { point: 900 }], false, false],
  ["a new level", [{ totalPoint: 4999 }, { totalPoint: 5000 }], false, true],
  ["the same level", [{ totalPoint: 5000 }, { totalPoint: 5100 }], false, false],
])("%s", (_, days, hasStreak, hasLevelUp) => {
  const store = learn(...days);
  expect(getGoalNews(store)).toMatchObject({ hasStreak, hasLevelUp });
  expect(isGoalCheckDue(store)).toBe(hasStreak || hasLevelUp);
});

test("the replay pays each new bonus in turn, and ends with the day as it is", async () => {
  jest.useFakeTimers();
  const last = { dayNum: today, point: 100, numWords: 3, isBonusWord: true, numGames: 2 };
  const now = { ...last, point: 900, numGames: 3, isBonusGame: true, numLessions: 1, isBonusLession: true };
  const model = new ObservableGoalCheckScreen("goal", ["GOAL"], last);
  const points: unknown[] = [];
  const replay = new GoalReplay(model, last, now, 0).run();
  for (let time = 0; time < 10_000; time += 100) {
    await jest.advanceTimersByTimeAsync(100);
    if (points.at(-1) !== model.day.point) points.push(model.day.point);
  }
  await replay;
  jest.useRealTimers();
  expect(points).toEqual([100, 200, 300, 900]);
  expect(model.day).toEqual(now);
  expect(sound.played).toHaveLength(5);
});
