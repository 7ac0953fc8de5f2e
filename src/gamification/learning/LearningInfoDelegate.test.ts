import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { whenIdle } from "@/core/testing/whenIdle";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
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
let learner = 0;
const signUp = () => server.signUp(`learner${learner++}@example.com`);
const play = (score: number) => [
  { key: numGames, value: 1 },
  { key: point, value: score },
];

beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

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
  const accepted = phone.next(LEARNING__UPDATE_LEARNING_SUCCEEDED);
  await delegate.updateDailyInfo(play(100));
  await accepted;
  expect(state.toRaw()).toMatchObject({ curStreak: 1, lStreak: 1, totalPoint: 1800 });
  expect(delegate.checkCompleteStreak()).toBe(true);

  const second = await startLearner(server, account);
  await second.start();
  expect(second.state.toRaw()).toMatchObject({ curStreak: 1, totalPoint: 1800, checkMatchDay: true });
});

test("a bonus is paid once a day, and words added on this phone alone are sent with it", async () => {
  const phone = await startLearner(server, await signUp());
  await phone.start();
  const sent: unknown[] = [];
  phone.bus.subscribe(({ action }) => {
    if (action.is(LEARNING__UPDATE_LEARNING)) sent.push(action.payload.data.numWords);
  });
  // Other screens have instances of their own, which must not count the words again.
  new LearningInfoDelegate({} as never, phone.bus, phone.rootStore);
  const vocabulary = new VocabularyBuilder().build({ vocabularyText: "apple" });
  const added = { vocabulary, storedVocabularyId: vocabulary.vocabularyId };
  const vocabularyList = [vocabulary, vocabulary];
  phone.bus.publish(createAction(VOCABULARY__ADD_SUCCEEDED, { ...added, isNew: true }));
  phone.bus.publish(createAction(VOCABULARY__ADD_SUCCEEDED, { ...added, isNew: false }));
  phone.bus.publish(createAction(VOCABULARY__ADD_MULTIPLE_SUCCEEDED, { vocabularyList }));
  await when(() => phone.state.getCurDailyInfo()?.numWords === 3);
  phone.bus.publish(createAction(VOCABULARY__ADD_SUCCEEDED, { ...added, isNew: true }));
  await when(() => phone.state.getCurDailyInfo()?.numWords === 4);
  expect(phone.state.getCurDailyInfo()).toMatchObject({ dWords: 4, point: 100, isBonusWord: true });
  expect(phone.state.totalAddWords).toBe(4);
  expect(sent).toEqual([3]);
});

test("points that no activity can have brought change nothing", async () => {
  const phone = await startLearner(server, await signUp());
  await phone.start();
  await phone.learningInfoDelegate.updateDailyInfo([{ key: point, value: 100 }]);
  expect(phone.state.dailyInfos).toEqual([]);
  expect(phone.dialogs).toHaveLength(1);
  const day = { dayNum: "2025-06-01", [numLessions]: 2, [numGames]: 1, [isBonusLession]: true };
  const check = (score: number, counts = day) =>
    phone.learningInfoDelegate.checkMatchPointInDay({ ...counts, point: score });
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
  phone.rootStore.networkStore.isConnected = false;
  await phone.learningInfoDelegate.updateDailyInfo(play(1000));
  await phone.learningInfoDelegate.updateDailyInfo(play(600));

  server.wait(DAY);
  const other = await startLearner(server, account);
  await other.start();
  const accepted = other.next(LEARNING__UPDATE_LEARNING_SUCCEEDED);
  await other.learningInfoDelegate.updateDailyInfo(play(300));
  await accepted;

  const sent = phone.next(LEARNING__UPDATE_LEARNING_SUCCEEDED);
  const received = phone.next(ActionType.LEARNING__GET_INFO_SUCCEEDED);
  phone.bus.publish(createAction(ActionType.NETWORK__CONNECTION_CHANGED, { isConnected: true }));
  await received;
  await whenIdle();
  expect(phone.state.toRaw()).toMatchObject({ totalPoint: 1900, curStreak: 1 });
  expect(phone.state.dailyInfos.map(({ dayNum, point }) => [dayNum, point])).toEqual([
    ["2025-06-02", 300],
    ["2025-06-01", 1600],
  ]);
  await sent;
  const { body } = await server.call("GET /learning/learning-info", { token: account.token });
  expect(body.dailyInfos).toHaveLength(2);
  expect(body.dailyInfos[1]).toMatchObject({ point: 1600, curStreak: 1 });
});

test("a freeze that kept the streak is told at the next visit, a lost streak too", async () => {
  const account = await signUp();
  const phone = await startLearner(server, account);
  await phone.start();
  await new Promise<void>((done) => phone.learningInfoDelegate.updateFreezeGift(done));
  const accepted = phone.next(LEARNING__UPDATE_LEARNING_SUCCEEDED);
  await phone.learningInfoDelegate.updateDailyInfo([...play(900), ...play(700)]);
  await accepted;

  const visit = async () => {
    const next = await phone.reopen();
    await next.start();
    const { checkShowLostStreak, checkUseFrozenStreak } = next.learningInfoDelegate;
    return [await checkShowLostStreak(), await checkUseFrozenStreak()];
  };
  server.wait(2 * DAY);
  expect(await visit()).toEqual([false, { numberUseFrozen: 1, numFrozen: 0, curStreak: 1 }]);
  server.wait(DAY);
  expect(await visit()).toEqual([true, undefined]);
  expect(await visit()).toEqual([false, undefined]);
});
