import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type Browser, chromium } from "@playwright/test";
import { findChromium } from "../e2e/findChromium";
import { createServer } from "../local-server/createServer";
import { buildWebApp } from "../scripts/buildWebApp.mjs";

export const name = "The first screen of a new learner, against an empty app on the same libraries";

const LAPS = 9;

/** Milliseconds until the text of an element stands on the page, in a browser that has never seen the app. */
async function open(browser: Browser, url: string, testID: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url, { waitUntil: "commit" });
  const shown = await page.waitForFunction(
    (id) => document.querySelector(`[data-testid="${id}"]`)?.textContent && performance.now(),
    testID,
  );
  const time = Number(await shown.jsonValue());
  await context.close();
  return time;
}

/** A browser's start varies too much for its fastest one to say anything. */
const getMedian = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

export async function run() {
  const folder = mkdtempSync(join(tmpdir(), "start-"));
  const [appRoot, emptyRoot] = [join(folder, "app"), join(folder, "empty")];
  await buildWebApp(appRoot);
  await buildWebApp(emptyRoot, "bench/emptyApp");
  const [app, empty] = [await createServer({ webRoot: appRoot }), await createServer({ webRoot: emptyRoot })];
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times: { app: number[]; empty: number[] } = { app: [], empty: [] };
  // In turns, so that both meet the same load of the machine.
  for (let lap = 0; lap < LAPS; lap++) {
    times.empty.push(await open(browser, empty.url, "TEXT"));
    times.app.push(await open(browser, app.url, "START_BTN"));
  }
  await browser.close();
  await Promise.all([app.close(), empty.close()]);
  rmSync(folder, { recursive: true });
  const ms = getMedian(times.app);
  return [{ name: "Welcome", ms, ratio: ms / getMedian(times.empty) }];
}
