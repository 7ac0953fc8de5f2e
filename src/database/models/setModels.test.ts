/*
 * Exercises sets from storing to syncing, against the learner that createLearner prepares for each
 * test. openSets wraps the models in short helpers: write changes a set in a transaction of its
 * own, startUpload reads what waits to be sent, and finish marks it as sent. The sync tests walk
 * that circle, then write as the server would and look at which value stayed. The expected names,
 * counts and times rest on the prepared data, so a change to createLearner can show up here.
 */
import { CategorySortType } from "@/core/enums/CategorySortType";
import { SetStatus } from "@/core/enums/SetStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { DatabaseEvent } from "../facade/DatabaseEvent";
import { CHINESE, createLearner, daysAgo, ENGLISH } from "../testing/createLearner";
import { findFullScans } from "../testing/findFullScans";
import type { SetChange } from "./SetModel";

/**
 * The listener is added after the learner is prepared and before a test writes, so events holds
 * what the test itself caused and can be compared whole.
 */
async function openSets() {
  const learner = await createLearner();
  const { models, userDb, databaseEvents } = learner;
  const { setModel, dirtySetModel } = models;
  const events: DatabaseEvent[] = [];
  databaseEvents.subscribe((event) => events.push(event));
  // A bare write(set) counts as the learner's own edit; a download has to say "remote". The
  // promise rejects when the transaction fails, and a test can wait for that.
  const write = (set: SetChange, source: "local" | "remote" = "local", doNotPublishEvent = false) =>
    userDb.transaction((transaction) => setModel.updateSet(transaction, set, source, { doNotPublishEvent }));
  const getSet = async (setId = ENGLISH) => (await setModel.getSetById(userDb, setId))?.set;
  // Settings become one object keyed by name, so tests need not care about their order. The set
  // has to exist, or the read throws.
  const getSettings = async () =>
    Object.fromEntries((await getSet())!.extraData.map(({ dataName, dataValue }) => [dataName, dataValue]));
  const startUpload = () => dirtySetModel.getDirtySetsForSyncing(userDb, 10);
  // Takes the markSetsAsSynced that came with this very upload, since the data may have changed
  // after it was read. By default it confirms English alone, so other sets in the upload stay
  // unsent.
  const finish = ({ markSetsAsSynced }: Awaited<ReturnType<typeof startUpload>>, setIds = [ENGLISH]) =>
    userDb.transaction((transaction) => markSetsAsSynced(transaction, setIds));
  return { ...learner, setModel, events, write, getSet, getSettings, startUpload, finish };
}

const setting = (dataName: string, dataValue: unknown) => ({ dataName, dataValue });
/**
 * A setting in the form the server sends it. The sync times set it apart from one the learner has
 * just changed.
 */
const downloaded = (dataName: string, dataValue: unknown) => ({
  ...setting(dataName, dataValue),
  createdAt: daysAgo(1),
  updatedAt: daysAgo(1),
  firstSyncedAt: daysAgo(1),
  lastSyncedAt: daysAgo(1),
});
const { SET_VOICE_READER, SET_SAVED_CLIPBOARD, SET_VOICE_HIGH } = SetExtraDataName;

test("sets are found by kind and status, in the order of their names", async () => {
  const { setModel, userDb, getSet } = await openSets();
  const names = async (sets: Promise<{ setList: { setName: string }[] }>) =>
    (await sets).setList.map(({ setName }) => setName);
  expect(await names(setModel.getAllSetsLanguage(userDb))).toEqual(["Chinese", "English", "Favorite Video"]);
  // Favorite Video is in both lists, so the two kinds overlap; Watch later is in this one alone.
  expect(await names(setModel.getAllPlayList(userDb))).toEqual(["Favorite Video", "Watch later"]);
  expect(await names(setModel.getSetsByStatus(userDb, SetStatus.DELETED))).toEqual(["Old clips"]);
  // Unknown ids drop out of the answer instead of failing the call.
  expect(await setModel.setIdsExist(userDb, ["nobody's", CHINESE])).toEqual([CHINESE]);
  expect(await setModel.getLatestSyncTime(userDb)).toEqual(daysAgo(2));
  expect(await getSet("nobody's")).toBeUndefined();
});

test("clip books show their first picture and count clips, neither deleted ones nor markers", async () => {
  const { setModel, userDb } = await openSets();
  const travel = {
    categoryName: "Travel clips",
    categoryImage: "https://example.com/airport.png",
    totalCount: 2,
  };
  // Three clips in two books: Travel clips holds two, which leaves one for Songs. The totals stay
  // the same on a page that shows a single book.
  const all = { totalCategory: 2, totalWord: 3 };
  expect(await setModel.getAllSetsClipBookByStatus(userDb, SetStatus.ACTIVE)).toMatchObject({
    ...all,
    categoryList: [travel, { categoryName: "Songs" }],
  });
  expect((await setModel.getAllSetsClipBookLimit(userDb, SetStatus.ACTIVE, 1)).categoryList).toHaveLength(1);
  const { SORT_BY_COUNT_ASC } = CategorySortType;
  // By rising count Songs (1) comes before Travel clips (2), so a page of one book, after skipping
  // one, holds Travel clips.
  const page = await setModel.getSetsClipBookByStatus(
    userDb,
    VocabularyStatus.ACTIVE,
    SORT_BY_COUNT_ASC,
    1,
    1,
  );
  expect(page).toMatchObject({ ...all, categoryList: [travel] });
});

test("a change of a setting alone is announced once stored, and sent; the server's changes are neither", async () => {
  const { write, events, startUpload, finish } = await openSets();
  // A name and a setting from the server: neither may show up among the events or in the upload
  // below.
  await write(
    { setId: ENGLISH, setName: "Server's", extraData: [downloaded(SET_VOICE_READER, "a")] },
    "remote",
  );
  // A local write that names the set but changes nothing is not announced either.
  await write({ setId: ENGLISH });
  expect(events).toEqual([]);
  await write({ setId: ENGLISH, extraData: [setting(SET_VOICE_READER, "b")] });
  // Kept from the listeners, but still a change to send: Chinese appears in the upload below.
  await write({ setId: CHINESE, setName: "Hanyu" }, "local", true);
  // The write breaks a foreign key and is undone. An event published before the transaction had
  // ended would show up as a second one in the list.
  await expect(write({ setId: "nobody's", setName: "x" })).rejects.toThrow("FOREIGN KEY");
  expect(events).toEqual(["SET_UPDATED_FROM_LOCAL"]);
  const upload = await startUpload();
  expect(upload.setList).toEqual([
    { setId: ENGLISH, extraData: [expect.objectContaining(setting(SET_VOICE_READER, "b"))] },
    { setId: CHINESE, setName: "Hanyu", extraData: [] },
  ]);
  await finish(upload);
  // finish confirmed English alone, so Chinese is still waiting.
  expect((await startUpload()).setList).toMatchObject([{ setId: CHINESE }]);
});

test("a setting changed while its upload is under way is sent again, and no download takes its place", async () => {
  const { write, startUpload, finish, getSettings } = await openSets();
  await write({ setId: ENGLISH, extraData: [setting(SET_VOICE_READER, "first")] });
  const upload = await startUpload();
  // Falls between reading the upload and confirming it. The confirmation speaks for "first" and
  // must not clear the mark under which "second" still waits.
  await write({ setId: ENGLISH, extraData: [setting(SET_VOICE_READER, "second")] });
  await finish(upload);
  // The server's echo of the first upload. Taking it would lose "second", which has not been sent
  // yet.
  await write({ setId: ENGLISH, extraData: [downloaded(SET_VOICE_READER, "first")] }, "remote");
  expect(await getSettings()).toEqual({ [SET_VOICE_READER]: "second" });
  const next = await startUpload();
  expect(next.setList).toMatchObject([{ extraData: [{ dataValue: "second" }] }]);
  // Now the value sent is the value stored, so the mark goes and the next download may replace it.
  await finish(next);
  await write({ setId: ENGLISH, extraData: [downloaded(SET_VOICE_READER, "third")] }, "remote");
  expect(await getSettings()).toEqual({ [SET_VOICE_READER]: "third" });
});

test("settings too long for the server, and those of this device, stay as the learner left them", async () => {
  const { write, startUpload, finish, getSettings } = await openSets();
  const report = jest.fn();
  setFailureReporter(report);
  const long = "x".repeat(60_000);
  const old = { id: "1", fromWeb: false, createdAt: daysAgo(9), updatedAt: daysAgo(9) };
  // Comes first, so that the learner's empty list below replaces clips which the server has too.
  await write({ setId: ENGLISH, extraData: [downloaded(SET_SAVED_CLIPBOARD, [old])] }, "remote");
  await write({
    setId: ENGLISH,
    extraData: [setting(SET_VOICE_READER, long), setting(SET_SAVED_CLIPBOARD, [])],
  });
  // The failure is reported by the time the write is done, before an upload is read. Neither
  // setting is then offered for sending: one is 60,000 characters long, the other belongs to this
  // device.
  expect(report).toHaveBeenCalledTimes(1);
  expect((await startUpload()).setList).toEqual([]);
  // A short setting of the same set still goes out, and alone: the long one does not hold it back.
  await write({ setId: ENGLISH, extraData: [setting(SET_VOICE_HIGH, "short")] });
  const upload = await startUpload();
  expect(upload.setList).toMatchObject([{ extraData: [{ dataName: SET_VOICE_HIGH }] }]);
  await finish(upload);
  // The upload just confirmed held neither of these two, so the server's older values must still
  // be refused.
  const servers = [downloaded(SET_VOICE_READER, "old"), downloaded(SET_SAVED_CLIPBOARD, [old])];
  await write({ setId: ENGLISH, extraData: servers }, "remote");
  expect(await getSettings()).toEqual({
    [SET_VOICE_READER]: long,
    [SET_SAVED_CLIPBOARD]: [],
    [SET_VOICE_HIGH]: "short",
  });
});

test("a broken setting hides neither its set nor the other settings", async () => {
  const { write, userDb, getSettings } = await openSets();
  const report = jest.fn();
  setFailureReporter(report);
  await write({ setId: ENGLISH, extraData: [setting(SET_VOICE_HIGH, "high"), setting(SET_VOICE_READER, 5)] });
  // Plain SQL, to store a value that is not valid JSON: it stops after the opening brace.
  await userDb.executeSql(
    `INSERT INTO wend_set_extra_data (setId, dataName, dataValue, createdAt, updatedAt) VALUES (?, 'setType', '{', 1, 1)`,
    [ENGLISH],
  );
  expect(await getSettings()).toEqual({ [SET_VOICE_HIGH]: "high" });
  // Two broken settings make two reports, counted after a single read.
  expect(report).toHaveBeenCalledTimes(2);
});

test("the set a learner starts with gives way to the one the server has, and is sent whole when it has none", async () => {
  const { userDb, setModel, write, startUpload, getSet } = await openSets();
  const added = (await getSet())!;
  // A copy of the English set under another id. Without sync times it stands for a set the server
  // has not confirmed.
  const start = (setId: string) =>
    userDb.transaction((transaction) =>
      setModel.insertDefaultSet(transaction, { ...added, setId, firstSyncedAt: null, lastSyncedAt: null }),
    );
  await start("known");
  // The default is there first, and the server's set of the same id arrives afterwards and wins.
  await write({ setId: "known", setName: "My English", lastSyncedAt: daysAgo(1) }, "remote");
  await start("new");
  expect(await getSet("known")).toMatchObject({ setName: "My English" });
  const { setList } = await startUpload();
  // The id is still listed, but without fields, so the default's name cannot overwrite "My
  // English" on the server.
  expect(setList.find(({ setId }) => setId === "known")).toEqual({ setId: "known", extraData: [] });
  expect(setList.find(({ setId }) => setId === "new")).toMatchObject({
    setName: "English",
    learningLanguageCode: "en",
  });
});

test("every query finds its rows by an index", async () => {
  const { userDb, setModel, models } = await openSets();
  // The calls go to the database handed to the callback, not to userDb. A model method that is not
  // called here is not covered by the check.
  const scans = await findFullScans(userDb, async (database) => {
    await setModel.getSetById(database, ENGLISH);
    await setModel.getAllSetsLanguage(database);
    await setModel.getAllPlayList(database);
    await setModel.getSetsByStatus(database, SetStatus.ACTIVE);
    await setModel.getSetsLanguageByStatus(database, SetStatus.ACTIVE);
    await setModel.getLatestSyncTime(database);
    await setModel.getAllSetsClipBookByStatus(database, SetStatus.ACTIVE);
    await models.userModel.getUserById(database, "an");
    await models.dirtySetModel.getDirtySetsForSyncing(database, 10);
    await models.dirtyUserModel.getDirtyUserForSyncing(database, "an");
    await models.dirtyVocabularyModel.getDirtyVocabularyListForSyncing(database, 10);
  });
  expect(scans).toEqual([]);
});
