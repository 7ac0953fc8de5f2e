/*
 * Runs the learning and coin routes against a test server whose clock stands at noon UTC on 1 June
 * 2025 and moves when a test calls wait. Each test gets its own server and a newly signed-up
 * learner, so days, coins and freezes start from nothing. The helpers post a day, read the
 * learner's state or call a coin route, and the tests then check how these act on one another over
 * several days. Order matters within a test, because reading learning-info also settles missed
 * days.
 */
import { startTestServer, type TestServer } from "../testing/startTestServer";

/**
 * In seconds, the unit that wait is given here.
 */
const day = 24 * 60 * 60;
let server: TestServer;
let token: string;

beforeEach(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("learner@example.com"));
});
afterEach(() => server.close());

const update = async (record: object) =>
  (await server.call("POST /learning/update-learning", { token, body: { record } })).body;
const getInfo = async () => (await server.call("GET /learning/learning-info", { token })).body;
const post = async (path: string, body?: object) =>
  (await server.call(`POST /learning/${path}`, { token, body })).body;

/**
 * Points equal to the goal are enough, since a day counts as reached from point >= goalPoint.
 */
const reached = { goalPoint: 1500, point: 1500, numLessions: 1 };

test("a day is refused when it is no recent day, was not earned, or is known better", async () => {
  const dayNum = "2025-06-01";
  expect(await update({ dayNum: "2025-06-02" })).toMatchObject({ error: true, errorMessage: "time_invalid" });
  // Eight days back is one too many, while 25 May, exactly seven days back, is still accepted
  // below.
  expect(await update({ dayNum: "2025-05-24" })).toMatchObject({ errorMessage: "time_invalid" });
  expect((await update({ dayNum: "2025-05-25" })).error).toBeUndefined();

  const full = { dayNum, numLessions: 2, numGames: 1, isBonusLession: true };
  expect(await update({ ...full, point: 5751 })).toMatchObject({ errorMessage: "max_point_get" });
  // 5750 is the most that two lessons, a game and the lesson bonus allow, as the refusal of 5751
  // shows. The 90 of speaking time don't appear in userStats, which leaves out the day that was
  // sent.
  expect(await update({ ...full, point: 5750, speakLearningTime: 90 })).toMatchObject({
    record: { dayNum, point: 5750, curStreak: 1 },
    userStats: { input: 0, speak: 0, writing: 0 },
    timeServer: "2025-06-01 12:00:00",
  });
  // Fewer points than the stored 5750 refuse the whole record, its bonus flag included, and the
  // stored day comes back.
  const fromOldPhone = { dayNum, point: 500, isBonusWord: true };
  expect(await update(fromOldPhone)).toMatchObject({
    errorMessage: "record_invalid",
    record: { point: 5750 },
  });
  expect((await server.call("POST /learning/update-learning", { token, body: { record: {} } })).status).toBe(
    400,
  );
});

test("a second phone with the same points takes nothing away", async () => {
  const dayNum = "2025-06-01";
  // Neither phone sends points, so both count as 0 and the second record is merged, not refused.
  // Counters take the larger value, a true flag stays true, and keys missing from the second
  // record, even ones unknown to the server such as lessions, keep what they had.
  await update({ dayNum, numWords: 5, isBonusWord: true, inputLearningTime: 60, lessions: { a: 1 } });
  expect((await update({ dayNum, numWords: 2, isBonusWord: false })).record).toMatchObject({
    numWords: 5,
    isBonusWord: true,
    inputLearningTime: 60,
    lessions: { a: 1 },
  });
});

test("a freeze keeps the streak over a missed day, and without one it ends", async () => {
  await update({ dayNum: "2025-05-31", ...reached });
  await update({ dayNum: "2025-06-01", ...reached });
  expect(await getInfo()).toMatchObject({ curStreak: 2, frozenGem: 0, freezeGift: false });
  expect((await post("update-free-gift")).userStats).toEqual({ frozenGem: 1, freezeGift: true });
  expect((await post("update-free-gift")).userStats).toEqual({ frozenGem: 1, freezeGift: true });

  // It is now 3 June. Reading the info finds 2 June missed after a kept day, spends the gift on it
  // and carries the streak of 2 across without raising it.
  server.wait(2 * day);
  const frozen = { dayNum: "2025-06-02", isFrozen: true, point: 0, curStreak: 2 };
  expect(await getInfo()).toMatchObject({ curStreak: 2, frozenGem: 0, dailyInfos: [frozen, {}, {}] });
  // The phone counts a streak of its own, which knows nothing of the freeze.
  expect((await update({ dayNum: "2025-06-03", ...reached, curStreak: 1 })).record.curStreak).toBe(3);

  // On 5 June the missed 4 June finds no freeze left, so the streak falls to 0 while the longest
  // one stays 3.
  server.wait(2 * day);
  expect(await getInfo()).toMatchObject({ curStreak: 0, lStreak: 3 });
});

test("a day learned offline gives its freeze back, and the days after it count on", async () => {
  await update({ dayNum: "2025-06-01", ...reached });
  await post("update-free-gift");
  server.wait(2 * day);
  // This call matters for what it changes: it freezes 2 June, which the later record for that day
  // has to undo.
  await getInfo();
  await update({ dayNum: "2025-06-03", ...reached });
  // Arrives after 3 June, which had counted 2 over the frozen day. Storing 2 June raises it to 2
  // and then recounts the following day as 3, and the freeze returns.
  await update({ dayNum: "2025-06-02", ...reached });
  expect(await getInfo()).toMatchObject({ curStreak: 3, frozenGem: 1 });
});

// The first time in each answer is the bare clock, which remembers nothing, and the second is the
// learner's, which does. That is why they differ once the offset drops from +12 to -7 hours.
test("days begin at the learner's own midnight, and none is taken back by a device further west", async () => {
  const ask = async (utcOffset: number | undefined) => {
    const query = utcOffset === undefined ? "" : `?utcOffset=${utcOffset}`;
    const { body: time } = await server.call(`GET /learning/time-server${query}`);
    const { body: info } = await server.call(`GET /learning/learning-info${query}`, { token });
    return [time, info.timeServer, info.day];
  };
  const universal = "2025-06-01 12:00:00";
  expect(await ask(undefined)).toEqual([universal, universal, "2025-06-01"]);
  const furthestEast = "2025-06-02 00:00:00+12:00";
  expect(await ask(720)).toEqual([furthestEast, furthestEast, "2025-06-02"]);
  const body = { record: { dayNum: "2025-06-02", ...reached } };
  // By the clock of this device it is still 1 June, yet 2 June is accepted, because the learner
  // has already begun that day further east.
  const sent = await server.call("POST /learning/update-learning?utcOffset=-420", { token, body });
  expect(sent.body).toMatchObject({ record: { curStreak: 1 }, timeServer: furthestEast });
  expect(await ask(-420)).toEqual(["2025-06-01 05:00:00-07:00", furthestEast, "2025-06-02"]);
  // A day later the western clock has caught up with the learner's time, so both agree again, and
  // it is still 2 June.
  server.wait(day);
  const furtherWest = "2025-06-02 05:00:00-07:00";
  expect(await ask(-420)).toEqual([furtherWest, furtherWest, "2025-06-02"]);
  // Offsets beyond 14 hours, 840 minutes, fail the query's check.
  expect((await server.call("GET /learning/time-server?utcOffset=9000")).status).toBe(400);
});

test("a missed day of less than 24 hours takes no freeze, and neither ends the streak nor the check-ins", async () => {
  await update({ dayNum: "2025-06-01", ...reached });
  await post("update-free-gift");
  await post("coin/check-in");
  server.wait(2 * day);
  // 3 June is today, and the settling stops before today, so naming it here has no effect. 2 June
  // is marked short and costs nothing.
  const path = "GET /learning/learning-info?shortDays=2025-06-02,2025-06-03";
  expect((await server.call(path, { token })).body).toMatchObject({ curStreak: 1, frozenGem: 1 });
  expect(await post("coin/check-in")).toMatchObject({ currentDay: 1 });
  // On 4 June the request names no short days, so 3 June is an ordinary missed day and takes the
  // freeze. The streak of 1 lives on because the short day before it counts as kept.
  server.wait(day);
  expect(await getInfo()).toMatchObject({ curStreak: 1, frozenGem: 0 });
});

test("coins are paid once for each thing, and buy freezes", async () => {
  expect(await post("coin/add", { activity: "fill_up_profile" })).toEqual({ point: 50, coin: 50 });
  server.wait(day);
  expect(await post("coin/add", { activity: "fill_up_profile" })).toEqual({ point: 0, coin: 50 });
  const unearned = { errorCode: "COIN__NOT_EARNED" };
  // One point below the goal, so the streak reward is refused, while the total of 5000 is enough
  // for level 2 and not for level 3.
  await update({ dayNum: "2025-06-02", ...reached, point: 1499, totalPoint: 5000 });
  expect(await post("coin/add", { activity: "get_streak" })).toMatchObject(unearned);
  expect(await post("coin/level-up", { level: 3 })).toMatchObject(unearned);
  expect(await post("coin/level-up", { level: 2 })).toEqual({ point: 20, coin: 70 });
  expect(await post("coin/level-up", { level: 2 })).toEqual({ point: 0, coin: 70 });
  // 50 for the profile and 20 for the level make 70, short of the 100 that a freeze costs. The
  // next 50 bring 120 and leave 20 after the purchase.
  const tooDear = await server.call("POST /learning/coin/buy-freeze", { token });
  expect(tooDear).toMatchObject({ status: 409, body: { errorCode: "COIN__NOT_ENOUGH" } });
  await post("coin/add", { activity: "first_sign_in" });
  expect(await post("coin/buy-freeze")).toMatchObject({ currentGem: 1, coin: 20, point: -100 });
  expect((await getInfo()).frozenGem).toBe(1);
});

test("a goal is paid for its own day, once, and only if that day reached it", async () => {
  const claim = (dayNum?: string) => post("coin/add", { activity: "get_streak", dayNum });
  await update({ dayNum: "2025-06-01", ...reached });
  expect(await claim("2025-05-31")).toMatchObject({ errorCode: "COIN__NOT_EARNED" });
  expect(await claim()).toEqual({ point: 10, coin: 10 });
  // The claim for 31 May failed above as the day had no record. Once it is sent, the same claim
  // pays, though today's goal has been paid already.
  await update({ dayNum: "2025-05-31", ...reached });
  expect(await claim("2025-05-31")).toEqual({ point: 10, coin: 20 });
  expect(await claim("2025-06-01")).toEqual({ point: 0, coin: 20 });
});

test("the check-in cycle goes on day by day, and a missed day begins it anew", async () => {
  expect(await post("coin/check-in")).toEqual({ point: 5, coin: 5, checkedIn: true, currentDay: 0 });
  expect(await post("coin/check-in")).toMatchObject({ point: 0, coin: 5, currentDay: 0 });
  server.wait(day);
  const history = async () => (await server.call("GET /learning/coin/history", { token })).body;
  expect(await history()).toMatchObject({ checkedIn: false, currentDay: 1, transactions: [{ point: 5 }] });
  // 2 June passed without a check-in, so the walk back from 3 June stops at once and the cycle is
  // at 0.
  server.wait(day);
  expect(await history()).toMatchObject({ checkedIn: false, currentDay: 0 });
});

test("a poll counts everybody once; the token may travel in the body or the query", async () => {
  const vote = async (option: number, token?: string) => {
    const body = { token, key: "12-3", option };
    return (await server.call("POST /learning/poll/count", { body })).body;
  };
  const { token: other } = await server.signUp("other@example.com");
  // The learner's first vote stands, so the second changes nothing, and the one without a token
  // isn't counted. With the other learner's vote, option 2 ends at 2 and option 1 at 0.
  await vote(2, token);
  await vote(1, token);
  await vote(1);
  expect(await vote(2, other)).toMatchObject({ keu: "12-3", no1: 0, no2: 2, no6: 0 });
  expect((await server.call(`GET /learning/learning-info?token=${token}`)).status).toBe(200);
  expect((await server.call("GET /learning/learning-info?token=forged")).status).toBe(401);
  const checkIn = (body?: object) => server.call("POST /learning/coin/check-in", { body });
  expect((await checkIn({ token })).body.checkedIn).toBe(true);
  expect((await checkIn()).status).toBe(401);
});
