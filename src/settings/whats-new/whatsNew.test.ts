/*
 * Checks how read news is remembered and when a new version is announced. The list tests run the
 * real delegate, saga and readNews together and replace the HTTP answer, so a mark travels through
 * storage as it does in the app. Each opening starts from a new store, which means that whatever
 * is still read must have come from storage. The last test covers the light box shown at the start
 * of the courses.
 */
import { baseConstants } from "@/core/config/baseConstants";
import * as nativeUpdate from "@/core/config/getNativeUpdate";
import * as remoteSettings from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { KeyStorage } from "@/core/names/KeyStorage";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { WhatsNewDelegate } from "@/courses/start/WhatsNewDelegate";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { ObservableWhatsNewHistoryStore } from "@/state/whats-new/ObservableWhatsNewHistoryStore";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { openWhatsNewPage } from "./openWhatsNewPage";
import { readNews } from "./readNews";
import { WhatsNewHistoryScreenDelegate } from "./WhatsNewHistoryScreenDelegate";
import { WhatsNewSaga } from "./WhatsNewSaga";

/**
 * One note has a link and plain text, the other HTML and no link, so both ways of open are taken.
 */
const notes = [
  { version: "1.1", title: "News", url: "https://tovi.example/1.1", content_type: "text", content: "News" },
  { version: "1.0", title: "Hello", content: "<p>Hello</p>" },
];

/** The list of news, as each opening of its screen loads it anew. */
async function createList() {
  const { bus, signIn } = createTestCore({ protectedSagas: [() => new WhatsNewSaga()] });
  await signIn();
  const showModal = jest.fn();
  const navigator = createFakeNavigator({ showModal });
  const reply = jest.spyOn(httpClient, "request");
  // A new store and delegate stand for a new start of the app; the bus, the storage and the
  // navigator stay the same.
  const open = async () => {
    const store = new ObservableWhatsNewHistoryStore();
    const delegate = new WhatsNewHistoryScreenDelegate(
      createFakeScreen({
        eventBus: bus,
        rootStore: { whatsNewHistoryStore: store },
        navigatorDelegate: navigator,
      }),
    );
    await delegate.load();
    await whenIdle();
    return { store, delegate, fetchState: delegate.fetchState.get() };
  };
  return { open, reply, showModal };
}

test("what was read stays read after a new start, and a failed list is no empty one", async () => {
  const report = jest.fn();
  setFailureReporter(report);
  const { open, reply, showModal } = await createList();

  // The answer carries a list as well, yet err has to win: the state must be ERROR and not a list
  // of two.
  reply.mockResolvedValue({ data: { err: true, list: notes }, status: 200, headers: {} });
  expect((await open()).fetchState).toBe(ActivityState.ERROR);

  // The third note has no version, so it is dropped and reported once while the other two are
  // kept.
  reply.mockResolvedValue({ data: { list: [...notes, { title: "broken" }] }, status: 200, headers: {} });
  // Forgets reports from the refused load, so that the count below belongs to the next one.
  report.mockClear();
  const { store, delegate } = await open();
  expect(report).toHaveBeenCalledTimes(1);
  expect(store.numUnMark).toBe(2);
  for (const note of store.whatsNewHistoryState.fullVersions) delegate.open(note);
  // Plain text is never passed as HTML, hence undefined for 1.1; the note 1.0 has no link and
  // passes its content.
  expect(showModal.mock.calls.map(([, page]) => [page.link, page.html])).toEqual([
    ["https://tovi.example/1.1", undefined],
    [undefined, "<p>Hello</p>"],
  ]);
  expect((await open()).store.numUnMark).toBe(0);
});

test("what was read on the page is read in the list, and the other way round", async () => {
  const { open, reply } = await createList();
  const { version } = baseConstants;
  // Both records have to go, since either of them makes isUpToDate true.
  const forget = () => Promise.all([readNews.saveNotes([]), KeyValueStorage.delete(KeyStorage.KEY_WHAT_NEW)]);
  // One version above the running one, the running one itself, and one below it.
  const list = [{ version: "99.0" }, { version }, { version: "0.1" }];
  reply.mockResolvedValue({ data: { list }, status: 200, headers: {} });
  await forget();
  expect([await readNews.isUpToDate(), (await open()).store.numUnMark]).toEqual([false, 3]);
  // The note of this version is the newest that the learner can use; older ones stay unread.
  (await open()).delegate.open({ version });
  // Opening marks a single note, so 3 unread become 2, and the running version among the marks is
  // enough for isUpToDate.
  expect([await readNews.isUpToDate(), (await open()).store.numUnMark]).toEqual([true, 2]);

  await forget();
  openWhatsNewPage(createFakeNavigator({ showModal: jest.fn() }));
  // openWhatsNewPage does not wait for its write, so the test has to before it reads storage.
  await whenIdle();
  // The page covers the running version and 0.1, which leaves 99.0 as the one unread note.
  expect([await readNews.isUpToDate(), (await open()).store.numUnMark]).toEqual([true, 1]);
});

// Ages are in milliseconds. An account two minutes old gets the box; one of 30 seconds gets none,
// yet the version is marked. While an update is still to be installed, nothing is shown or marked.
test.each([
  { age: 120_000, isCanUpdate: false, shown: 1, isMarked: true },
  { age: 30_000, isCanUpdate: false, shown: 0, isMarked: true },
  { age: 120_000, isCanUpdate: true, shown: 0, isMarked: false },
])("a version is announced once, to those who have it and knew the one before", async (row) => {
  // The row's values make each version differ, for example 2.30000.false, so no row finds the mark
  // of another.
  const newVersion = `2.${row.age}.${row.isCanUpdate}`;
  jest.spyOn(nativeUpdate, "getNativeUpdate").mockReturnValue({
    isCanUpdate: row.isCanUpdate,
    forceUpdate: false,
    newVersion,
  });
  // With the setting off, the rows that expect no box would pass without proving anything.
  expect(remoteSettings.get("whatsNew").isShow).toBe(true);
  const userStore = new ObservableUserStore();
  const created_at = new Date(Date.now() - row.age);
  userStore.setUser({ userId: "1", email: "a@b.c", username: "a", created_at });
  const showLightBox = jest.fn();
  const navigatorDelegate = createFakeNavigator({ showLightBox });
  const delegate = new WhatsNewDelegate(createFakeScreen({ navigatorDelegate, rootStore: { userStore } }));
  // Two calls, with at most one box expected: the second has to find the mark left by the first.
  await delegate.checkUpdateNative();
  await delegate.checkUpdateNative();
  expect(showLightBox).toHaveBeenCalledTimes(row.shown);
  expect(await KeyValueStorage.getString(`keyWhatNewd1213111_${newVersion}`)).toBe(
    row.isMarked ? "true" : undefined,
  );
});
