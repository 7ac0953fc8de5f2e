/*
 * Checks the lists that are kept as extra data of a set: bookmarks, articles and the two
 * histories. Most tests run the real stores and database sagas for a signed-in learner with a
 * selected set, so that a change travels through the bus and back into the store. They concentrate
 * on changes that overlap, since each one rewrites a whole list and could otherwise lose its
 * neighbours.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { on } from "@/core/events/on";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { createLearner, ENGLISH } from "@/database/testing/createLearner";
import { files } from "@/platform/files";
import { stateStores } from "@/state/stateStores";
import type { ObservableUser } from "@/state/user/ObservableUser";
import { ClipboardHistoryDelegate } from "./ClipboardHistoryDelegate";
import { HistoryReaderDelegate } from "./HistoryReaderDelegate";
import { WebArticleDelegate } from "./WebArticleDelegate";
import { WebBookmarkDelegate } from "./WebBookmarkDelegate";

/**
 * The order matters: signing in comes first, then the sets are fetched, and only then can one of
 * them be selected.
 */
async function open() {
  const core = createTestCore(
    { ...databaseSagas, stores: [...coreStores, ...stateStores] },
    { services: await createLearner(), config },
  );
  await core.signIn();
  await core.request(createAction(ActionType.SET__FETCH_ALL, {}));
  core.bus.publish(createAction(ActionType.SET__SELECT, { setId: ENGLISH }));
  return { ...core, screen: { eventBus: core.bus, rootStore: core.rootStore } };
}

const times = { createdAt: new Date(0), updatedAt: new Date(0) };
/**
 * The address defaults to the id, so two pages share an address only when a test says so.
 */
const page = (id: string, url = id) => ({ id, url, title: id, image: "", ...times });

test("pages that are kept at the same time are all kept, in the learner's order", async () => {
  const { screen } = await open();
  const bookmarks = new WebBookmarkDelegate(screen);
  const articles = new WebArticleDelegate(screen);
  // Joins the ids in list order, so "ca" means c first and then a.
  const getIds = (records: readonly { id: string }[]) => records.map(({ id }) => id).join("");
  bookmarks.saveAdd(page("a"));
  bookmarks.saveAdd(page("b"));
  articles.saveAdd({ ...page("x"), content: "1" });
  articles.saveAdd({ ...page("y"), content: "2" });
  // Another article of the same page takes its place; bookmarks of one page may stand side by side.
  articles.saveAdd({ ...page("z", "x"), content: "3" });
  // With c the bookmarks run c, b, a, although c and a share an address. Renaming a leaves it in
  // place and deleting b leaves "ca". Among the articles z takes the place of x, which gives "yz".
  bookmarks.saveAdd(page("c", "a"));
  bookmarks.saveAdd({ ...page("a"), title: "New name", updatedAt: new Date() });
  // The saves above are not awaited. This one is, and the expectations follow it.
  await bookmarks.deleteWebBookMark("b");
  expect(getIds(bookmarks.getAllBookmark())).toBe("ca");
  expect(bookmarks.getAllBookmark()[1]?.title).toBe("New name");
  expect(getIds(articles.getAllArticle())).toBe("yz");
});

test("a screen that closes while it saves holds up no later change", async () => {
  const { bus, screen, eventBusFactory } = await open();
  // A second bus stands for a screen that can close on its own.
  const closing = eventBusFactory.createBus();
  // The bus of the closing screen loses its subscriptions as soon as the edit is sent, before it
  // could hear of the result.
  bus.subscribe(on(ActionType.SET__EDIT, () => closing.unsubscribeAll()));
  void new WebBookmarkDelegate({ ...screen, eventBus: closing }).saveAdd(page("a"));
  const bookmarks = new WebBookmarkDelegate(screen);
  await bookmarks.saveAdd(page("b"));
  // Page a is stored although its screen is gone, and b is not left waiting behind it.
  expect(bookmarks.getAllBookmark().map(({ id }) => id)).toEqual(["b", "a"]);
});

test("the histories keep what was read last, once, and no more than they should", async () => {
  const { screen, rootStore } = await open();
  const texts = new ClipboardHistoryDelegate(screen);
  const history = new HistoryReaderDelegate(screen);
  // The id contains the day, so two visits to one address have different ids and can only be
  // matched by the address.
  const read = (url: string, title: string, image: string, day: number) =>
    history.saveAdd({
      id: `${url}${day}`,
      isClipboard: false,
      url,
      title,
      image,
      createdDate: new Date(day),
      updatedDate: new Date(day),
    });
  // Of 17 texts the 15 newest remain, from 17 down to 3.
  for (let number = 1; number <= 17; number++)
    texts.saveAdd({ text: String(number), createdDate: new Date(number) });
  // The second visit moves "sea" behind "hills", keeps its first title and takes the newer
  // picture. "city", which has neither title nor picture, isn't in the result, while "hills" lacks
  // only a picture and stays.
  read("sea", "The sea", "old", 1);
  read("city", "", "", 2);
  read("hills", "Hills", "", 3);
  read("sea", "Another title", "new", 4);
  // No bookmark has this id. Awaiting the call lets the unawaited changes before it finish.
  await new WebBookmarkDelegate(screen).deleteWebBookMark("last");
  expect(texts.getAllClipboardHistory().map(({ text }) => text)).toEqual(
    Array.from({ length: 15 }, (_, index) => String(17 - index)),
  );
  const { readerHistory = [] } = rootStore.setStore.existingCurrentSet;
  expect(readerHistory.map(({ title, image }) => `${title} ${image}`)).toEqual(["Hills ", "The sea new"]);
});

test("of a long text the set keeps the beginning once a file has all of it, and both go together", async () => {
  const { bus, request, rootStore } = await open();
  const { setStore } = rootStore;
  const currentUser = { userId: "ann" } as ObservableUser;
  const texts = new ClipboardHistoryDelegate({
    eventBus: bus,
    rootStore: { setStore, userStore: { currentUser } },
  });
  // Gives 2001 characters, one for the start and 2000 more, well above the 1000 that the set keeps
  // in the end.
  const long = (start: string) => start + "x".repeat(2000);
  const old = ["a", "b"].map((start, day) => ({ text: long(start), createdDate: new Date(day) }));
  const extraData = [{ dataName: SetExtraDataName.SET_CLIP_BOARD_HISTORY, dataValue: old }];
  await request(createAction(ActionType.SET__EDIT, { set: { setId: ENGLISH, extraData } as never }));
  setFailureReporter(() => {});
  // The first write fails, so one of the two texts has no file yet and must keep its full length
  // in the set.
  const write = jest.spyOn(files, "write").mockRejectedValueOnce(new Error("full"));
  const getLengths = () => texts.getAllClipboardHistory().map(({ text }) => text?.length);
  // Listing answers at once with the full texts; the shortening happens afterwards.
  expect(getLengths()).toEqual([2001, 2001]);
  // The set is polled because nothing here returns a promise for the shortening.
  await until(() => setStore.currentSet?.clipboardHistory?.[1]?.text?.length === 1000);
  // The text at index 1 was written and cut to 1000, the other still has all 2001 characters.
  expect(getLengths()).toEqual([2001, 1000]);
  write.mockRestore();
  await until(() => setStore.currentSet?.clipboardHistory?.[0]?.text?.length === 1000);
  // `read` returns the whole text again, although the set now holds only its beginning.
  expect(await Promise.all(texts.getAllClipboardHistory().map(texts.read))).toEqual([long("a"), long("b")]);
  const folder = `documents/earlier-texts/ann/${ENGLISH}`;
  expect(await files.list(folder)).toEqual(["0.txt", "1.txt"]);
  texts.clear();
  // `clear` is not awaited, so the test waits until the folder is empty.
  await until(async () => (await files.list(folder)).length === 0);
});

test("without a set, nothing is said to be kept", async () => {
  const { bus } = await open();
  // With no current set the promise must reject; resolving would tell the caller that the page was
  // kept.
  const rootStore = { setStore: { currentSet: undefined } };
  await expect(new WebBookmarkDelegate({ eventBus: bus, rootStore }).saveAdd(page("a"))).rejects.toThrow();
});
