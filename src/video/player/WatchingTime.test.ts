/*
 * Checks with mocked time how many seconds reach the day's `temInput`, and how often they are
 * saved. Each test builds its own observer, day and observable state, changes the state in one
 * action and then moves the clock on. `unsubscribeAll` stands for the end of the screen, so the
 * totals expected after it include what the timer still held.
 */
import { observable, runInAction } from "mobx";
import { Observer } from "@/core/observer/Observer";
import { WatchingTime } from "./WatchingTime";

// The clock has to be mocked before a test makes its `WatchingTime`, whose limits run on
// `setTimeout`.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a video counts while it plays, and for a while when one of its words is looked up", () => {
  const day = { temInput: 0, temSpeak: 0, temWriting: 0, updateDailyInfo: jest.fn(async () => {}) };
  const state = observable({ isPlaying: false, isLoading: false, lookedUp: undefined as object | undefined });
  const observer = new Observer();
  const watchingTime = new WatchingTime(observer, state, day, () => state.lookedUp);
  // The change comes first, then the seconds pass under it. One action for all fields lets playing
  // turn into a look-up without an idle moment between.
  const spend = (seconds: number, change: Partial<typeof state>) => {
    runInAction(() => Object.assign(state, change));
    jest.advanceTimersByTime(seconds * 1000);
  };
  spend(10, { isPlaying: true });
  spend(20, { isLoading: true });
  spend(5, { isLoading: false });
  watchingTime.keep();
  // 10 seconds of playing and 5 after the loading; the 20 of loading add nothing.
  expect(day.temInput).toBe(15);
  spend(8, { isPlaying: false, lookedUp: {} });
  spend(30, { lookedUp: undefined });
  observer.unsubscribeAll();
  // The 8 seconds of the look-up join the 15, and the 30 idle ones do not.
  expect(day.temInput).toBe(23);
  expect(day.updateDailyInfo).toHaveBeenCalledTimes(2);
});

test("who closes the browser in the middle of a film loses less than a minute", () => {
  const day = { temInput: 0, temSpeak: 0, temWriting: 0, updateDailyInfo: jest.fn(async () => {}) };
  const observer = new Observer();
  const player = observable({ isPlaying: false, isLoading: false });
  new WatchingTime(observer, player, day);
  runInAction(() => {
    player.isPlaying = true;
  });
  jest.advanceTimersByTime(601_000);
  expect(day.temInput).toBe(600);
  // One save at each full minute, from 60 to 600; the last second comes with the end of the
  // screen.
  expect(day.updateDailyInfo).toHaveBeenCalledTimes(10);
  observer.unsubscribeAll();
  expect(day.temInput).toBe(601);
});

test("a look-up that is left open does not count for ever, and lines of a few seconds lose none", () => {
  const day = { temInput: 0, temSpeak: 0, temWriting: 0, updateDailyInfo: jest.fn(async () => {}) };
  const state = observable({ isPlaying: false, isLoading: false, lookedUp: undefined as object | undefined });
  const observer = new Observer();
  new WatchingTime(observer, state, day, () => state.lookedUp);
  const change = (changes: Partial<typeof state>) => runInAction(() => Object.assign(state, changes));
  change({ lookedUp: {} });
  jest.advanceTimersByTime(3_600_000);
  change({ lookedUp: undefined });
  for (let line = 0; line < 10; line++) {
    change({ isPlaying: true });
    jest.advanceTimersByTime(2600);
    change({ isPlaying: false });
    jest.advanceTimersByTime(2000);
  }
  observer.unsubscribeAll();
  // The look-up gives 60 of its 3600 seconds, and ten lines of 2.6 seconds give 26.
  expect(day.temInput).toBeGreaterThanOrEqual(60 + 26 - 1);
  // With the half second after each stop a line lasts 3.1 seconds, so at most 3 whole ones.
  expect(day.temInput).toBeLessThanOrEqual(60 + 30);
});
