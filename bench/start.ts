import { spawnSync } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type Browser, chromium } from "@playwright/test";
import { findChromium } from "../e2e/findChromium";
import { createServer } from "../local-server/createServer";

export const name = "The first screen of a new learner, against an empty app on the same libraries";

const LAPS = 7;

function build(project: string, folder: string): void {
  const args = ["export", project, "--platform", "web", "--output-dir", folder];
  const { status, stdout, stderr } = spawnSync("expo", args, { encoding: "utf8" });
  if (status !== 0) throw new Error(`${project} could not be built.\n${stdout}\n${stderr}`);
}

/** Milliseconds until the text of an element stands on the page, in a browser that has never seen the app. */
async function open(browser: Browser, url: string, testID: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url, { waitUntil: "commit" });
  const shown = await page.waitForFunction(
    (id) => document.querySelector<HTMLElement>(`[data-testid="${id}"]`)?.innerText && performance.now(),
    testID,
  );
  const time = Number(await shown.jsonValue());
  await context.close();
  return time;
}

export async function run() {
  const folder = mkdtempSync(join(tmpdir(), "start-"));
  const [appRoot, emptyRoot] = [join(folder, "app"), join(folder, "empty")];
  build(".", appRoot);
  build("bench/emptyApp", emptyRoot);
  const [app, empty] = [
    await createServer({ webRoot: appRoot }),
    await createServer({ webRoot: emptyRoot }),
  ];
  const browser = await chromium.launch({ executablePath: findChromium() });
  const fastest = { app: Number.POSITIVE_INFINITY, empty: Number.POSITIVE_INFINITY };
  // In turns, so that both meet the same load of the machine.
  for (let lap = 0; lap < LAPS; lap++) {
    fastest.empty = Math.min(fastest.empty, await open(browser, empty.url, "TEXT"));
    fastest.app = Math.min(fastest.app, await open(browser, app.url, "START_BTN"));
  }
  await browser.close();
  await Promise.all([app.close(), empty.close()]);
  rmSync(folder, { recursive: true });
  return [{ name: "Welcome", ms: fastest.app, ratio: fastest.app / fastest.empty }];
}
