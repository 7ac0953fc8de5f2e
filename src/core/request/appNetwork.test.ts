import { network } from "@/platform/network/index.node";
import { appNetwork } from "./appNetwork";
import { httpClient } from "./httpClient";

const own = "https://tovi.example/api/small";
const foreign = "https://elsewhere.example/words";

/** What each host does with a request: "silent" never answers. */
const hosts: Record<string, "silent" | "down" | number> = {};
const told: boolean[] = [];
let asked: string[] = [];

beforeAll(() => {
  jest.useFakeTimers();
  appNetwork.watch(own);
  appNetwork.subscribe(({ isConnected }) => told.push(isConnected));
});
afterAll(() => jest.useRealTimers());
beforeEach(async () => {
  for (const host of Object.keys(hosts)) delete hosts[host];
  jest.spyOn(globalThis, "fetch").mockImplementation((url, init) => {
    asked.push(String(url));
    const behaviour = hosts[new URL(String(url)).hostname] ?? 200;
    if (typeof behaviour === "number") return Promise.resolve(new Response("{}", { status: behaviour }));
    if (behaviour === "down") return Promise.reject(new TypeError("Failed to fetch"));
    return new Promise((_, reject) => {
      init?.signal?.addEventListener("abort", () => reject(new Error("aborted")));
    });
  });
  await jest.advanceTimersByTimeAsync(60_000);
  told.length = 0;
  asked = [];
});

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
  await jest.advanceTimersByTimeAsync(7000);
  expect([told, await isOnline(), await first]).toEqual([[false], false, "network"]);

  // Whoever tries again is answered soon, and nothing is sent that might arrive later.
  asked = [];
  const second = ask("https://tovi.example/course/list");
  await jest.advanceTimersByTimeAsync(6000);
  expect([await second, new Set(asked)]).toEqual(["network", new Set([own])]);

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
  await jest.advanceTimersByTimeAsync(40_000);
  expect(await answer).toBe({ silent: "timeout", down: "network", 500: 500 }[behaviour]);
  expect(told).toEqual([]);
});

test("with the connection switched off and on the app follows the device, and asks anew", async () => {
  hosts["tovi.example"] = "down";
  await ask(own);
  await jest.advanceTimersByTimeAsync(100);
  network.setState({ isConnected: false, isExpensive: false });
  hosts["tovi.example"] = 200;
  network.setState({ isConnected: true, isExpensive: false });
  expect(told).toEqual([false, false, true]);
});
