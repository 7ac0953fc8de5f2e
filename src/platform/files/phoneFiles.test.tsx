import { File } from "expo-file-system";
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

  await files.download("https://files.test/new", "documents/word.txt");
  expect(await files.readText("documents/word.txt")).toContain("files.test/new");
});
