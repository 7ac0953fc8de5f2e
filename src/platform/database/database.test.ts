/*
 * Runs the shared tests against the in-memory platform, then checks two things of its own: each
 * platform object is a separate device, and downloaded files are opened from the documents folder.
 */
import { DatabaseSync } from "node:sqlite";
import { fileURLToPath } from "node:url";
import { files } from "../files/index.node";
import { createDatabasePlatform } from "./index.node";
import { testDatabase } from "./testing/testDatabase";

testDatabase(createDatabasePlatform);

test("devices do not share their databases", async () => {
  for (const device of [createDatabasePlatform(), createDatabasePlatform()]) {
    const words = device.createDatabase();
    await words.open("words");
    // If both devices reached the same memory, the second CREATE TABLE would fail on the existing
    // table.
    await expect(words.executeSql("CREATE TABLE word (text)")).resolves.toBeDefined();
  }
});

test("a downloaded dictionary opens, and a missing one is an error instead of an empty one", async () => {
  // SQLite takes an empty file for an empty database, so it can be filled in place.
  await files.write("documents/dictionaries/en.db", "");
  const file = new DatabaseSync(fileURLToPath(await files.getUri("documents/dictionaries/en.db")));
  file.exec("CREATE VIRTUAL TABLE entry USING fts4 (text); INSERT INTO entry VALUES ('a quick fox')");
  file.close();
  const dictionary = createDatabasePlatform().createDatabase();
  await dictionary.openFileDownLoad("/dictionaries/en.db", "enDB");
  const { rows } = await dictionary.executeSql("SELECT text FROM entry WHERE entry MATCH ?", ["quick"]);
  expect(rows).toEqual([{ text: "a quick fox" }]);
  await expect(dictionary.openFileDownLoad("dictionaries/vi.db", "viDB")).rejects.toThrow("no database file");
});
