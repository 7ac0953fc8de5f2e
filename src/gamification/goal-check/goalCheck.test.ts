/*
 * Checks the goal check without drawing it: which news is found, how the replay steps through the
 * day, when coins are taken and how the end of the day is told. Most cases build real stores
 * through start(), which saves a look before it puts in each day, so the last day given is the one
 * that has not been seen.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { coreStores } from "@/core/store/coreStores";
import { getGoalBonus } from "@/core/tables/goals";
import { createTestCore } from "@/core/testing/createTestCore";
import { sound } from "@/platform/sound/index.node";
import { LearnerClock } from "@/state/learning-info/LearnerClock";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { stateStores } from "@/state/stateStores";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import {
  describeDayEnd,
  GoalCheckScreenDelegate,
  ObservableGoalCheckScreen,
} from "./GoalCheckScreenDelegate";
import { GoalReplay } from "./GoalReplay";
import { getGoalNews, getIsDailyStreak, isGoalCheckDue } from "./getGoalNews";

const today = "2025-06-02";

function start(...days: Partial<DailyInfo>[]) {
  const { rootStore, bus } = createTestCore({ stores: [...coreStores, ...stateStores] });
  const { learningInfoStore } = rootStore;
  const { learningState } = learningInfoStore;
  // With points of 1400 and then 1500, the look saved in the second round holds 1400, and 1500 is
  // left as news.
  for (const day of days) {
    // Each day is looked at before the next one.
    bus.publish(createAction(ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL));
    // The day is spread last, so a case can replace the defaults, as the one about yesterday does
    // with dayNum.
    const dailyInfo = { dayNum: today, goalPoint: 1500, ...day };
    learningState.setTimeServer(`${dailyInfo.dayNum} 10:00:00`);
    // A case that gives no total stays at 0 throughout, so it cannot bring a new level by
    // accident.
    learningState.totalPoint = dailyInfo.totalPoint ?? 0;
    learningState.dailyInfos = [dailyInfo];
  }
  return { rootStore, bus };
}
const learn = (...days: Partial<DailyInfo>[]) => start(...days).rootStore.learningInfoStore;

// Each row has a name, the days in order, and then the expected hasStreak and hasLevelUp. In the
// row about yesterday the last look belongs to another dayNum, so it counts as empty: 0 is below
// 1500 and today's 1500 reaches it, although yesterday had 1600.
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
  // The word bonus has been paid and the words do not change, so they add no step to the replay.
  const last = { dayNum: today, point: 100, numWords: 3, isBonusWord: true, numGames: 2 };
  // The third game lifts 100 to 600 and the first lesson lifts that to 1100. The bonuses do not
  // explain the other 800 points, which come in one last step to 1900.
  const now = { ...last, point: 1900, numGames: 3, isBonusGame: true, numLessions: 1, isBonusLession: true };
  const model = Object.assign(new ObservableGoalCheckScreen(), { day: last });
  const points: unknown[] = [];
  const replay = new GoalReplay(model, now, getGoalBonus(0)).run();
  // The first step is shown before run() waits for the first time, so the list begins with 600 and
  // not with 100. The ten seconds must cover the whole replay, as nothing moves the fake clock
  // after the loop.
  for (let time = 0; time < 10_000; time += 100) {
    await jest.advanceTimersByTimeAsync(100);
    if (points.at(-1) !== model.day.point) points.push(model.day.point);
  }
  await replay;
  jest.useRealTimers();
  expect(points).toEqual([600, 1100, 1900]);
  expect(model.day).toEqual(now);
  // One sound for each step. The closing finish() shows the day once more, but silently.
  expect(sound.played).toHaveLength(3);
});

test("words that are added from the page may reach the goal, whose coins are shown there and nowhere else", async () => {
  const { rootStore, bus } = start({ point: 1300, numWords: 2 });
  const { learningState } = rootStore.learningInfoStore;
  const model = new ObservableGoalCheckScreen();
  const onBack = jest.fn();
  const screen = createFakeScreen({
    rootStore,
    eventBus: bus,
    observableScreen: model,
    passedProps: { onBack },
  });
  const goal = new GoalCheckScreenDelegate(screen);
  // Runs again when what it reads changes. Until hasStreak is true it leaves the coins where they
  // are.
  screen.observer.autorun(goal.takeCoins);
  // Ends by saving a look at 1300 points, which is where the second start() takes its seenPoint
  // from.
  await goal.start();
  expect([model.hasStreak, model.day.point]).toEqual([false, 1300]);

  const day = { ...learningState.dailyInfos[0], dayNum: today, numWords: 3, point: 1600 };
  // The coins arrive before the model knows of the streak. They are taken when the next start()
  // finds that 1300 was below the goal of 1500 and 1600 is not.
  runInAction(() => Object.assign(learningState, { dailyInfos: [day], goalCoin: 10 }));
  await goal.start();
  expect([model.hasStreak, model.seenPoint, model.day.point]).toEqual([true, 1300, 1600]);
  // Also when the app is closed here.
  expect([model.coin, learningState.goalCoin]).toEqual([10, 0]);
  // There is no new level, so goOn() leaves at once. The close() after it finds the screen already
  // left and does nothing, and onBack is called just once.
  goal.goOn();
  goal.close();
  expect(onBack).toHaveBeenCalledTimes(1);
});

// Midnight UTC is 7 PM in New York in winter and 8 PM in summer, while Lima keeps 7 PM all year.
// The offset in front of the name is therefore not enough for New York.
test.each([
  ["2026-01-15", "-5:UTC−05:00 New York, Toronto", "7:00 PM"],
  ["2026-07-15", "-5:UTC−05:00 New York, Toronto", "8:00 PM"],
  ["2026-07-15", "-5:UTC−05:00 Lima, Bogotá", "7:00 PM"],
  // As older versions of the app have stored it.
  ["2026-07-15", "-5:UTC−05:00 New York, Lima, Toronto", "8:00 PM"],
  ["2026-07-15", "5.5:UTC+05:30 Delhi", "5:30 AM"],
  ["2026-07-15", "5.5:Home", "5:30 AM"],
])("the day that ends at midnight UTC of %s ends for %s at %s", (day, timezone, time) => {
  jest.useFakeTimers({ now: new Date(`${day}T10:00:00Z`) });
  const learningInfoStore = { learningState: { timeServer: `${day} 10:00:00`, timeLocal: "" } };
  const userStore = { settings: { timezone } };
  const clock = new LearnerClock({ learningInfoStore, userStore } as never);
  // Intl may put a special narrow space before AM or PM, so every kind of white space is made a
  // plain one first. From 10:00 to midnight UTC there are 14 hours left in each row.
  expect(describeDayEnd(clock).replace(/\s/g, " ")).toContain(
    `at ${time} your time. Reach your goal before then: you have 14 h 00 min left.`,
  );
});

test.each([
  [1400, 1500, true],
  [1500, 1600, false],
  [0, 1400, false],
])("from %i to %i points the day's goal is reached: %s", (before, after, expected) => {
  // Without a third argument the default goal applies. The rows hold as long as that lies above
  // 1400 and not above 1500.
  expect(getIsDailyStreak(before, after)).toBe(expected);
});
