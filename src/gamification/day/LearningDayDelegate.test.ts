/*
 * Follows a learner through several days with a real local server and checks what
 * `LearningDayDelegate` pays and tells. `open` starts a delegate on a phone and records the light
 * boxes it shows; reopening the phone stands for a restart of the app. Time passes in two places,
 * the server's clock through `server.wait` and the phone's through fake timers, and each test
 * moves the ones it needs.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { Observer } from "@/core/observer/Observer";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { until } from "@/core/testing/until";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { startLearner } from "../testing/startLearner";
import { LearningDayDelegate } from "./LearningDayDelegate";

/**
 * In seconds, as `server.wait` takes it; the fake timers need it times 1000.
 */
const DAY = 24 * 60 * 60;

let server: TestServer;
/**
 * Does nothing at first, so that `open` and `afterEach` can call it before a delegate exists.
 */
let close = () => {};
beforeEach(async () => {
  server = await startTestServer();
});
afterEach(() => {
  close();
  jest.useRealTimers();
  return server.close();
});

async function open(phone: Awaited<ReturnType<typeof startLearner>>) {
  // Ends the previous delegate first, or its timers and reactions would run on beside the new one.
  close();
  const opened: [ScreenName, object?][] = [];
  const showLightBox = (name: ScreenName, props?: object) => void opened.push([name, props]);
  const observer = new Observer();
  const day = new LearningDayDelegate(
    createFakeScreen({
      eventBus: phone.bus,
      observer,
      rootStore: phone.rootStore,
      navigatorDelegate: createFakeNavigator({ showLightBox }),
    }),
  );
  // Both are needed: `stop` clears the timers and the subscriptions, while the reactions belong to
  // the observer.
  close = () => {
    day.stop();
    observer.unsubscribeAll();
  };
  await day.start();
  // Keeps the props of the wanted boxes in the order they were shown; the wrapping array lets
  // `flatMap` drop the others.
  const list = (wanted: ScreenName) => opened.flatMap(([name, props]) => (name === wanted ? [props] : []));
  const getGifts = () => list(ScreenName.GIFT_LIGHT_BOX_SCREEN);
  const getNews = () => list(ScreenName.LIGHT_BOX_FREEZE_STREAK);
  return { phone, getGifts, getNews };
}
const openFirst = async () => open(await startLearner(server, await server.signUp("learner@example.com")));

test("a goal reached offline brings its coins when the connection is back, once", async () => {
  const { phone, getGifts } = await openFirst();
  phone.rootStore.networkStore.isConnected = false;
  await phone.play(1600);
  // The claim was kept while offline, and this event makes the delegate send it. `notCallApi` fits
  // that: the 10 coins are paid before the gift opens.
  phone.bus.publish(createAction(ActionType.NETWORK__CONNECTION_CHANGED, { isConnected: true }));
  await until(() => getGifts().length > 0);
  expect(getGifts()).toMatchObject([{ coinActivity: CoinActivity.GET_STREAK, coin: 10, notCallApi: true }]);

  // More points on a paid day make no new claim: `paidDay` is today, so the balance stays at 10.
  await phone.play(100);
  await phone.whenSent();
  expect([phone.state.goalCoin, phone.rootStore.userStore.currentUser?.coin]).toEqual([0, 10]);
});

test("a goal reached offline is paid although the app is next online on a later day", async () => {
  const { phone } = await openFirst();
  phone.rootStore.networkStore.isConnected = false;
  await phone.play(1000);
  await phone.play(600);

  server.wait(DAY);
  const later = await open(await phone.reopen());
  await until(() => later.getGifts().length > 0);
  // The claim outlived the restart under its own day; once paid, it leaves `unpaidDays` empty.
  expect([later.phone.state.unpaidDays, later.phone.rootStore.userStore.currentUser?.coin]).toEqual([[], 10]);
});

test("the day turns at midnight although nobody touches the app, also without a connection", async () => {
  // Set before the delegate starts, so that its midnight timer is a fake one. The three excluded
  // functions stay real, because network answers and promises depend on them.
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "queueMicrotask"], advanceTimers: true });
  const { phone } = await openFirst();
  await phone.play(1600);
  await phone.whenSent();
  const user = phone.rootStore.userStore.existingCurrentUser;
  runInAction(() => (user.checkedIn = true));
  phone.rootStore.networkStore.isConnected = false;
  const streaks: number[] = [];
  for (const _ of ["kept by yesterday", "missed"]) {
    // Read before the clock moves, to have a day to compare with.
    const { today } = phone.state;
    jest.advanceTimersByTime(DAY * 1000);
    await until(() => phone.state.today > today);
    streaks.push(phone.state.curStreak);
  }
  // Yesterday's goal carries the streak of 1 over the first midnight; the next day passes without
  // a goal, so the second brings 0. The check-in falls back to false with the new day.
  expect([user.checkedIn, streaks]).toEqual([false, [1, 0]]);
});

test("the day after the first goal brings a freeze; its use and the streak's end are each told once", async () => {
  const { phone } = await openFirst();
  await phone.play(1600);
  // Both notes are written in the background, so the phone may not be reopened before they exist.
  await until(() => phone.state.paidDay && KeyValueStorage.getString(KeyStorage.FIRST_DAY_GET_STREAK));

  server.wait(DAY);
  // The server has just moved on by a day; the phone's clock must follow it.
  jest.useFakeTimers({ now: Date.now() + DAY * 1000, advanceTimers: true });
  const second = await open(await phone.reopen());
  expect([second.getNews(), second.phone.state.frozenGem]).toMatchObject([[{ isIntro: true }], 1]);

  const third = await open(await phone.reopen());
  // The first missed day uses up the one freeze and the streak stays at 1; the second finds none
  // left and ends it. Coming to the foreground is what makes the delegate check the day.
  for (const count of [1, 2]) {
    lifecycle.setState("background");
    server.wait(DAY);
    lifecycle.setState("foreground");
    await until(() => third.getNews().length === count);
  }
  expect(third.getNews()).toMatchObject([
    { numberUseFrozen: 1, numFrozen: 0, curStreak: 1 },
    { isLost: true },
  ]);
  // What has been told is remembered across a restart, so nothing is shown again.
  expect((await open(await phone.reopen())).getNews()).toEqual([]);
});
