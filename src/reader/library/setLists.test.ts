import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { coreStores } from "@/core/stores/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { createLearner, ENGLISH } from "@/database/testing/createLearner";
import { stateStores } from "@/state/stateStores";
import { ClipboardHistoryDelegate } from "./ClipboardHistoryDelegate";
import { HistoryReaderDelegate } from "./HistoryReaderDelegate";
import { WebArticleDelegate } from "./WebArticleDelegate";
import { WebBookmarkDelegate } from "./WebBookmarkDelegate";

async function open() {
  const core = createTestCore(
    { ...databaseSagas, stores: [...coreStores, ...stateStores] },
    { services: await createLearner(), config },
  );
  await core.signIn();
  await core.request(createAction(ActionType.SET__FETCH_ALL, {}));
  core.bus.publish(createAction(ActionType.SET__SELECT, { setId: ENGLISH }));
  return { ...core, stores: [core.bus, core.rootStore.setStore] as const };
}

const times = { createdAt: new Date(0), updatedAt: new Date(0) };
const page = (id: string, url = id) => ({ id, url, title: id, image: "", ...times });
const saved = (save: (callbacks: { onSaveSucceeded(): void; onSaveFailed(): void }) => void) =>
  new Promise<boolean>((resolve) =>
    save({ onSaveSucceeded: () => resolve(true), onSaveFailed: () => resolve(false) }),
  );

test("pages that are kept at the same time are all kept, in the learner's order", async () => {
  const { stores } = await open();
  const bookmarks = new WebBookmarkDelegate(...stores);
  const articles = new WebArticleDelegate(...stores);
  const getIds = (records: readonly { id: string }[]) => records.map(({ id }) => id).join("");
  bookmarks.saveAdd(page("a"));
  bookmarks.saveAdd(page("b"));
  articles.saveAdd({ ...page("x"), content: "1" });
  articles.saveAdd({ ...page("y"), content: "2" });
  // Another article of the same page takes its place; bookmarks of one page may stand side by side.
  articles.saveAdd({ ...page("z", "x"), content: "3" });
  bookmarks.saveAdd(page("c", "a"));
  bookmarks.saveAdd({ ...page("a"), title: "New name" });
  expect(await saved((callbacks) => bookmarks.deleteWebBookMark("b", callbacks))).toBe(true);
  expect(getIds(bookmarks.getAllBookmark())).toBe("ca");
  expect(bookmarks.getAllBookmark()[1]?.title).toBe("New name");
  expect(getIds(articles.getAllArticle())).toBe("yz");
});

test("a screen that closes while it saves holds up no later change", async () => {
  const { stores, eventBusFactory } = await open();
  const closing = eventBusFactory.createBus();
  new WebBookmarkDelegate(closing, stores[1]).saveAdd(page("a"), {
    onSaving: () => closing.unsubscribeAll(),
  });
  const bookmarks = new WebBookmarkDelegate(...stores);
  expect(await saved((callbacks) => bookmarks.saveAdd(page("b"), callbacks))).toBe(true);
  expect(bookmarks.getAllBookmark().map(({ id }) => id)).toEqual(["b", "a"]);
});

test("the histories keep what was read last, once, and no more than they should", async () => {
  const { stores } = await open();
  const texts = new ClipboardHistoryDelegate(...stores);
  const history = new HistoryReaderDelegate(...stores);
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
  for (let number = 1; number <= 17; number++)
    texts.saveAdd({ text: String(number), createdDate: new Date(number) });
  read("sea", "The sea", "old", 1);
  read("city", "", "", 2);
  read("hills", "Hills", "", 3);
  read("sea", "Another title", "new", 4);
  await saved((callbacks) => new WebBookmarkDelegate(...stores).deleteWebBookMark("last", callbacks));
  expect(texts.getAllClipboardHistory().map(({ text }) => text)).toEqual(
    Array.from({ length: 15 }, (_, index) => String(17 - index)),
  );
  const { readerHistory = [] } = stores[1].existingCurrentSet;
  expect(readerHistory.map(({ title, image }) => `${title} ${image}`)).toEqual(["Hills ", "The sea new"]);
});

test("without a set, nothing is said to be kept", async () => {
  const { bus } = await open();
  const bookmarks = new WebBookmarkDelegate(bus, { currentSet: undefined });
  expect(await saved((callbacks) => bookmarks.saveAdd(page("a"), callbacks))).toBe(false);
});
