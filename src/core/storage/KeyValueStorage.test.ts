/*
 * Checks the plain key-value storage: what absent and damaged entries give, how failures surface,
 * and where a secret entry ends up. The last test looks into both underlying storages, since only
 * they show which one holds the value.
 */
import { secureStorage } from "@/platform/secure-storage";
import { storage } from "@/platform/storage";
import { setFailureReporter } from "../utils/reportFailure";
import { KeyValueStorage } from "./KeyValueStorage";

it("gives back what was saved, and nothing for absent, deleted and damaged entries", async () => {
  KeyValueStorage.saveObj("list", [{ id: 1 }]);
  expect(await KeyValueStorage.getObject("list")).toEqual([{ id: 1 }]);
  KeyValueStorage.saveString("list", "[{");
  expect(await KeyValueStorage.getObject("list")).toBeUndefined();
  // Only `getObject` hides damaged JSON; the text itself stays readable.
  expect(await KeyValueStorage.getString("list")).toBe("[{");
  await KeyValueStorage.delete("list");
  expect(await KeyValueStorage.getString("list")).toBeUndefined();
});

it("a failed read is not an empty entry, and a failed write is reported", async () => {
  const report = jest.fn();
  setFailureReporter(report);
  jest.spyOn(storage, "getItem").mockRejectedValue(new Error("locked"));
  jest.spyOn(storage, "setItem").mockRejectedValue(new Error("full"));
  await expect(KeyValueStorage.getObject("list")).rejects.toThrow("locked");
  // Resolves although the write fails. The single report also shows that the failed read was left
  // to its caller and not reported.
  await KeyValueStorage.saveObj("list", []);
  expect(report).toHaveBeenCalledTimes(1);
});

it("keeps the AI key in secure storage, and moves one that an earlier version left in the clear", async () => {
  // Put in the ordinary storage directly, because `saveString` would send a secret to secure
  // storage at once. The first read then does the move that the next two lines check.
  await storage.setItem("KEY_AI_u1", "old");
  expect(await KeyValueStorage.getString("KEY_AI_u1")).toBe("old");
  expect(await storage.getItem("KEY_AI_u1")).toBeNull();
  expect(await secureStorage.get("KEY_AI_u1")).toBe("old");
  await KeyValueStorage.saveString("KEY_AI_u1", "new");
  expect(await storage.getItem("KEY_AI_u1")).toBeNull();
  // Has to clear both storages: a clear copy left behind would be moved back into secure storage
  // by the next read.
  await KeyValueStorage.delete("KEY_AI_u1");
  expect(await KeyValueStorage.getString("KEY_AI_u1")).toBeUndefined();
});
