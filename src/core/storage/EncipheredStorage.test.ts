/*
 * Checks that enciphered entries survive overlapping saves, a lost key, old clear text and damage.
 * The tests write through `EncipheredStorage` or put raw text straight into the storage below it,
 * then read back through `EncipheredStorage`.
 */
import { secureStorage } from "@/platform/secure-storage";
import { storage } from "@/platform/storage";
import { whenIdle } from "../testing/whenIdle";
import { EncipheredStorage } from "./EncipheredStorage";

const list = [{ title: "Trời mưa 雨", uri: "https://example.com/rain.mp4" }];

afterEach(() => jest.restoreAllMocks());

test("the last of several lists is read back, and cannot be read without the key", async () => {
  // Neither save is awaited: the read queues behind both and must still give the second value.
  void EncipheredStorage.saveObj("list", []);
  void EncipheredStorage.saveObj("list", list);
  expect(await EncipheredStorage.getObject("list")).toEqual(list);
  // The next read makes a new key, with which the old text fails to decipher, so the entry counts
  // as absent.
  await secureStorage.delete("storageKey");
  expect(await EncipheredStorage.getObject("list")).toBeUndefined();
});

test("a list in clear is still read, and does not stay so", async () => {
  await storage.setItem("old", JSON.stringify(list));
  expect(await EncipheredStorage.getObject("old")).toEqual(list);
  // The read does not wait for the enciphered copy that it starts to save.
  await whenIdle();
  expect(await storage.getItem("old")).not.toContain("rain.mp4");
  expect(await EncipheredStorage.getObject("old")).toEqual(list);
});

// "[{" passes for clear text and fails as JSON; "nonsense" fails in deciphering.
test.each(["", "nonsense", "AAAA.AAAA", "[{"])("the damaged text %j counts as none", async (text) => {
  await storage.setItem("damaged", text);
  expect(await EncipheredStorage.getObject("damaged")).toBeUndefined();
});

test("a list is not taken for empty while its key cannot be read", async () => {
  await EncipheredStorage.saveObj("locked", list);
  // Rejects only once, so the second read shows that the entry itself was left intact.
  jest.spyOn(secureStorage, "get").mockRejectedValueOnce(new Error("The phone is locked."));
  await expect(EncipheredStorage.getObject("locked")).rejects.toThrow("locked");
  expect(await EncipheredStorage.getObject("locked")).toEqual(list);
});
