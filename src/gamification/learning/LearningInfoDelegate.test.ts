/*
 * Runs the delegate against one test server that all tests share, each with accounts of its own. A
 * phone stands for one run of the app with its own bus and state, so a second phone on the same
 * account, or a reopened one, shows what the server has really kept. Time passes for the server
 * through `server.wait`, in seconds, and for the phone through a mocked `Date.now`, in
 * milliseconds. Tests about days learned offline move the two apart on purpose, and those about
 * flights change the locale's offset as well.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { on } from "@/core/events/on";
import { httpClient } from "@/core/request/httpClient";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { CodedError } from "@/core/utils/CodedError";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { locale } from "@/platform/locale/index.node";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { getWeek } from "../panels/getWeek";
import { startLearner } from "../testing/startLearner";
import { LearningInfoDelegate } from "./LearningInfoDelegate";

const { point, numGames, numLessions, isBonusLession } = KeyLearningType;
const {
  LEARNING__UPDATE_LEARNING_SUCCEEDED,
  LEARNING__UPDATE_LEARNING,
  VOCABULARY__ADD_SUCCEEDED,
  VOCABULARY__ADD_MULTIPLE_SUCCEEDED,
} = ActionType;
const DAY = 24 * 60 * 60;

let server: TestServer;
/**
 * Counts up over the whole file, as the shared server keeps the accounts of earlier tests.
 */
let learner = 0;
const signUp = () => server.signUp(`learner${learner++}@example.com`);
/**
 * A game is counted together with its points, because points without any activity to explain them
 * are refused as a whole.
 */
const play = (score: number) => [
  { key: numGames, value: 1 },
  { key: point, value: score },
];

beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
// A mocked clock or request, or a changed offset, would otherwise reach into the next test.
afterEach(() => {
  jest.restoreAllMocks();
  locale.set({});
});

/**
 * Asks the server directly, so that a total which only the phone believes in does not pass.
 */
const getTotal = async (token: string) =>
  (await server.call("GET /learning/learning-info", { token })).body.totalPoint;

test("a day that reaches its goal raises the streak once, and the server knows it", async () => {
  const account = await signUp();
  const phone = await startLearner(server, account);
  await phone.start();
  const { learningInfoDelegate: delegate, state } = phone;
  await delegate.updateDailyInfo(play(900));
  expect(state.getCurDailyInfo()).toMatchObject({
    goalPoint: 1500,
    point: 900,
    totalPoint: 900,
    curStreak: 0,
  });
  expect(delegate.checkCompleteStreak()).toBe(false);
  await delegate.updateDailyInfo(play(700));
  // Listening starts before the update, so that an answer cannot slip by unheard.
  const accepted = phone.next(LEARNING__UPDATE_LEARNING_SUCCEEDED);
  await delegate.updateDailyInfo(play(100));
  await accepted;
  // The games bring 900 + 700 + 100 = 1700 points, and the bonus that comes with the third game
  // adds 500. The goal of 1500 was passed with the second game at 1600; the third does not raise
  // the streak again.
  expect(state.toRaw()).toMatchObject({ curStreak: 1, lStreak: 1, totalPoint: 2200 });
  expect(delegate.checkCompleteStreak()).toBe(true);

  // This phone starts with nothing of its own, so its streak and total can only come from the
  // server.
  const second = await startLearner(server, account);
  await second.start();
  expect(second.state.toRaw()).toMatchObject({ curStreak: 1, totalPoint: 2200, checkMatchDay: true });
});

test("a bonus is paid once a day, and words added on this phone alone are sent with it", async () => {
  const phone = await startLearner(server, await signUp());
  await phone.start();
  const sent: unknown[] = [];
  phone.bus.subscribe(({ action }) => {
    if (action.is(LEARNING__UPDATE_LEARNING)) sent.push(action.payload.data.numWords);
  });
  // Other screens have instances of their own, which must not count the words again.
  new LearningInfoDelegate(createFakeScreen({ eventBus: phone.bus, rootStore: phone.rootStore }));
  const vocabulary = new VocabularyBuilder().build({ vocabularyText: "apple" });
  const added = { vocabulary, storedVocabularyId: vocabulary.vocabularyId };
  const vocabularyList = [vocabulary, vocabulary];
  phone.bus.publish(createAction(VOCABULARY__ADD_SUCCEEDED, { ...added, isNew: true }));
  phone.bus.publish(createAction(VOCABULARY__ADD_SUCCEEDED, { ...added, isNew: false }));
  // One new word, one that was there already and so does not count, and a list of two make 3. The
  // list counts by its length, even with the same word twice.
  phone.bus.publish(createAction(VOCABULARY__ADD_MULTIPLE_SUCCEEDED, { vocabularyList }));
  await when(() => phone.state.getCurDailyInfo()?.numWords === 3);
  // Added only after the first three are in the record, to show that a fourth word leaves the
  // points at 300.
  phone.bus.publish(createAction(VOCABULARY__ADD_SUCCEEDED, { ...added, isNew: true }));
  await when(() => phone.state.getCurDailyInfo()?.numWords === 4);
  expect(phone.state.getCurDailyInfo()).toMatchObject({ dWords: 4, point: 300, isBonusWord: true });
  expect(phone.state.totalAddWords).toBe(4);
  // Added words stay on the phone until a later update, but a bonus is sent at once. So the update
  // with the third word goes out, and the one with the fourth does not.
  expect(sent).toEqual([3]);
});

test("points that no activity can have brought change nothing", async () => {
  const phone = await startLearner(server, await signUp());
  await phone.start();
  // Study time is cleared only after the points have been found plausible, so a refused update
  // must leave these seconds for the next one.
  phone.learningInfoDelegate.temSpeak = 40;
  await phone.learningInfoDelegate.updateDailyInfo([{ key: point, value: 100 }]);
  expect(phone.learningInfoDelegate.temSpeak).toBe(40);
  expect(phone.state.dailyInfos).toEqual([]);
  expect(phone.dialogs).toHaveLength(1);
  const day = { dayNum: "2025-06-01", [numLessions]: 2, [numGames]: 1, [isBonusLession]: true };
  const check = (score: number, counts = day) =>
    phone.learningInfoDelegate.checkMatchPointInDay({ ...counts, point: score });
  // Two lessons, one game and the lesson bonus allow exactly 5750 points. The last case shows that
  // even 999 lessons do not make 150,001 points plausible.
  expect([check(5750), check(5751), check(150_001, { ...day, numLessions: 999 })]).toEqual([
    true,
    false,
    false,
  ]);
});

test("what was learned offline on two days reaches the server, and joins what another phone has sent", async () => {
  const account = await signUp();
  const phone = await startLearner(server, account);
  await phone.start();
  // From here on, updates are kept on the phone and mark their day as not yet sent.
  phone.rootStore.networkStore.isConnected = false;
  await phone.learningInfoDelegate.updateDailyInfo(play(1000));
  await phone.learningInfoDelegate.updateDailyInfo(play(600));

  // The server is now a day further, so the other phone's points belong to the second day, while
  // the first phone still holds the first.
  server.wait(DAY);
  const other = await startLearner(server, account);
  await other.start();
  const accepted = other.next(LEARNING__UPDATE_LEARNING_SUCCEEDED);
  await other.learningInfoDelegate.updateDailyInfo(play(300));
  await accepted;

  const received = phone.next(ActionType.LEARNING__GET_INFO_SUCCEEDED);
  // As a day is waiting to be sent, the new connection leads to a full fetch and not just to a
  // look at the time.
  phone.bus.publish(createAction(ActionType.NETWORK__CONNECTION_CHANGED, { isConnected: true }));
  await received;
  // The event comes before the delegate has gone on from its awaited request and merged the days.
  await whenIdle();
  // The total joins 1600 from the first day and 300 from the second. The streak is 1 because the
  // first day passed 1500, and the second, at 300, has not ended it.
  expect(phone.state.toRaw()).toMatchObject({ totalPoint: 1900, curStreak: 1 });
  expect(phone.state.dailyInfos.map(({ dayNum, point }) => [dayNum, point])).toEqual([
    ["2025-06-02", 300],
    ["2025-06-01", 1600],
  ]);
  await phone.whenSent();
  expect(await getTotal(account.token)).toBe(1900);
  const { body } = await server.call("GET /learning/learning-info", { token: account.token });
  expect(body.dailyInfos).toHaveLength(2);
  expect(body.dailyInfos[1]).toMatchObject({ point: 1600, curStreak: 1 });
});

test("the chosen goal counts at once, but a day that has reached its goal keeps it", async () => {
  const phone = await startLearner(server, await signUp());
  await phone.start();
  const { state, learningInfoDelegate: delegate } = phone;
  phone.chooseGoal(2);
  await phone.play(3200);
  await phone.whenSent();
  // Four games earn the bonus of the first goal only.
  expect(state.getCurDailyInfo()).toMatchObject({
    goalPoint: 4500,
    point: 3200,
    curStreak: 0,
    isBonusGame: false,
  });

  // With 3200 points, the lower goal of 3000 is reached as soon as it is applied. Choosing 4500
  // again must not take that back, so the day stays at 3000 although 3210 points are fewer than
  // 4500.
  phone.chooseGoal(1);
  await delegate.applyGoal();
  phone.chooseGoal(2);
  await phone.play(10);
  await phone.whenSent();
  expect(state.getCurDailyInfo()).toMatchObject({ goalPoint: 3000, curStreak: 1 });

  // The higher goal holds from the new day on, whose 100 points neither raise the streak nor end
  // it.
  server.wait(DAY);
  await phone.play(100);
  expect(state.getCurDailyInfo()).toMatchObject({ goalPoint: 4500, point: 100, curStreak: 1 });
});

test.each([
  ["with the clock set forward count once, for today", 3, 0, 380],
  ["too long ago count once, for the total alone", 0, 12, 0],
])("points earned offline %s", async (_, daysAhead, daysAway, pointOfToday) => {
  const account = await signUp();
  let phone = await startLearner(server, account);
  await phone.start();
  phone.rootStore.networkStore.isConnected = false;
  // Set three days ahead, the phone files its points under a day that the server has not reached.
  // In the other case the clock stays right and the server moves on 12 days instead.
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + daysAhead * DAY * 1000);
  await phone.play(380);
  clock.mockRestore();
  server.wait(daysAway * DAY);

  // The first round shows that the 380 points arrive, the second that another start does not add
  // them again: only the 100 played in between come on top, which makes 480.
  for (const more of [0, 100]) {
    phone = await phone.reopen();
    await phone.start();
    await phone.whenSent();
    expect([phone.state.totalPoint, await getTotal(account.token)]).toEqual([380 + more, 380 + more]);
    expect(phone.state.getCurDailyInfo()?.point).toBe(pointOfToday + more);
    await phone.play(100);
    await phone.whenSent();
  }
  // Neither the day that lay ahead nor the one from 12 days ago is left beside today's.
  expect(phone.state.dailyInfos).toHaveLength(1);
});

test("a day that turns while the app is open goes on from the freeze that the server has spent", async () => {
  const phone = await startLearner(server, await signUp());
  await phone.start();
  const { state, learningInfoDelegate: delegate } = phone;
  await delegate.updateFreezeGift();
  await phone.play(1600);
  await phone.whenSent();

  // Two days later, one whole day has been missed, and the only freeze is spent on it. The streak
  // stays at 1, as 100 points do not reach the goal.
  server.wait(2 * DAY);
  await phone.play(100);
  expect(state.curStreak).toBe(1);
  expect(await delegate.checkUseFrozenStreak()).toEqual({ numberUseFrozen: 1, numFrozen: 0, curStreak: 1 });
  await phone.whenSent();

  // The day before ended at 100 points and no freeze is left, so this time the streak is lost.
  server.wait(DAY);
  await delegate.checkDay();
  expect([state.curStreak, await delegate.checkShowLostStreak()]).toEqual([0, true]);
});

test("a day learned offline after a missed one goes on from the freeze that the learner holds", async () => {
  let phone = await startLearner(server, await signUp());
  await phone.start();
  await phone.learningInfoDelegate.updateFreezeGift();
  await phone.play(1600);
  await phone.whenSent();

  // Taken before the clock is mocked, so that all later days are counted from the same moment.
  const start = Date.now();
  phone.rootStore.networkStore.isConnected = false;
  const clock = jest.spyOn(Date, "now");
  const streaks: number[] = [];
  // The only freeze keeps the first missed day, and not the second.
  for (const day of [2, 4]) {
    clock.mockReturnValue(start + day * DAY * 1000);
    await phone.play(1600);
    streaks.push(phone.state.curStreak);
  }
  // Day 2 follows the frozen day 1 and raises the streak from 1 to 2. Day 3 is missed without a
  // freeze, so day 4 begins again at 1.
  expect(streaks).toEqual([2, 1]);

  phone = await phone.reopen();
  server.wait(5 * DAY);
  clock.mockReturnValue(start + 5 * DAY * 1000);
  await phone.start();
  expect(phone.state.curStreak).toBe(1);
});

test("each day of a learner in China counts for itself, also one learned early in the morning", async () => {
  locale.set({ utcOffset: 8 * 60 });
  const phone = await startLearner(server, await signUp());
  await phone.start();
  await phone.learningInfoDelegate.updateFreezeGift();
  const { today } = phone.state;
  const tomorrow = getIdByLeftDay(today, 1);
  // It is 8 or 20 o'clock there. Half a day later, another day has begun there, though not in universal time.
  for (const hours of [0, 12, 36]) {
    server.wait(hours * 60 * 60 - 60);
    await phone.play(1600);
    await phone.whenSent();
  }
  expect(phone.state.dailyInfos.map(({ dayNum }) => dayNum)).toEqual([
    getIdByLeftDay(today, 2),
    tomorrow,
    today,
  ]);
  // The three days follow each other without a gap, so the streak is 3 and the freeze is still
  // there.
  expect([phone.state.curStreak, phone.state.frozenGem]).toEqual([3, 1]);
});

test.each([true, false])(
  "a day cut short by a flight east doesn't end the streak (online: %s)",
  async (isOnline) => {
    locale.set({ utcOffset: -7 * 60 });
    const phone = await startLearner(server, await signUp());
    await phone.start();
    await phone.play(1600);
    await phone.whenSent();
    phone.rootStore.networkStore.isConnected = isOnline;
    // Moves both clocks by the same time, because the phone asks the server for the time only when
    // it is online and otherwise goes by its own.
    const wait = async (hours: number) => {
      const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + hours * 60 * 60 * 1000);
      server.wait(hours * 60 * 60);
      await phone.learningInfoDelegate.checkDay();
      clock.mockRestore();
    };
    // The next day is looked at, and left in the afternoon.
    await wait(24);
    // From 7 hours behind universal time to 9 ahead, local time jumps by 16 hours, which the
    // current day loses.
    locale.set({ utcOffset: 9 * 60 });
    await wait(24);
    // The streak is looked at before playing, too: a new start at 1 after a lost streak would
    // otherwise be hard to tell from one that went on.
    expect(phone.state.curStreak).toBe(1);
    await phone.play(1600);
    expect(phone.state.curStreak).toBe(2);
  },
);

test("a phone that comes online after a flight east tells of the day cut short before a freeze is spent on it", async () => {
  locale.set({ utcOffset: -7 * 60 });
  const phone = await startLearner(server, await signUp());
  await phone.start();
  await phone.learningInfoDelegate.updateFreezeGift();
  await phone.play(1600);
  await phone.whenSent();
  phone.rootStore.networkStore.isConnected = false;
  // A day passes before it is opened again, and another one until it is online.
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + DAY * 1000);
  await phone.play(300);
  server.wait(2 * DAY);
  locale.set({ utcOffset: 9 * 60 });
  phone.rootStore.networkStore.isConnected = true;
  // The request for the server's state carries the days that were cut short. With that, the server
  // leaves the freeze alone, and the streak of 1 outlasts a day of only 300 points.
  await phone.learningInfoDelegate.fetchLearningInfo();
  expect([phone.state.curStreak, phone.state.frozenGem]).toEqual([1, 1]);
});

test("words added before a flight east don't count for the next day, too", async () => {
  locale.set({ utcOffset: -7 * 60 });
  const phone = await startLearner(server, await signUp());
  await phone.start();
  const countedDays: (string | undefined)[] = [];
  phone.bus.subscribe(
    on(ActionType.VOCABULARY__ALL_COUNT_FETCH, ({ dayCurrent }) => countedDays.push(dayCurrent)),
  );
  const completed = { needUpdateMyLibraryScreen: true, hasFailed: false };
  const synchronise = () => phone.bus.publish(createAction(ActionType.SYNC__SYNC_COMPLETED, completed));
  synchronise();
  const { today } = phone.state;
  // Only the offset changes and no time passes, so the check meets the same moment under another
  // local time.
  locale.set({ utcOffset: 9 * 60 });
  await phone.learningInfoDelegate.checkDay();
  synchronise();
  expect(countedDays).toEqual([today, ""]);
});

test("the freeze that the server spent on a day learned offline is back at once", async () => {
  const phone = await startLearner(server, await signUp());
  await phone.start();
  await phone.learningInfoDelegate.updateFreezeGift();
  await phone.play(1600);
  await phone.whenSent();
  phone.rootStore.networkStore.isConnected = false;
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + DAY * 1000);
  // This day reaches its goal, but the server hears nothing of it and takes it for missed.
  await phone.play(1600);
  clock.mockRestore();
  server.wait(2 * DAY);
  phone.rootStore.networkStore.isConnected = true;
  await phone.learningInfoDelegate.fetchLearningInfo();
  // The fetch ends with the server's first answer, in which the freeze is spent. Sending the
  // waiting day goes on behind it, and only afterwards is the number of freezes asked for again,
  // hence the wait for 1.
  expect(phone.state.frozenGem).toBe(0);
  await until(() => phone.state.frozenGem === 1);
  expect(getWeek(phone.state).map(({ isFrozen }) => isFrozen)).not.toContain(true);
});

test("statistics are pushed until the server has them, and again when they differ", async () => {
  const phone = await startLearner(server, await signUp());
  // Only the first request fails; later ones go through to the server.
  const request = jest
    .spyOn(httpClient, "request")
    .mockRejectedValueOnce(new CodedError(ErrorCode.GENERAL__TIMED_OUT));
  const push = (totalLesson: number, wordMaster: number) =>
    phone.learningInfoDelegate.updateStatistic({
      totalLesson,
      wordMaster,
      totalWord: 50,
      lessonMaster: 0,
      dayNum: "2025-06-01",
    });
  for (let tries = 0; tries < 3; tries++) await push(1, 23);
  // The first push fails, the second succeeds, and the third is left out because the server has
  // these numbers already.
  expect(request).toHaveBeenCalledTimes(2);
  // Written one after the other, 1 and 23 give the same digits as 12 and 3, so the comparison has
  // to keep the values apart to notice this change.
  await push(12, 3);
  expect(request).toHaveBeenCalledTimes(3);
});
