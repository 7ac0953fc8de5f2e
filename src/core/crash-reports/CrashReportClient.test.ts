/*
 * Drives the crash report client with a faked fetch that records the batches its server accepts.
 * All runs share one outbox in storage, which is how reports pass from one run to the next, and
 * which is emptied before each test. Storing and sending go on in the background, so the tests
 * wait with whenIdle before they look at what has arrived. Nothing is sent until the outbox holds
 * a yes to collection.
 */
import { device } from "@/platform/device";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { network } from "@/platform/network/index.node";
import { storage } from "@/platform/storage";
import { updates } from "@/platform/updates";
import type { Updates } from "@/platform/updates/types";
import { KeyStorage } from "../names/KeyStorage";
import { appNetwork } from "../request/appNetwork";
import { whenIdle } from "../testing/whenIdle";
import { type CrashReport, CrashReportClient } from "./CrashReportClient";

const setConnected = (isConnected: boolean) => network.setState({ isConnected, isExpensive: false });
/**
 * One entry for each batch that was answered with 200; batches that met another status are not
 * recorded.
 */
let arrived: { sessions: number; reports: CrashReport[] }[];
let status: number;
/**
 * Does nothing until the first run, so that startRun and afterEach can call it without asking.
 */
let endRun = () => {};

beforeEach(async () => {
  await storage.removeItem(KeyStorage.CRASH_REPORTS);
  [arrived, status] = [[], 200];
  jest.spyOn(globalThis, "fetch").mockImplementation(async (_, init) => {
    // The status is read at the time of the call, so a test can let the server fail or recover in
    // the middle of a run.
    if (status === 200) arrived.push(JSON.parse(String(init?.body)));
    return new Response("", { status });
  });
});
afterEach(() => endRun());

/** Ends the run before it. */
function startRun(interval = 0) {
  endRun();
  // The client does not hand out the functions that end its subscriptions, so spies catch them as
  // the results of `subscribe`. A client left subscribed would go on sending from the shared
  // outbox during later runs.
  const subscriptions = [jest.spyOn(lifecycle, "subscribe"), jest.spyOn(appNetwork, "subscribe")];
  const client = new CrashReportClient({ url: "https://crashes.example", updatesTag: "ota", interval });
  client.start();
  // Spying again on a spied method gives the same spy, which may still hold the results of earlier
  // runs: the last one belongs to this client.
  const ends = subscriptions.map(({ mock }) => mock.results.at(-1)?.value);
  endRun = () => {
    for (const end of ends) end();
  };
  return client;
}

async function getReports() {
  await whenIdle();
  return arrived.flatMap(({ reports }) => reports);
}
const getMessages = async () => (await getReports()).map(({ message }) => message);

test("a report names the running update, and nobody's token, address or id", async () => {
  jest.replaceProperty<Updates, "labelLastUpdate">(updates, "labelLastUpdate", "v7");
  const client = startRun();
  client.setCollectionEnabled(true);
  const userId = "3f0c1b9e-52a4-4c1d-9d57-0a6f2f8f7e11";
  // The id follows an underscore, which counts as part of a word, so a pattern that asks for a
  // word boundary would miss it.
  await client.report(new Error("token=abc of ann@example.com"), `storage of KEY_AI_${userId}`);
  const [report] = await getReports();
  expect(report).toMatchObject({
    message: "Error: token=[removed] of [removed]",
    place: "storage of KEY_AI_[removed]",
    stack: expect.stringContaining("CrashReportClient.test.ts"),
    version: `${device.appVersion}-ota:v7`,
    build: device.buildNumber,
  });
  expect(JSON.stringify(arrived)).not.toMatch(/=abc|ann@|3f0c1b9e/);
});

test("the last 50 wait for the network, and for the next start when the server fails", async () => {
  const client = startRun();
  client.setCollectionEnabled(true);
  setConnected(false);
  // With room for 50, reports 1 and 2 of the 52 are dropped, and "3" to "52" remain: index 0 + 3
  // up to index 49 + 3.
  for (let count = 1; count <= 52; count++) await client.report(count, "here");
  expect(await getMessages()).toEqual([]);
  setConnected(true);
  expect(await getMessages()).toEqual(Array.from({ length: 50 }, (_, index) => String(index + 3)));

  [arrived, status] = [[], 503];
  await client.report("fatal", "here");
  await whenIdle();
  // The server recovers before the next run. Nobody enables collection on that run's client: it
  // finds the yes in the stored outbox.
  status = 200;
  // This run fails before it knows the learner.
  await startRun().report("at start", "here");
  expect(await getMessages()).toEqual(["fatal", "at start"]);
});

test("a service that is down is not asked again until there is something new, and then after a pause", async () => {
  await storage.setItem(KeyStorage.CRASH_REPORTS, JSON.stringify({ isEnabled: true }));
  // The pause between sendings follows the fake clock, while the functions listed here stay real
  // and let queued work go on.
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask", "Date", "performance"] });
  try {
    status = 503;
    const client = startRun(10_000);
    await whenIdle();
    const countAfter = async (time: number) => {
      jest.advanceTimersByTime(time);
      await whenIdle();
      return jest.mocked(fetch).mock.calls.length;
    };
    // The one call carries the session begun at start, and fails. Nothing was added during the
    // pause, so its end brings no second try.
    expect(await countAfter(60_000)).toBe(1);
    await client.report("first", "here");
    await client.report("second", "here");
    // "first" goes out at once, as the earlier pause is over, and fails as call 2. "second" falls
    // into the new pause of 10,000 ms and waits.
    expect(await countAfter(9_999)).toBe(2);
    status = 200;
    // The last millisecond ends the pause, and call 3 takes both reports, because the failed one
    // has stayed in the outbox.
    expect(await countAfter(1)).toBe(3);
    expect(await countAfter(60_000)).toBe(3);
    expect(await getMessages()).toEqual(["first", "second"]);
  } finally {
    jest.useRealTimers();
  }
});

test("nothing leaves without a yes, and a yes is not the next learner's", async () => {
  const client = startRun();
  // Without any answer yet, the report is stored but not sent. The no then empties the outbox, and
  // as long as it stands nothing is added.
  await client.report("before the no", "here");
  client.setCollectionEnabled(false);
  await client.report("after the no", "here");
  await whenIdle();
  expect(arrived).toEqual([]);
  client.setCollectionEnabled(true);
  await client.report("allowed", "here");
  // Lets the report go out first, since the end of the session would otherwise clear it from the
  // outbox.
  await whenIdle();
  client.endSession();
  await whenIdle();
  await startRun().report("the next learner's", "here");
  expect(await getMessages()).toEqual(["allowed"]);
});

test("what fails again and again goes out once, with its count", async () => {
  const client = startRun();
  client.setCollectionEnabled(true);
  setConnected(false);
  // One error serves all four reports, so message, stack and version agree and the place alone
  // tells them apart: three times "here", once "there".
  const failure = new Error("broken");
  for (const place of ["here", "there", "here", "here"]) await client.report(failure, place);
  setConnected(true);
  const reports = await getReports();
  expect(reports.map(({ place, count }) => [place, count])).toEqual([
    ["here", 3],
    ["there", 1],
  ]);
});

test("a session begins at start, and after more than ten seconds in the background", async () => {
  startRun().setCollectionEnabled(true);
  const now = jest.spyOn(Date, "now").mockReturnValue(0);
  // Exactly 10,000 ms is not yet more than the limit, 10,001 is: with the session of the start
  // that makes 1 + 0 + 1 = 2.
  for (const away of [10_000, 10_001]) {
    lifecycle.setState("background");
    // `Date.now()` is the mocked clock here, so the absences add up: 0, then 10,000, then 20,001.
    now.mockReturnValue(Date.now() + away);
    lifecycle.setState("foreground");
  }
  now.mockRestore();
  await whenIdle();
  expect(arrived.reduce((sum, { sessions }) => sum + sessions, 0)).toBe(2);
});
