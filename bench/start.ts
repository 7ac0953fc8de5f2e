import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type BrowserContext, chromium, type Page } from "@playwright/test";
import { findChromium } from "../e2e/findChromium";
import { createServer } from "../local-server/createServer";
import { sampleAccount } from "../local-server/sampleAccount";
import { buildWebApp } from "../scripts/buildWebApp.mjs";
import { getMedian } from "./tools/measure";

export const name = "The start, against an empty app on the same libraries that is served in the same way";

const GOAL = 1.5;
/**
 * The first tab also has to know who is signed in. A cached start of 630 ms was made of 150 until the code is there, 120
 * until it has run, 60 for the start-up screen, 190 for the session and the account's database, and 110 for the tab.
 */
const TAB_GOAL = 2;
const LAPS = 7;
const SLOW_4G = { latency: 60, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const UNLIMITED = { latency: 0, downloadThroughput: -1, uploadThroughput: -1 };

/** What stands on the page when the start is over. */
const TEXT = '[data-testid="TEXT"]';
const WELCOME = '[data-testid="START_BTN"]';
const COURSE = '[data-testid="COURSE_LIST"] [data-testid^="COURSE_"]';

interface Start {
  name: string;
  isCached?: boolean;
  isSlow?: boolean;
  goal?: number;
}

const SIGNED_IN: readonly Start[] = [
  { name: "First tab with its courses, nothing cached" },
  { name: "First tab with its courses, nothing cached, slow 4G", isSlow: true, goal: GOAL },
  { name: "First tab with its courses, cached", isCached: true },
  { name: "First tab with its courses, cached, slow 4G", isCached: true, isSlow: true },
];

/** In the page, from its first moment: asking from outside would add the time of asking. */
function noteWhenShown(selector: string): void {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)?.textContent) return;
    observer.disconnect();
    performance.mark("shown");
  });
  observer.observe(document, { childList: true, characterData: true, subtree: true });
}

/** Milliseconds from asking for the page until the element has a text. */
async function open(context: BrowserContext, url: string, selector: string, start: Start): Promise<number> {
  const page = await context.newPage();
  const browser = await context.newCDPSession(page);
  await browser.send("Network.enable");
  if (!start.isCached) await browser.send("Network.clearBrowserCache");
  await browser.send("Network.emulateNetworkConditions", {
    offline: false,
    ...(start.isSlow ? SLOW_4G : UNLIMITED),
  });
  await page.addInitScript(noteWhenShown, selector);
  await page.goto(url, { waitUntil: "commit" });
  const shown = await page.waitForFunction(() => performance.getEntriesByName("shown")[0]?.startTime);
  const time = Number(await shown.jsonValue());
  // What the app fetches after its first screen belongs in the cache of the next start.
  if (start.isCached) await page.waitForLoadState("networkidle");
  await page.close();
  return time;
}

async function signIn(page: Page, url: string): Promise<void> {
  await page.goto(url);
  await page.getByTestId("LOGIN_BTN").click();
  await page.getByTestId("EMAIL_INPUT").fill(sampleAccount.email);
  await page.getByTestId("PASSWORD_INPUT").fill(sampleAccount.password);
  await page.getByTestId("PASSWORD_INPUT").press("Enter");
  await page.locator(COURSE).first().waitFor();
  // By then the first download is over.
  await page.waitForLoadState("networkidle");
  await page.close();
}

export async function run() {
  const folder = mkdtempSync(join(tmpdir(), "start-"));
  const serve = async (name: string, project?: string) => {
    const webRoot = join(folder, name);
    await buildWebApp(webRoot, project);
    // The empty app keeps no build on the device either: "cached" is the browser's own cache.
    return createServer({ webRoot, offersBuild: false });
  };
  const [app, empty] = [await serve("app"), await serve("empty", "bench/empty-app")];
  // With a profile on the disk, as a learner has: a private window keeps neither compiled code nor real files.
  const context = await chromium.launchPersistentContext(join(folder, "profile"), {
    executablePath: findChromium(),
    viewport: { width: 390, height: 844 },
  });

  const compare = async (start: Start, selector: string) => {
    const times: { app: number[]; empty: number[] } = { app: [], empty: [] };
    // In turns, so that both meet the same load of the machine.
    for (let lap = 0; lap <= LAPS; lap++) {
      times.empty.push(await open(context, empty.url, TEXT, start));
      times.app.push(await open(context, app.url, selector, start));
    }
    // The first lap fills the caches, the server's too.
    const [ms, emptyMs] = [getMedian(times.app.slice(1)), getMedian(times.empty.slice(1))];
    return { name: start.name, ms, ratio: ms / emptyMs, goal: { ratio: start.goal ?? TAB_GOAL } };
  };

  try {
    const rows = [await compare({ name: "Welcome, nothing cached", goal: GOAL }, WELCOME)];
    await signIn(await context.newPage(), app.url);
    for (const start of SIGNED_IN) rows.push(await compare(start, COURSE));
    return rows;
  } finally {
    await context.close();
    await Promise.all([app.close(), empty.close()]);
    rmSync(folder, { recursive: true });
  }
}
