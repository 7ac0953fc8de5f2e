/*
 * Tests how `PagedList` joins pages, drops late answers and recovers from failures. A
 * hand-operated source keeps requests open until a test answers or fails them, so the states in
 * between can be checked. Requests are settled oldest first, which lets a test deliver the answer
 * to an abandoned listing after a newer one has begun.
 */
import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { whenIdle } from "@/core/testing/whenIdle";
import { type Page, PagedList, type PagePosition } from "./PagedList";

const { ACTIVE, ERROR, INACTIVE } = ActivityState;

/** A source whose every request waits until the test answers it. */
function createSource() {
  const asked: PagePosition<string>[] = [];
  const waiting: { resolve(page: Page<string, string>): void; reject(error: Error): void }[] = [];
  return {
    asked,
    fetchPage(position: PagePosition<string>) {
      asked.push(position);
      return new Promise<Page<string, string>>((resolve, reject) => waiting.push({ resolve, reject }));
    },
    answer(items: string[], more: Partial<Page<string, string>> = {}) {
      // The cursor is the last item unless `more` overrides it. With no request waiting, `shift`
      // gives undefined and the call throws, so an answer also proves that something was asked.
      waiting.shift()!.resolve({ items, noMore: false, cursor: items.at(-1), ...more });
      return whenIdle();
    },
    fail() {
      waiting.shift()!.reject(new Error("down"));
      return whenIdle();
    },
  };
}

/** With "a" and "b" listed, and more to come. */
async function openList(onFailed?: () => void) {
  const list = new PagedList<string>((item) => item);
  const source = createSource();
  // Not awaited, since the promise settles only after the source has answered, further down.
  void list.start(source.fetchPage, onFailed);
  expect(list).toMatchObject({ items: null, fetchState: ACTIVE });
  await source.answer(["a", "b"]);
  return { list, source };
}

test("pages join without doubles, and each is asked for once however often the end is reached", async () => {
  const { list, source } = await openList();
  void list.fetchMore();
  // Finds the state already ACTIVE and returns without a request.
  void list.fetchMore();
  await source.answer(["b", "c"], { totalCount: 9 });
  expect(list).toMatchObject({ items: ["a", "b", "c"], totalCount: 9, noMore: false });
  // Shrinks the list from three items to two, so the next request says `listed: 2` although three
  // were fetched before it.
  runInAction(() => list.byKey?.delete("a"));
  void list.fetchMore();
  await source.answer(["d"], { noMore: true });
  void list.fetchMore();
  // The last page gave no total, so the count falls back to the three items listed. The
  // `fetchMore` before it asked for nothing, as `noMore` was set.
  expect(list).toMatchObject({ items: ["b", "c", "d"], totalCount: 3, noMore: true, fetchState: INACTIVE });
  expect(source.asked).toEqual([
    { index: 0, listed: 0 },
    { index: 1, listed: 2, cursor: "b" },
    { index: 2, listed: 2, cursor: "c" },
  ]);
});

describe.each(["answer", "failure"])("a late %s", (kind) => {
  // Never answered, so a listing started on it stays ACTIVE and keeps showing the old items.
  const other = createSource();
  test.each<[string, (list: PagedList<string>) => unknown, object]>([
    ["a new listing", (list) => list.start(other.fetchPage), { items: ["a", "b"], fetchState: ACTIVE }],
    ["a reload", (list) => list.reload(), { items: ["a", "b"], fetchState: ACTIVE }],
    ["clearing", (list) => list.clear(), { items: null, fetchState: INACTIVE }],
    ["items at hand", (list) => list.show(["x"]), { items: ["x"], noMore: true, fetchState: INACTIVE }],
  ])("changes nothing after %s", async (_, change, expected) => {
    // Serves both as the listing's failure handler and as the page's `onListed`, so neither way of
    // hearing a late outcome goes unnoticed.
    const heard = jest.fn();
    const { list, source } = await openList(heard);
    void list.fetchMore();
    change(list);
    // After a reload two requests wait in the same source, and this settles the older one.
    await (kind === "answer" ? source.answer(["late"], { onListed: heard }) : source.fail());
    expect(list).toMatchObject(expected);
    expect(heard).not.toHaveBeenCalled();
  });
});

test("a refresh keeps the old list until its first page is there, also when that fails", async () => {
  const { list, source } = await openList();
  void list.fetchMore();
  await source.answer(["c"], { noMore: true });
  // The new listing begins at index 0, but the three items stay, since they are replaced only when
  // a first page is taken.
  list.refresh();
  expect(list).toMatchObject({ items: ["a", "b", "c"], isRefreshing: true });
  await source.fail();
  expect(list).toMatchObject({
    items: ["a", "b", "c"],
    isRefreshing: false,
    isOutdated: true,
    fetchState: ERROR,
  });
  // The list is still outdated, so this starts from the first page again instead of asking for a
  // third. The answer then replaces "a", "b", "c" and is not merged with them.
  void list.retry();
  await source.answer(["z", "a"]);
  expect(list).toMatchObject({ items: ["z", "a"], isOutdated: false, noMore: false, fetchState: INACTIVE });
  expect(source.asked.at(-1)).toEqual({ index: 0, listed: 0 });
});

test("a pull that asks for nothing leaves no spinner", async () => {
  const { list } = await openList();
  // Nothing was asked, so the state is still INACTIVE when `refresh` looks at it.
  list.refresh(() => {});
  expect(list.isRefreshing).toBe(false);
});

test("a later page that fails keeps the list, and only a retry asks for it again, once", async () => {
  const onFailed = jest.fn();
  const { list, source } = await openList(onFailed);
  void list.fetchMore();
  await source.fail();
  // Does nothing in the ERROR state, so reaching the end again cannot repeat a failing request.
  void list.fetchMore();
  expect(list).toMatchObject({ items: ["a", "b"], fetchState: ERROR, isOutdated: false });
  expect(onFailed).toHaveBeenCalledTimes(1);
  void list.retry();
  void list.retry();
  await source.answer(["c"]);
  expect(list).toMatchObject({ items: ["a", "b", "c"], fetchState: INACTIVE });
  // Index and cursor advance only when a page is taken, so the retry asks for exactly the position
  // that failed. The second `retry` found a request on its way and added none.
  const second = { index: 1, listed: 2, cursor: "b" };
  expect(source.asked.slice(1)).toEqual([second, second]);
});

test("a first page that hangs is given up when the learner tries again", async () => {
  const list = new PagedList<string>((item) => item);
  const source = createSource();
  void list.start(source.fetchPage);
  // Allowed while the first request still hangs, because no first page has come. It makes a new
  // listing, so the failure that follows belongs to the old one and leaves the state ACTIVE.
  void list.retry();
  await source.fail();
  expect(list.fetchState).toBe(ACTIVE);
  await source.answer([], { noMore: true });
  // An empty first page gives an empty array, not null, which tells "nothing there" from "not
  // loaded yet".
  expect(list).toMatchObject({ items: [], fetchState: INACTIVE });
});

test("whoever hears of a page sees it listed, and can ask for the next at once", async () => {
  const { list, source } = await openList();
  void list.fetchMore();
  // `onListed` runs after the state is INACTIVE and the position has advanced; any earlier,
  // `fetchMore` would return or ask for the same page. It can be passed without its list because
  // it is an arrow function.
  await source.answer(["c"], { onListed: list.fetchMore });
  expect(list.fetchState).toBe(ACTIVE);
  expect(source.asked.at(-1)).toEqual({ index: 2, listed: 3, cursor: "c" });
});
