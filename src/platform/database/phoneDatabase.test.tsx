/*
 * Runs the shared tests on the phone platform, then opens a downloaded file whose folder has a
 * space in its name.
 */
import { files } from "../files";
import { getDatabasePaths } from "../testing/nativeSqlite";
import { database } from "./index";
import { testDatabase } from "./testing/testDatabase";

testDatabase(() => database);

test("a downloaded dictionary is opened by its plain path, and a missing one is not created", async () => {
  await files.write("documents/my dictionaries/en.db", "");
  const dictionary = database.createDatabase();
  await dictionary.openFileDownLoad("/my dictionaries/en.db", "enDB");
  await expect(dictionary.openFileDownLoad("dictionaries/vi.db", "viDB")).rejects.toThrow("no database file");
  // The space must not arrive as %20, and the missing vi.db must not be listed.
  expect(getDatabasePaths()).toEqual(["/mock/document/my dictionaries/en.db"]);
});
