/*
 * Drives `appNetwork` through `httpClient` with a faked `fetch` and fake timers, and records what
 * subscribers are told and which addresses are asked. All tests share one `appNetwork` with its
 * loss, pause and last answer, so each must begin with the app online again.
 */
import { lifecycle } from "@/platform/lifecycle/index.node";
import { network } from "@/platform/network/index.node";
import { appNetwork } from "./appNetwork";
import { httpClient } from "./httpClient";

const own = "https://tovi.example/api/small";
const other = "https://tovi.example/learning/time";
const foreign = "https://elsewhere.example/words";

/** What each host, or address, does with a request: "silent" never answers. */
const hosts: Record<string, "silent" | "down" | number> = {};
/**
 * Filled by the single subscription made before the tests, so it is emptied in place and not
 * replaced.
 */
const told: boolean[] = [];
let asked: string[] = [];
let contentType = "application/json";

beforeAll(() => {
  jest.useFakeTimers();
  appNetwork.watch(own, other);
  appNetwork.subscribe(({ isConnected }) => told.push(isConnected));
});
afterAll(() => jest.useRealTimers());
beforeEach(async () => {
  // Without entries each address answers 200, which lets the minute below bring a lost app back
  // online.
  for (const host of Object.keys(hosts)) delete hosts[host];
  jest.spyOn(globalThis, "fetch").mockImplementation((url, init) => {
    asked.push(String(url));
    // An exact address wins over its host, so one route can be broken while the others on that
    // host still answer.
    const behaviour = hosts[String(url)] ?? hosts[new URL(String(url)).hostname] ?? 200;
    if (typeof behaviour === "number")
      return Promise.resolve(
        new Response("{}", { status: behaviour, headers: { "content-type": contentType } }),
      );
    if (behaviour === "down") return Promise.reject(new TypeError("Failed to fetch"));
    return new Promise((_, reject) => {
      // Like the real `fetch`, a silent request ends only when its signal is aborted.
      init?.signal?.addEventListener("abort", () => reject(new Error("aborted")));
    });
  });
  // Longer than the longest pause of 20 s, so a check still due runs now. It also makes the last
  // answer older than 3 s, without which a failing request would not start a check.
  await jest.advanceTimersByTimeAsync(60_000);
  told.length = 0;
  asked = [];
});

/**
 * Gives the status, or the kind of failure where there was no answer, so one value can be
 * compared.
 */
const ask = (url: string) =>
  httpClient.request({ method: "get", url }).then(
    ({ status }) => status,
    (failure) => failure.response?.status ?? failure.kind,
  );
const isOnline = async () => (await appNetwork.getState()).isConnected;

test("where nothing gets through the app goes offline, until the server answers again", async () => {
  hosts["tovi.example"] = "silent";
  const first = ask("https://tovi.example/course/list");
  await jest.advanceTimersByTimeAsync(2000);
  expect(await isOnline()).toBe(true);
  // The doubt comes after 3 s, and the first check gives up after 5 s more: the app is lost at 8
  // s, and 9 s have passed here.
  await jest.advanceTimersByTimeAsync(7000);
  expect([told, await isOnline(), await first]).toEqual([[false], false, "network"]);

  // Whoever tries again is answered soon, and nothing is sent that might arrive later.
  asked = [];
  const second = ask("https://tovi.example/course/list");
  await jest.advanceTimersByTimeAsync(6000);
  expect([await second, new Set(asked)]).toEqual(["network", new Set([own, other])]);

  // Even a 503 counts as an answer. The check still running gives up at 19 s, and the next one, 10
  // s later, gets through.
  hosts["tovi.example"] = 503;
  await jest.advanceTimersByTimeAsync(30_000);
  expect([told, await isOnline()]).toEqual([[false, true], true]);
});

test("a request after the way is free again is sent at once, and ends the time offline", async () => {
  hosts["tovi.example"] = "down";
  await ask(own);
  await jest.advanceTimersByTimeAsync(100);
  expect(told).toEqual([false]);
  hosts["tovi.example"] = 200;
  // The request first waits for a check of its own, whose answer ends the loss; the scheduled one
  // is still seconds away.
  expect(await ask("https://tovi.example/course/list")).toBe(200);
  expect(told).toEqual([false, true]);
});

test.each([
  ["a slow server of somebody else", foreign, "silent"],
  ["a server of somebody else that is down", foreign, "down"],
  ["an own server that fails", own, 500],
] as const)("%s does not take the app offline", async (_, url, behaviour) => {
  hosts[new URL(url).hostname] = behaviour;
  const answer = ask(url);
  // Beyond the client's 30 s limit, so the silent server has run into its timeout.
  await jest.advanceTimersByTimeAsync(40_000);
  expect(await answer).toBe({ silent: "timeout", down: "network", 500: 500 }[behaviour]);
  expect(told).toEqual([]);
});

test("one broken route neither takes the app offline nor keeps it there", async () => {
  hosts[own] = "silent";
  hosts["https://tovi.example/ai"] = "silent";
  const answer = ask("https://tovi.example/ai");
  // The check after 3 s gets its answer from `other`, so the app stays online though `own` is
  // silent.
  await jest.advanceTimersByTimeAsync(40_000);
  expect([told, await answer]).toEqual([[], "timeout"]);
  hosts["tovi.example"] = "down";
  void ask("https://tovi.example/course/list");
  // `own` keeps its silent entry while `other` fails at once, so the check needs its full 10 s
  // before the app counts as offline.
  await jest.advanceTimersByTimeAsync(11_000);
  delete hosts["tovi.example"];
  await jest.advanceTimersByTimeAsync(30_000);
  expect(told).toEqual([false, true]);
});

test("where every request is answered with a log-in page the app is offline, until somebody has logged in", async () => {
  contentType = "text/html; charset=utf-8";
  expect(await ask("https://tovi.example/course/list")).toBe("network");
  contentType = "application/json";
  // The first pause is 5 s, so the next check falls due exactly at the end of this step.
  await jest.advanceTimersByTimeAsync(5000);
  expect(told).toEqual([false, true]);
});

test("nothing is asked while the app is in the background, and at once when it is back", async () => {
  hosts["tovi.example"] = "down";
  await ask(own);
  // This drops the scheduled check. One left running would show in `asked` within the hour.
  lifecycle.setState("background");
  asked = [];
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(asked).toEqual([]);
  hosts["tovi.example"] = 200;
  lifecycle.setState("foreground");
  await jest.advanceTimersByTimeAsync(100);
  expect(told).toEqual([false, true]);
});

test("with the connection switched off and on the app follows the device, and asks anew", async () => {
  hosts["tovi.example"] = "down";
  await ask(own);
  await jest.advanceTimersByTimeAsync(100);
  // The device's own loss replaces that of the server, and listeners hear a second `false`.
  network.setState({ isConnected: false, isExpensive: false });
  hosts["tovi.example"] = 200;
  // No loss is left by now, so `true` is told at once, without waiting for a check.
  network.setState({ isConnected: true, isExpensive: false });
  expect(told).toEqual([false, false, true]);
});
