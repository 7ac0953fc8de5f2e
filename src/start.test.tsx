import "./platform/testing/nativeSqlite";

import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import { createInterface } from "node:readline";
import { format } from "node:util";
import { fireEvent, render, screen, waitFor, within } from "@testing-library/react-native";
import { sampleAccount } from "../local-server/sampleAccount";
import { whenIdle } from "./core/testing/whenIdle";
import { openRequests } from "./platform/testing/nativeFetch";

jest.mock("@/platform/database", () => jest.requireActual("./platform/database/index.ts"));
jest.mock(
  "react-native-safe-area-context",
  () => require("react-native-safe-area-context/jest/mock").default,
);

/** What Node has and the phones' engine lacks. */
const MISSING_IN_HERMES: [object, string][] = [
  [Array.prototype, "toSorted"],
  [Array, "fromAsync"],
  [RegExp, "escape"],
  [Intl, "Segmenter"],
  [globalThis, "crypto"],
  [globalThis, "WebAssembly"],
];
/** On a cold start every screen is compiled as it is opened. */
const PATIENCE = { timeout: 240_000 };
/** The app waits this long only where it sets a time limit. */
const SHORTEST_LIMIT = 5000;

let server: ChildProcess;
const timers: ReturnType<typeof setTimeout>[] = [];

/** The app's time limits would run out while Jest compiles, and its timers would outlive the test. */
function takeOverTimers(): void {
  const { setTimeout: setRealTimeout } = globalThis;
  Object.assign(globalThis, {
    setTimeout(run: () => void, delay = 0, ...values: []) {
      const timer = setRealTimeout(run, delay < SHORTEST_LIMIT ? delay : delay + PATIENCE.timeout, ...values);
      timers.push(timer.unref());
      return timer;
    },
  });
}

// In a process of its own, since this one has the phone's globals.
beforeAll(async () => {
  const env = { ...process.env, PORT: "0", DATABASE: ":memory:" };
  server = spawn(process.execPath, ["scripts/run.mjs", "local-server/main.ts"], {
    env,
    stdio: ["ignore", "pipe", "inherit"],
  });
  for await (const line of createInterface(server.stdout!)) {
    process.env.EXPO_PUBLIC_SERVER_URL = /Tovi is at (\S+)/.exec(line)?.[1];
    if (process.env.EXPO_PUBLIC_SERVER_URL) return;
  }
  throw new Error("The server did not start.");
}, PATIENCE.timeout);

afterAll(async () => {
  for (const request of openRequests) request.destroy();
  if (server.kill("SIGKILL")) await once(server, "exit");
  server.stdout?.destroy();
  for (const timer of timers) clearTimeout(timer);
});

const find = (testId: string) => screen.findByTestId(testId, {}, PATIENCE);
const press = async (testId: string) => fireEvent.press(await find(testId));

/** One answer may bring the next request, and each may fail when it is drawn. */
async function whenLoaded(testId: string) {
  await find(testId);
  await waitFor(async () => {
    await whenIdle();
    expect(openRequests.size).toBe(0);
  }, PATIENCE);
}

async function signInAndOpenTabs() {
  for (const [owner, name] of MISSING_IN_HERMES) Reflect.deleteProperty(owner, name);
  const { start } = await import("./start");
  const { App } = await import("./App");
  start();
  await render(<App />);

  await press("LOGIN_BTN");
  const form = within(await find("SIGN_IN_SCREEN"));
  await fireEvent.changeText(form.getByTestId("EMAIL_INPUT"), sampleAccount.email);
  await fireEvent.changeText(form.getByTestId("PASSWORD_INPUT"), sampleAccount.password);
  await fireEvent.press(form.getByTestId("SIGN_IN_BTN"));
  // Of the learning record, which comes from the server.
  await within(await find("COURSE_ALL_SCREEN_TOP_BAR")).findByLabelText("Days in a row: 6", {}, PATIENCE);
  await whenLoaded("COURSE_101");

  await press("MANAGE_BTN");
  await find("FAVORITE_TOPIC_SCREEN");
  await press("SAVE_BTN");
  await whenLoaded("MATERIAL_SCREEN");
  await press("LEARN_BTN");
  await whenLoaded("MY_LIBRARY_SCREEN");
  await press("TRACKING_BTN");
  // The gift for a level that was reached on another device.
  await press("CLAIM_BTN");
  await whenLoaded("PERFORMANCE_SCREEN");
  expect(screen.getByText("Level 3")).toBeOnTheScreen();
  await press("MORE_BTN");
  await whenLoaded("MORE_SCREEN");
}

test(
  "a learner signs in and opens every tab, and nothing fails",
  async () => {
    takeOverTimers();
    // Answers come when they come, not only within the test's own steps.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    const failure = new Promise((_, reject) => {
      jest.spyOn(console, "error").mockImplementation((...parts) => reject(new Error(format(...parts))));
    });
    await Promise.race([failure, signInAndOpenTabs()]);
  },
  4 * PATIENCE.timeout,
);
