/*
 * Tests how local edits and downloads meet in the same rows, using a real database opened through
 * the facade. The first two tests follow sets, whose changes are noted field by field; the last
 * follows set settings, whose state belongs to the whole row. Each test first stores a set as a
 * download would, then mixes writes marked local and remote and looks at what remains. The order
 * of the steps is the point of each test, above all an edit made between the start and the end of
 * an upload.
 */
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { createDatabasePlatform } from "@/platform/database/index.node";
import type { DatabaseTransaction } from "@/platform/database/types";
import { DatabaseFacade } from "../facade/DatabaseFacade";
import { run, userQuery } from "../queries/query";
import { FieldState } from "./FieldState";
import { setSettings, sets } from "./trackedTables";

/**
 * The user database has to be connected and checked before its handle is taken.
 */
async function openUserDb() {
  const facade = new DatabaseFacade(createDatabasePlatform());
  await facade.connectUserDb("learner");
  await facade.checkUserDb();
  return facade.getDb("user");
}

/**
 * Has no milliseconds, because rows keep whole seconds and the comparison of entire records would
 * fail otherwise.
 */
const day = new Date("2026-01-02T03:04:05Z");
const english = {
  setId: "english",
  setName: "English",
  learningLanguageCode: "en",
  translatedToLanguageCode: "vi",
  setType: SetType.LANGUAGE,
  setStatus: SetStatus.ACTIVE,
  createdAt: day,
  updatedAt: day,
  updatedStatusAt: day,
  firstSyncedAt: null,
  lastSyncedAt: null,
};

test("a changed field outlives downloads until the server has acknowledged that very change", async () => {
  const userDb = await openUserDb();
  const getSet = async () => {
    const [row] = await run(userDb, userQuery.selectFrom("wend_set").selectAll());
    return sets.table.toEntity(row!);
  };
  // Sends a name and a status together, so that one call shows an edited field being kept while an
  // untouched one is replaced.
  const download = (setName: string) =>
    userDb.transaction((transaction) => {
      sets.update(transaction, { setId: "english", setName, setStatus: SetStatus.ARCHIVED }, "remote");
    });
  const edit = (setName: string) =>
    userDb.transaction((transaction) => {
      sets.update(transaction, { setId: "english", setName }, "local");
    });
  await userDb.transaction((transaction) => {
    sets.insert(transaction, english, "remote");
  });
  expect(await getSet()).toEqual(english);
  await edit("My English");
  await download("Old English");
  expect(await getSet()).toMatchObject({ setName: "My English", setStatus: "ARCHIVED" });

  await userDb.transaction((transaction) => sets.startUpload(transaction, ["english"]));
  // Only the name is waiting, although the download has changed the status too: remote writes are
  // not noted as changes to upload.
  expect((await sets.readDirty(userDb, ["english"])).get("english")?.values).toEqual({
    setName: "My English",
  });
  // This edit comes after the upload has taken "My English", so finishing that upload must not
  // clear it. The download that follows brings the older name, as the server would then have it.
  await edit("Best English");
  await userDb.transaction((transaction) => sets.finishUpload(transaction, ["english"]));
  await download("My English");
  expect(await getSet()).toMatchObject({ setName: "Best English" });

  // This time nothing is edited between start and finish, so the name is no longer held back and
  // the next download replaces it.
  await userDb.transaction((transaction) => sets.startUpload(transaction, ["english"]));
  await userDb.transaction((transaction) => sets.finishUpload(transaction, ["english"]));
  await download("Server English");
  expect(await getSet()).toMatchObject({ setName: "Server English" });
});

test("a whole record saved again notes only what the learner changed in it", async () => {
  const userDb = await openUserDb();
  const write = (work: (transaction: DatabaseTransaction) => void) => userDb.transaction(work);
  await write((transaction) => sets.insert(transaction, english, "remote"));
  // The record is passed whole, but equals the stored one in all but its name.
  await write((transaction) => sets.upsert(transaction, { ...english, setName: "My English" }, "local"));
  expect((await sets.readDirty(userDb, ["english"])).get("english")?.values).toEqual({
    setName: "My English",
  });
  // A set that is new on the device is noted with all its fields, enough to build the record
  // again. The exception is lastSyncedAt: a day is passed in, yet null comes out.
  const chinese = { ...english, setId: "chinese", lastSyncedAt: day };
  await write((transaction) => sets.upsert(transaction, chinese, "local"));
  const noted = (await sets.readDirty(userDb, ["chinese"])).get("chinese");
  expect(sets.table.toEntity(noted!.values)).toEqual({ ...chinese, lastSyncedAt: null });
  // A local change to a set that has no row breaks a foreign key, so the write is rejected instead
  // of leaving a note without an owner.
  await expect(
    write((transaction) => sets.update(transaction, { ...english, setId: "nobody's" }, "local")),
  ).rejects.toThrow("FOREIGN KEY");
});

test("a setting travels whole, and a download takes only the place of what the server has", async () => {
  const userDb = await openUserDb();
  const item = { setId: "english", dataName: "setVoiceReader", createdAt: day, updatedAt: day };
  const write = (dataValue: string, source: "local" | "remote", options?: { keepExisting: boolean }) =>
    userDb.transaction((transaction) =>
      setSettings.upsert(transaction, { ...item, dataValue }, source, options),
    );
  const getSetting = async () =>
    (await run(userDb, userQuery.selectFrom("wend_set_extra_data").select(["dataValue", "fieldState"])))[0];
  await userDb.transaction((transaction) => {
    sets.insert(transaction, english, "remote");
  });
  await write("first", "remote");
  await write("second", "remote");
  expect(await getSetting()).toEqual({ dataValue: '"second"', fieldState: FieldState.SYNCED });
  // With keepExisting, a download leaves even a synced setting as it is.
  await write("third", "remote", { keepExisting: true });
  expect(await getSetting()).toMatchObject({ dataValue: '"second"' });
  // The local write moves the row out of the synced state, which is why the next download, without
  // keepExisting, still leaves both value and state alone.
  await write("mine", "local");
  await write("fourth", "remote");
  expect(await getSetting()).toEqual({ dataValue: '"mine"', fieldState: FieldState.TO_BE_SYNCED });
});
