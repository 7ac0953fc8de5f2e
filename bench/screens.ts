/*
 * Opens the screens of the web build as a learner would and measures the time until they show, the
 * queries behind them and what they leave in memory. `walk` goes through the screens once,
 * `walkLaps` repeats it, and the same laps on a small database give the times to compare with. A
 * step's time is taken inside the page by `noteWhenShown`, while its queries come from the log
 * that all steps share, which must therefore be emptied before each step. `measureScreens` joins
 * these rows with those of the start, the word's card and the leftovers.
 */
import type { Locator, Page } from "@playwright/test";
import { OfflinePage } from "../e2e/pages/OfflinePage";
import { VideoPage } from "../e2e/pages/VideoPage";
import { getMedian } from "./tools/measure";
import type { LoggedQuery } from "./tools/QueryLog";
import { FRAME, type Row } from "./tools/Row";
import { type ReferenceApp, withReferenceApp } from "./tools/referenceApp";
import { BIG_BOOK, REFERENCE_SIZE } from "./tools/referenceTerms";

export const name =
  "Screens of the web build on 50,000 terms, first opened after a start; ratios against 500 terms";

const LAPS = 5;
const ROUNDS = 30;
const SMALL_SIZE = 500;
const GROWTH_GOAL = 1.3;
const CARD_GOAL = 100;
/** The worker holds up no drawing, and a screen that has just opened is still drawing its frame for that long. */
const QUERIES_GOAL = 3 * FRAME;
const VIDEO = "an-umbrella-for-two";

/** A step is over when such an element holds the text. */
interface Shown {
  /**
   * Matches are read together, so the text may stand in any of them. Without a text, any change of
   * what they hold ends the step.
   */
  selector: string;
  text?: string;
}

interface Step {
  name: string;
  ms: number;
  queries: LoggedQuery[];
}

const byId = (id: string) => `[data-testid="${id}"]`;
const TERM = '[data-testid^="VIEW_DETAIL_BTN_BY_VOCABULARY_TERM"]';
const BOOK = '[data-testid^="VIEW_DETAIL_BTN_BY_CATEGORY_NAME"]';
const find = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).last();

/** In the page, from the learner's last touch or key: asking from outside would add the time of asking. */
function noteWhenShown({ selector, text = "" }: Shown): void {
  // Otherwise `time` would find the measure of the step before and end at once.
  performance.clearMarks();
  performance.clearMeasures();
  // One abort takes away both listeners, so a later touch can't mark this step again.
  const listening = new AbortController();
  for (const type of ["pointerup", "input"])
    addEventListener(type, () => performance.mark("acted"), { capture: true, signal: listening.signal });
  // After a key, the results of the one before still stand there.
  const read = () => [...document.querySelectorAll(selector)].map(({ textContent }) => textContent).join();
  const before = read();
  const observer = new MutationObserver(() => {
    const shown = read();
    // Three things must hold: the text differs from before, it contains what is wanted, and the
    // learner has acted. A change that comes before the touch is thus not taken for its result.
    if (shown === before || !shown.includes(text) || performance.getEntriesByName("acted").length === 0)
      return;
    observer.disconnect();
    listening.abort();
    // Measures from the latest "acted" mark until now, so after several events the last one
    // counts.
    performance.measure("shown", "acted");
  });
  // Text that is replaced within an element counts too, as when a number is filled in later.
  observer.observe(document, { childList: true, characterData: true, subtree: true });
}

async function time(page: Page, act: () => Promise<unknown>, shown: Shown): Promise<number> {
  // The watch has to stand before the action, or a quick screen could show unseen.
  await page.evaluate(noteWhenShown, shown);
  await act();
  // Asks until the measure exists. How often it asks does not matter, since the page has already
  // fixed the duration.
  const duration = await page.waitForFunction(() => performance.getEntriesByName("shown")[0]?.duration);
  return Number(await duration.jsonValue());
}

/** Ends after the start's synchronisation, whose queries belong to no screen. Gives all queries until then. */
async function start({ page, queries }: ReferenceApp, path = "/"): Promise<LoggedQuery[]> {
  // Listening begins together with the loading, so that an early response is not missed.
  await Promise.all([page.waitForResponse(/download-vocabulary/, { timeout: 120_000 }), page.goto(path)]);
  return queries.take(2000);
}

async function walk(reference: ReferenceApp): Promise<Step[]> {
  const { page, queries } = reference;
  const steps: Step[] = [];
  const step = async (name: string, act: () => Promise<unknown>, shown: Shown) => {
    // Throws away what earlier moves asked for, such as going back, so that the step holds only
    // its own queries.
    await queries.take();
    steps.push({ name, ms: await time(page, act, shown), queries: await queries.take() });
  };
  // Gives a function rather than a click, so that `step` can set up the watch before it presses.
  const press = (id: string) => () => find(page, id).click();
  const app = new VideoPage(page);

  await start(reference);
  // A card alone does not end the step: its " due" must be there too, so the time includes the
  // counting.
  await step("Practice", press("LEARN_BTN"), { selector: byId("WORD_BOOK_CARD"), text: " due" });
  await step("the word bank", press("ALL_WORD_BOOKS_BTN"), { selector: BOOK });
  const big = press(`VIEW_DETAIL_BTN_BY_CATEGORY_NAME_${BIG_BOOK}`);
  await step("the big word book", big, { selector: TERM });
  await app.goBack();
  await app.press("SEARCH_BTN");
  for (const typed of ["s", "st", "sta", "zy"]) {
    // Where nothing is found, that is said outside the list.
    const selector = `${byId("SEARCH_LIST")} ${TERM}, ${byId("NO_RESULTS")}`;
    await step(`searching "${typed}"`, () => find(page, "SEARCH_INPUT").fill(typed), { selector });
  }
  // A new start, this time at the video, so that the player too is opened for the first time.
  await start(reference, `/video/${VIDEO}`);
  await step("the player", press("WATCH_BTN"), { selector: byId("LINE_TIME_0") });
  return steps;
}

/** The laps of each step, by its name. */
async function walkLaps(app: ReferenceApp): Promise<Map<string, Step[]>> {
  const steps: Step[] = [];
  for (let lap = 0; lap < LAPS; lap++) steps.push(...(await walk(app)));
  // A walk has eight steps, so five laps make forty, grouped as eight names with five steps each.
  // The names keep the order of the walk.
  return Map.groupBy(steps, ({ name }) => name);
}

const sum = (queries: readonly LoggedQuery[], of: "ms" | "rows") =>
  queries.reduce((total, query) => total + query[of], 0);

/**
 * Adds up each lap first and then takes the median: laps of 10, 14 and 12 ms of queries give 12.
 */
function toQueryRow(name: string, laps: readonly (readonly LoggedQuery[])[], goal?: number): Row {
  const [count, rows] = [
    getMedian(laps.map(({ length }) => length)),
    getMedian(laps.map((lap) => sum(lap, "rows"))),
  ];
  const ms = getMedian(laps.map((lap) => sum(lap, "ms")));
  return { name: `${name}: all queries`, ms, goal: { ms: goal }, note: `queries: ${count}, rows: ${rows}` };
}

async function measureStart(app: ReferenceApp): Promise<Row> {
  const all = await start(app);
  // The name must end there: in `wend_vocabulary_x` the underscore continues the word, so writes
  // to such a table are not counted.
  const written = all.filter(({ isWrite, sql }) => isWrite && /(INTO|UPDATE) "?wend_vocabulary\b/.test(sql));
  // A single start is passed as the only lap, so the medians are simply its own numbers.
  const row = toQueryRow("a start without changes", [all]);
  return {
    ...row,
    note: `${row.note}; writes of terms: ${written.length} (goal 0)`,
    isMissed: written.length > 0,
  };
}

async function measureCard(app: ReferenceApp): Promise<Row[]> {
  const { page, queries } = app;
  await page.goto("/");
  // Has to be done before translation requests are cut off below, since the cards are then
  // answered from these files.
  await new OfflinePage(page).downloadDictionaries("vi", "general");
  // Only the device may have the answer.
  await page.route(/translat/, (route) =>
    route.request().resourceType() === "script" ? route.continue() : route.abort(),
  );
  const video = new VideoPage(page);
  const taps = { "the first tap": [] as Step[], "a later tap": [] as Step[] };
  for (let lap = 0; lap < LAPS; lap++) {
    // A new start in each lap makes "umbrella" the first look-up again, while "raining" finds what
    // that one has opened.
    await start(app, `/video/${VIDEO}`);
    await video.press("WATCH_BTN");
    await video.pauseAt(0);
    for (const [name, word] of [
      ["the first tap", "umbrella"],
      ["a later tap", "raining"],
    ] as const) {
      await queries.take();
      const ms = await time(page, () => video.lookUp(word), { selector: byId("LOOKUP_MEANING") });
      taps[name].push({ name, ms, queries: await queries.take() });
      // Brings the player back to the same line, so that the next word is tapped in the same
      // state.
      await video.closeCard();
      await video.pauseAt(0);
    }
  }
  // The next measurements use the same page and must not inherit the blocked requests.
  await page.unrouteAll();
  return Object.entries(taps).flatMap(([name, laps]) => [
    {
      name: `a word's card, ${name}: until shown`,
      ms: getMedian(laps.map(({ ms }) => ms)),
      goal: { ms: CARD_GOAL },
    },
    toQueryRow(
      `a word's card, ${name}`,
      laps.map(({ queries }) => queries),
      FRAME,
    ),
  ]);
}

async function measureLeftovers({ page, queries }: ReferenceApp): Promise<Row[]> {
  const browser = await page.context().newCDPSession(page);
  const count = async () => {
    await queries.take(2000);
    // `HeapProfiler.collectGarbage` can leave a whole closed screen that nothing holds. A search for objects, whatever
    // it looks for, collects everything first.
    const group = { objectGroup: "search" };
    // Both calls put what they find into one group, which is released before counting, so that the
    // search itself holds no objects.
    const { result } = await browser.send("Runtime.evaluate", {
      expression: "Navigator.prototype",
      ...group,
    });
    await browser.send("Runtime.queryObjects", { prototypeObjectId: result.objectId ?? "", ...group });
    await browser.send("Runtime.releaseObjectGroup", group);
    return browser.send("Memory.getDOMCounters");
  };
  // Not by Playwright's handles, which would keep the closed screens alive.
  const waitFor = (selector: string, isThere: boolean) =>
    page.waitForFunction((wanted) => Boolean(document.querySelector(wanted.selector)) === wanted.isThere, {
      selector,
      isThere,
    });
  const openAndClose = async (name: string, button: Locator, content: string): Promise<Row> => {
    // Waits for the content to go as well as to come, so that a round never starts on a screen
    // that is still closing.
    const round = async () => {
      await button.click();
      await waitFor(content, true);
      await page.goBack();
      await waitFor(content, false);
    };
    /** The least of a few: now and then a closed screen is held until another one has been closed. */
    const countLeast = async () => {
      const counts = [];
      for (let index = 0; index < 3; index++) {
        await round();
        counts.push(await count());
      }
      // Each number has its own least: 900, 870 and 905 nodes give 870, whichever round had the
      // fewest listeners.
      return {
        nodes: Math.min(...counts.map(({ nodes }) => nodes)),
        jsEventListeners: Math.min(...counts.map(({ jsEventListeners }) => jsEventListeners)),
      };
    };
    // The first openings load the screen's code and styles, which stay.
    for (let index = 0; index < 3; index++) await round();
    const before = await countLeast();
    const began = performance.now();
    // One element left by each round would show as 33, not 30: the least then comes from the first
    // round of each count, with two, thirty and one rounds between them.
    for (let index = 0; index < ROUNDS; index++) await round();
    const ms = (performance.now() - began) / ROUNDS;
    const after = await countLeast();
    const [elements, listeners] = [
      after.nodes - before.nodes,
      after.jsEventListeners - before.jsEventListeners,
    ];
    return {
      name: `${name}: opened and closed ${ROUNDS} times`,
      ms,
      note: `left behind: ${elements} elements, ${listeners} listeners (goal 0)`,
      // With fewer than before, the first count was wrong, and a leak could hide behind it.
      isMissed: elements !== 0 || listeners !== 0,
    };
  };

  await page.goto("/");
  await find(page, "LEARN_BTN").click();
  const rows = [await openAndClose("the word bank", find(page, "ALL_WORD_BOOKS_BTN"), BOOK)];
  // `openAndClose` ends with the word bank closed, so it is opened again to reach the big book's
  // button.
  await find(page, "ALL_WORD_BOOKS_BTN").click();
  rows.push(
    await openAndClose("the big word book", find(page, `VIEW_DETAIL_BTN_BY_CATEGORY_NAME_${BIG_BOOK}`), TERM),
  );
  await page.goto(`/video/${VIDEO}`);
  rows.push(await openAndClose("the player", find(page, "WATCH_BTN"), byId("CURRENT_LINE")));
  return rows;
}

async function measureScreens(app: ReferenceApp, small: Map<string, Step[]>): Promise<Row[]> {
  const rows = [await measureStart(app)];
  // Also gives the divisor from the small database: 60 ms against 50 ms is 1.2, within the goal of
  // 1.3.
  const getTime = (laps: readonly Step[] = []) => getMedian(laps.map(({ ms }) => ms));
  for (const [name, laps] of await walkLaps(app)) {
    const ms = getTime(laps);
    rows.push(
      toQueryRow(
        name,
        laps.map(({ queries }) => queries),
        QUERIES_GOAL,
      ),
      {
        name: `${name}: until shown`,
        ms,
        ratio: ms / getTime(small.get(name)),
        goal: { ratio: GROWTH_GOAL },
      },
    );
  }
  // The card comes after the laps because it downloads dictionaries, which the walks above did
  // without.
  return [...rows, ...(await measureCard(app)), ...(await measureLeftovers(app))];
}

export async function run(): Promise<Row[]> {
  // The small app has finished before the big one starts, so the two never compete for the
  // machine.
  const small = await withReferenceApp(SMALL_SIZE, walkLaps);
  return withReferenceApp(REFERENCE_SIZE, (app) => measureScreens(app, small));
}
