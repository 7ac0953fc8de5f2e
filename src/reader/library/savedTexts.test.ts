/*
 * Checks how saved texts are stored as files for each user, and how lists kept in older places are
 * moved there. The tests run the real delegate and make single writes or reads fail where a
 * failure matters. Files outlive a delegate, so opening the same user again shows what was really
 * stored. For that reason each test uses user names of its own.
 */
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { storage } from "@/platform/storage";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableUser } from "@/state/user/ObservableUser";
import { SaveClipboardDelegate, type SavedText } from "./SaveClipboardDelegate";

/**
 * `day` is passed to `Date` as milliseconds, which is enough to put texts in order: 2 is newer
 * than 1.
 */
const createText = (id: string, text = id, day = 0): SavedText => ({
  id,
  text,
  title: id,
  image: "",
  url: "",
  webTitle: "",
  fromWeb: false,
  createdAt: new Date(day),
  updatedAt: new Date(0),
});

/**
 * Makes a new delegate for a user, with `old` as the texts that the set still holds.
 */
function open(userId: string, old: SavedText[] = []) {
  const { bus } = createTestCore({});
  const request = jest.spyOn(bus, "request");
  const currentSet = { setId: "set", savedClipboard: old, getSetting: () => old } as unknown as ObservableSet;
  const userStore = { currentUser: { userId } as ObservableUser };
  const delegate = new SaveClipboardDelegate({
    eventBus: bus,
    rootStore: { setStore: { currentSet }, userStore },
  });
  // Listed records come without their text, so each one is read by id to compare the contents.
  const list = async () => {
    const texts = await delegate.getAllSavedClipboard();
    return Promise.all(texts.map(async (saved) => (await delegate.read(saved.id))?.text));
  };
  return { delegate, request, list };
}

// The three saves start together with times 0, 1 and 2, and the newest is listed first: c, b, a.
// Changing b to B keeps its time and so its place in the middle.
test("texts that are saved at the same time are all kept, and a changed one keeps its place", async () => {
  const { delegate, list } = open("ann");
  await Promise.all(["a", "b", "c"].map((id, day) => delegate.saveAdd(createText(id, id, day))));
  await delegate.saveAdd(createText("b", "B", 1));
  const [newest] = await delegate.getAllSavedClipboard();
  // The listing leaves the text out.
  expect(newest).toEqual({ ...createText("c", "c", 2), text: undefined });
  // Saving a listed record with a new name passes no text. The "c" expected below shows that the
  // stored text survives this.
  await delegate.saveAdd({ ...newest!, title: "New name" });
  expect(await list()).toEqual(["c", "B", "a"]);
  await delegate.deleteSavedClipboard("c");
  expect(await delegate.read("c")).toBeUndefined();
  // A fresh delegate finds the remaining texts, while another user sees none of them.
  expect(await open("ann").list()).toEqual(["B", "a"]);
  expect(await open("ben").list()).toEqual([]);
});

test("texts that an earlier version kept with the set move over once, without losing newer ones", async () => {
  await open("cat").delegate.saveAdd(createText("new", "new", 1));
  // The set holds an older "new" beside "old". The stored "new" wins, and only "old" is added.
  const { list, request } = open("cat", [createText("new", "outdated"), createText("old")]);
  expect(await list()).toEqual(["new", "old"]);
  // After the move, the list in the set is replaced by an empty one.
  expect(request.mock.calls[0]?.[1]).toMatchObject({
    set: { extraData: [{ dataName: "setSavedClipboard", dataValue: [] }] },
  });
  // This time the set offers nothing, so both texts must come from the files.
  expect(await open("cat").list()).toEqual(["new", "old"]);
});

test("an old text opens before anybody lists them, and one that found no room stays until it does", async () => {
  setFailureReporter(() => {});
  await KeyValueStorage.saveObj(
    "fay_saved_clip_board",
    ["a", "b", "c"].map((id) => createText(id)),
  );
  const { delegate, list } = open("fay");
  // Only the first write fails; later calls go through to the real function.
  const write = jest.spyOn(files, "write").mockRejectedValueOnce(new Error("full"));
  // Reading c directly has to work although no listing came before it and one write failed.
  expect((await delegate.read("c"))?.text).toBe("c");
  await delegate.deleteSavedClipboard("b");
  write.mockRestore();
  // All three texts share one creation time, so the result is sorted before comparing. The deleted
  // b must not come back from the old list.
  expect((await list()).sort()).toEqual(["a", "c"]);
  expect(await KeyValueStorage.getObject("fay_saved_clip_board")).toBeUndefined();
});

test("a text that can't be read costs only itself, and a full device is not reported as success", async () => {
  const report = jest.fn();
  setFailureReporter(report);
  // The first entry has no id and a number for its text; it is reported once and the good one
  // still moves over.
  await KeyValueStorage.saveObj("dan_saved_clip_board", [{ text: 1 }, createText("good")]);
  const { delegate, list } = open("dan");
  expect(await list()).toEqual(["good"]);
  expect(report).toHaveBeenCalledTimes(1);
  // Half a JSON object stands for a damaged file, which must not keep the others from being
  // listed.
  await files.write("documents/texts/dan/broken.json", "{");
  expect(await list()).toEqual(["good"]);
  // When the write fails, the save rejects and the unsaved text doesn't turn up in the list.
  jest.spyOn(files, "write").mockRejectedValueOnce(new Error("full"));
  await expect(delegate.saveAdd(createText("lost"))).rejects.toThrow("full");
  expect(await list()).toEqual(["good"]);
});

test("the old list, which Android can't read once it is long, keeps no new text from being saved", async () => {
  setFailureReporter(() => {});
  // Every read of the old storage fails here, yet saving and listing new texts must still work.
  jest.spyOn(storage, "getItem").mockRejectedValue(new Error("Row too big to fit into CursorWindow"));
  const { delegate, list } = open("eve");
  await delegate.saveAdd(createText("new"));
  expect(await list()).toEqual(["new"]);
  // Gives the storage its real `getItem` back, so that later tests can read again.
  jest.restoreAllMocks();
});
