/*
 * Runs the shared checks on the phone twin of `files`, then makes downloads fail in two ways: with
 * a half-written file, and with little space left.
 */
import { File, Paths } from "expo-file-system";
import { isStorageFull } from "../database/failures";
import { files } from "./index";
import { testFiles } from "./testing/testFiles";

// Over the library's own stand-in, which keeps its files in memory.
testFiles(files);

test("a download replaces a file only when it is complete", async () => {
  await files.write("documents/word.txt", "old");
  // Android leaves what has arrived.
  jest.spyOn(File, "downloadFileAsync").mockImplementationOnce(async (_url, to) => {
    await new File(to.uri).write("ne");
    throw new Error("The connection was lost.");
  });
  await expect(files.download("https://files.test/new", "documents/word.txt")).rejects.toThrow("lost");
  expect(await files.readText("documents/word.txt")).toBe("old");
  expect(await files.exists("documents/word.txt.part")).toBe(false);
  // 5000 bytes is below `LITTLE_SPACE`, so the foreign message is replaced by one that
  // `isStorageFull` knows.
  jest.spyOn(Paths, "availableDiskSpace", "get").mockReturnValueOnce(5000);
  jest.spyOn(File, "downloadFileAsync").mockRejectedValueOnce(new Error("容量不足"));
  // Should the download succeed, this would be undefined and the check would fail.
  const isFull = files.download("https://files.test/new", "documents/word.txt").catch(isStorageFull);
  expect(await isFull).toBe(true);

  await files.download("https://files.test/new", "documents/word.txt");
  expect(await files.readText("documents/word.txt")).toContain("files.test/new");
});
