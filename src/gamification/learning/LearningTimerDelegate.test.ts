/*
 * Checks how a play's seconds and points reach the day's record. A real observer, timer and
 * delegate work on a plain object that holds the three learning times and a mocked
 * `updateDailyInfo`. Fake timers drive the one-second interval, so the tests can move time on,
 * stop or close the screen, and then compare the totals and the calls.
 */
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { LearningType } from "@/core/enums/LearningType";
import { Observer } from "@/core/observer/Observer";
import { getGameUnits } from "./getGameUnits";
import { LearningTimerDelegate } from "./LearningTimerDelegate";
import { ObservableLearningTimer } from "./ObservableLearningTimer";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The play is of the writing kind unless a test names another, and a `maxTime` of 0 sets no limit.
 * `unsubscribeAll` on the returned observer stands for the screen being closed.
 */
function open(maxTime = 0) {
  const day = { temInput: 0, temSpeak: 0, temWriting: 0, updateDailyInfo: jest.fn(async () => {}) };
  const observer = new Observer();
  const timer = new ObservableLearningTimer({ learningType: LearningType.WRITING, maxTime });
  const delegate = new LearningTimerDelegate(observer, timer, day);
  const play = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
  return { day, observer, timer, delegate, play };
}

test("the time of a play is counted once, however often it is stopped", () => {
  const { day, observer, timer, delegate, play } = open(60);
  delegate.startTimer();
  play(20);
  // A second start while the interval runs adds no other one, so the next 10 seconds bring the
  // count to 30 and not to 40.
  delegate.startTimer();
  play(10);
  delegate.pauseTimer();
  play(100);
  expect(timer.seconds).toBe(30);
  delegate.stopTimer();
  delegate.resumeTimer();
  // The first stop recorded 30 seconds. These 100 would give 130, but the limit holds the count at
  // 60, so the final stop adds only the missing 30.
  play(100);
  delegate.stopTimer(true);
  expect(day.temWriting).toBe(60);
  observer.unsubscribeAll();
  expect(day.temWriting).toBe(60);
  // Only the stop in the middle sends by itself: points follow the last one.
  expect(day.updateDailyInfo).toHaveBeenCalledTimes(1);
});

test("each question's time counts for its own skill", () => {
  const { day, delegate, play } = open();
  delegate.startTimer(LearningType.INPUT);
  play(5);
  // Changing the skill gives the 5 seconds so far to `temInput`. The timer itself runs on to 12,
  // and the stop gives `temSpeak` the 7 that are not yet recorded.
  delegate.startTimer(LearningType.SPEAK);
  play(7);
  delegate.stopTimer(true);
  expect(day).toMatchObject({ temInput: 5, temSpeak: 7, temWriting: 0 });
});

test("a screen that is swiped away ends its time and keeps it", () => {
  const { day, observer, delegate, play } = open();
  delegate.startTimer(LearningType.SPEAK);
  play(7);
  // Ending the subscriptions leaves the delegate's observable without observers, and that stops
  // the timer.
  observer.unsubscribeAll();
  play(100);
  expect(day.temSpeak).toBe(7);
  expect(day.updateDailyInfo).toHaveBeenCalledWith([], { isLocalOnly: true });
});

test("a text counts as long as it takes to read, up to the limit", () => {
  const { day, timer, delegate } = open(50);
  // The clock never starts here. The reading time of 80 is cut to the limit of 50 and goes to
  // writing, the default skill.
  timer.totalInputSeconds = 80;
  delegate.stopTimer(false, true);
  expect(day.temWriting).toBe(50);
});

test("points come with a game for every twenty questions, however few they are", () => {
  const { day, delegate } = open();
  // Nothing is awaited, because the mock notes its arguments as soon as it is called. A score of 0
  // is still sent, since the game counts all the same.
  delegate.updateLearningPoint(40, KeyLearningType.numGames, getGameUnits(21));
  delegate.updateLearningPoint(0, KeyLearningType.numGames, getGameUnits(20));
  delegate.updateLearningPoint(300, KeyLearningType.numLessions, 2);
  const { numGames, numLessions, point } = KeyLearningType;
  expect(day.updateDailyInfo.mock.calls).toEqual([
    [
      [
        { key: numGames, value: 2 },
        { key: point, value: 40 },
      ],
    ],
    [
      [
        { key: numGames, value: 1 },
        { key: point, value: 0 },
      ],
    ],
    [
      [
        { key: numLessions, value: 2 },
        { key: point, value: 300 },
      ],
    ],
  ]);
  // The most that can be earned is 10 * 50 = 500, and exactly that much is accepted. With a bonus
  // of 0.25 the bound rises to 625.
  const play = { total: 10, pointPerQuestion: 50, game: "match", where: "review" };
  expect(delegate.checkMatchPoint({ ...play, score: 500 })).toBe(true);
  expect(delegate.checkMatchPoint({ ...play, score: 501 })).toBe(false);
  expect(delegate.checkMatchPoint({ ...play, score: 625, bonus: 0.25 })).toBe(true);
});
