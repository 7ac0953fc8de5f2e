/*
 * Measures how smoothly long lists scroll, how typing in one holds up, and how soon a far jump
 * among subtitles is shown. `measureBooks` and `measureJump` drive the page from outside, while
 * `watchFrames` and `watchJump` run inside it and keep their state there behind a handle. Each
 * watcher has to be started before the action and asked for its result afterwards. The laps of the
 * word books become rows by their medians; the jumps are timed without slowing the page.
 */
import type { Page } from "@playwright/test";
import { VideoPage } from "../e2e/pages/VideoPage";
import { getMedian } from "./tools/measure";
import type { Row } from "./tools/Row";
import { type ReferenceApp, withReferenceApp } from "./tools/referenceApp";
import { BIG_BOOK, REFERENCE_SIZE } from "./tools/referenceTerms";

export const name = "Long lists of the web build on 50,000 terms; slow is the page's thread slowed 4 times";

const LAPS = 3;
const SLOWDOWN = 4;
const FRAME_GOAL = 50;
const JUMP_GOAL = 100;
const LINES = 1500;
/**
 * Milliseconds between two keys: the seven letters of "station" take more than a second, so lists
 * are redrawn while typing goes on.
 */
const KEY_PAUSE = 200;

/** What happened in the page while the learner did something. */
interface Lap {
  longestFrame: number;
  framesPerSecond: number;
  /** Unlike the times, it is much the same on a busy machine. */
  addedElements: number;
}

/**
 * Several open screens can hold the same id, so the last visible match is taken.
 */
const find = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).last();

/**
 * Playwright sends this function to the page as text, so it can use nothing from the rest of the
 * module.
 */
function watchFrames() {
  const times: number[] = [];
  let addedElements = 0;
  const observer = new MutationObserver((changes) => {
    // The observer reports only the root of what was inserted, so its descendants are counted too:
    // a row with four elements inside adds 5. Bare text adds nothing.
    for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes]))
      if (node instanceof Element) addedElements += 1 + node.querySelectorAll("*").length;
  });
  observer.observe(document, { childList: true, subtree: true });
  let frame = requestAnimationFrame(function note(now) {
    times.push(now);
    frame = requestAnimationFrame(note);
  });
  return {
    stop(): Lap {
      cancelAnimationFrame(frame);
      observer.disconnect();
      // After `slice(1)`, `times[index]` is the frame before. Times of 0, 16 and 66 give lengths
      // of 16 and 50: the longest is 50, and two frames in 66 ms are about 30 a second.
      const frames = times.slice(1).map((time, index) => time - (times[index] ?? time));
      const total = frames.reduce((sum, length) => sum + length, 0);
      return {
        longestFrame: Math.max(...frames),
        framesPerSecond: (1000 * frames.length) / total,
        addedElements,
      };
    },
  };
}

async function watchSlowly(page: Page, act: () => Promise<unknown>): Promise<Lap> {
  const browser = await page.context().newCDPSession(page);
  // Slowed only around the action and set back to 1 below, so that opening the screens between
  // laps runs at full speed.
  await browser.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  const watch = await page.evaluateHandle(watchFrames);
  await act();
  const lap = await watch.evaluate((watching) => watching.stop());
  await browser.send("Emulation.setCPUThrottlingRate", { rate: 1 });
  await browser.detach();
  return lap;
}

/** At 1,500 points a second. A slow page takes longer, so that every lap passes the same rows. */
const scroll = (page: Page, id: string, distance: number) =>
  find(page, id).evaluate(async (list, points) => {
    let before = await new Promise(requestAnimationFrame);
    for (let left = points; left > 0; ) {
      const now = await new Promise(requestAnimationFrame);
      // The step follows the time that has passed: 16 ms move the list by 24 points. The cap keeps
      // a long stall from skipping rows, as even 400 ms move it by only 150.
      const step = 1.5 * Math.min(now - before, 100);
      list.scrollTop += step;
      left -= step;
      before = now;
    }
  }, distance);

/**
 * Each of the three numbers is a median of its own, so they may come from different laps.
 */
function toRow(name: string, laps: readonly Lap[]): Row {
  const median = (of: keyof Lap) => Math.round(getMedian(laps.map((lap) => lap[of])));
  return {
    name: `${name}, slow: longest frame`,
    ms: median("longestFrame"),
    goal: { ms: FRAME_GOAL },
    note: `frames a second: ${median("framesPerSecond")}, elements added: ${median("addedElements")}`,
  };
}

async function measureBooks({ page, queries }: ReferenceApp): Promise<Row[]> {
  const [bank, book, typing]: [Lap[], Lap[], Lap[]] = [[], [], []];
  // Loads the app anew and walks to the list, so that each lap starts from the same place. The
  // queries taken at the end are not used.
  const open = async (...ids: string[]) => {
    await page.goto("/");
    for (const id of ["LEARN_BTN", "ALL_WORD_BOOKS_BTN", ...ids]) await find(page, id).click();
    await queries.take(1500);
  };
  for (let lap = 0; lap < LAPS; lap++) {
    await open();
    bank.push(await watchSlowly(page, () => scroll(page, "CATEGORY_LIST", 7500)));
    await open(`VIEW_DETAIL_BTN_BY_CATEGORY_NAME_${BIG_BOOK}`);
    book.push(await watchSlowly(page, () => scroll(page, "VOCABULARY_LIST", 7500)));
    // The book stays where the scrolling left it, so the typing is measured far down in the list.
    await find(page, "CATEGORY_DETAIL_SEARCH_INPUT").click();
    await queries.take(1000);
    typing.push(
      await watchSlowly(page, async () => {
        // The wait for the queries belongs to the watched action, so frames that draw late results
        // count as well.
        await page.keyboard.type("station", { delay: KEY_PAUSE });
        await queries.take(500);
      }),
    );
  }
  return [
    toRow("scrolling the word bank", bank),
    toRow("scrolling the big word book", book),
    toRow('typing "station" far down in it', typing),
  ];
}

/** In the page: from the next tap until a row of another part of the track stands at the top of the list. */
function watchJump(list: Element) {
  // The number of the line whose time stands within 44 points of the list's top: `LINE_TIME_812`
  // gives 812. With no such line it gives NaN.
  const getTopRow = () => {
    const { top } = list.getBoundingClientRect();
    const row = [...list.querySelectorAll<HTMLElement>('[data-testid^="LINE_TIME_"]')].find(
      (time) => Math.abs(time.getBoundingClientRect().top - top) < 44,
    );
    return Number(row?.dataset.testid?.split("_").at(-1));
  };
  const jump = async (tappedAt: number) => {
    // The last row to arrive is the right one: a list that crawls there shows others on its way.
    let [row, shownAt] = [getTopRow(), tappedAt];
    // Goes on until the same row has stood there for 1.5 seconds, but gives only the time of the
    // last change. If that came 80 ms after the tap, the result is 80, not 1,580.
    while (Number.isNaN(row) || performance.now() - shownAt < 1500) {
      await new Promise(requestAnimationFrame);
      const now = getTopRow();
      if (now !== row) [row, shownAt] = [now, performance.now()];
    }
    return shownAt - tappedAt;
  };
  // The promise is wrapped in an object because `evaluateHandle` would wait for a bare one, and
  // the tap that settles it comes only later.
  return {
    ms: new Promise<number>((resolve) =>
      addEventListener("pointerup", () => resolve(jump(performance.now())), { capture: true, once: true }),
    ),
  };
}

async function measureJump({ page }: ReferenceApp): Promise<Row> {
  const video = new VideoPage(page);
  // Before the video is opened, so that it loads the longer tracks.
  await video.lengthenTracks(LINES);
  await video.open("an-umbrella-for-two");
  // Matches the button only while it says "Pause", so this waits for playback and then stops it. A
  // playing video would move the list by itself.
  await video.playButton.and(page.getByLabel("Pause")).click();
  const times: number[] = [];
  const elements: number[] = [];
  // To the middle, back near the start, then on towards the end, so that jumps in both directions
  // are measured.
  for (const share of [0.5, 0.1, 0.8]) {
    const frames = await page.evaluateHandle(watchFrames);
    const jump = await find(page, "LINE_LIST").evaluateHandle(watchJump);
    await video.seek(share);
    times.push(await jump.evaluate(({ ms }) => ms));
    elements.push((await frames.evaluate((watching) => watching.stop())).addedElements);
  }
  await page.unrouteAll();
  return {
    name: "a far jump among 1,500 subtitles: until the list shows it",
    ms: getMedian(times),
    goal: { ms: JUMP_GOAL },
    note: `elements added: ${getMedian(elements)}`,
  };
}

export const run = (): Promise<Row[]> =>
  withReferenceApp(REFERENCE_SIZE, async (app) => [...(await measureBooks(app)), await measureJump(app)]);
