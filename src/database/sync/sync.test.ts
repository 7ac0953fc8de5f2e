/*
 * Runs whole devices against a test server over a simulated network and compares what a learner
 * would see on each of them. For most tests startDevices signs up a new learner and opens a phone
 * and a tablet; the test then edits through the models, breaks a line or hooks into a request or
 * reply, and lets the devices synchronise by turns. The server and its database file serve all
 * tests, while hooks and devices are cleared after each one. The last two tests draw random steps
 * from a seed that stands in their names.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DatabaseSync } from "node:sqlite";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { LessonType } from "@/core/enums/LessonType";
import { SetStatus } from "@/core/enums/SetStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { createDatabasePlatform } from "@/platform/database/index.node";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { network } from "@/platform/network/index.node";
import type { WebArticleResolver } from "@/validation/settingRecords";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { SetBuilder } from "../builders/SetBuilder";
import { VocabularyBuilder } from "../builders/VocabularyBuilder";
import type { UserChange } from "../models/UserModel";
import { VocabularyModel } from "../models/VocabularyModel";
import type { VocabularyChange } from "../models/writeTerms";
import { createSyncDevice, type SyncDevice } from "../testing/createSyncDevice";
import { createTestInternet } from "../testing/createTestInternet";

const internet = createTestInternet();
/**
 * Takes the place of the real reporter, as many tests here cause failures on purpose.
 */
const reports = jest.fn();
let server: TestServer;
/**
 * Counted up for each test, since the server keeps its learners from one test to the next and each
 * needs an address of its own.
 */
let learners = 0;
/**
 * The devices that afterEach has to stop. A test that stops one itself takes it out of this list
 * first, so that it is not stopped twice.
 */
let devices: SyncDevice[] = [];

const folder = mkdtempSync(join(tmpdir(), "sync-"));
/**
 * Can be called again after a server has closed: the new one opens the same file and so still has
 * the data. Its address may differ, which is why the simulated internet is told of it each time.
 */
const startServer = async () => {
  server = await startTestServer({ database: join(folder, "server.db") });
  internet.serverUrl = server.url;
};

beforeAll(startServer);
beforeEach(() => setFailureReporter(reports));
// The hooks go first, so that a device meets none of a finished test's hooks while it is stopping.
// The lines need no reset here, because opening a device connects its name anew.
afterEach(async () => {
  internet.onRequest = () => {};
  internet.onReply = async (_, reply) => reply;
  for (const device of devices) await device.stop();
  devices = [];
});
// The server is closed before the folder goes, because its database file lies in there.
afterAll(async () => {
  internet.close();
  await server.close();
  rmSync(folder, { recursive: true });
});

type WebArticle = Resolved<WebArticleResolver>;

const SET_ID = "me_en_any";
const english = new SetBuilder().build("me", {
  setName: "English",
  learningLanguageCode: "en",
  translatedToLanguageCode: "vi",
});
/**
 * The id serves as the text as well, and the definition is derived from it: "pear" gets the
 * definition "pear 1" with the meaning "the pear". Expected values in the tests rest on this
 * pattern.
 */
const build = (vocabularyId: string) =>
  new VocabularyBuilder().buildCourseReview(
    {
      vocabularyText: vocabularyId,
      definitions: [{ definitionId: `${vocabularyId} 1`, meaning: `the ${vocabularyId}`, source: "user" }],
    },
    vocabularyId,
  );

/**
 * Puts all the words into the English set within one transaction. The origin "local" makes them
 * changes of the learner that wait to be sent.
 */
const add = ({ userDb, models }: SyncDevice, ...ids: string[]) =>
  userDb.transaction((transaction) =>
    models.vocabularyModel.insertMultipleVocabulary(
      transaction,
      ids.map((id) => [build(id), SET_ID]),
      "local",
    ),
  );
/**
 * The undefined argument is the place of a set id, so the word stays in the set that it has.
 */
const edit = ({ userDb, models }: SyncDevice, change: VocabularyChange) =>
  userDb.transaction((transaction) =>
    models.vocabularyModel.updateVocabulary(transaction, change, undefined, "local"),
  );

/** All that a learner can see of the word book, in an order that does not depend on the device. */
async function readWordBook({ userDb, models }: SyncDevice) {
  // The set of each word is read straight from the table and joined to the terms by id further
  // down. Deleted words are still rows, so they turn up in the result with the status DELETED.
  const { rows } = await userDb.executeSql<{ vocabularyId: string; setId: string }>(
    "SELECT vocabularyId, setId FROM wend_vocabulary ORDER BY vocabularyId",
  );
  const ids = rows.map(({ vocabularyId }) => vocabularyId);
  const setIds = new Map(rows.map(({ vocabularyId, setId }) => [vocabularyId, setId]));
  const terms = await models.vocabularyModel.getVocabularyIds(userDb, ids);
  // Times are left out and nested records are cut down to a name or a level, so that two devices
  // can be compared with toEqual. A meaning becomes one string with its definition's id in front,
  // such as "apple 1: the apple".
  return terms
    .map(({ vocabularyId, vocabularyText, vocabularyStatus, level, category, writing, definitions }) => ({
      vocabularyId,
      setId: setIds.get(vocabularyId),
      vocabularyText,
      vocabularyStatus,
      level,
      category: category?.categoryName,
      writing: writing?.level,
      meanings: definitions.map(({ definitionId, meaning }) => `${definitionId}: ${meaning}`),
    }))
    .sort((a, b) => a.vocabularyId.localeCompare(b.vocabularyId));
}

/** A new learner with two devices that both know the word "apple". Small pages let few words fill several. */
async function startDevices(sync = { uploadLimit: 2, downloadLimit: 3 }) {
  learners += 1;
  const { token, user } = await server.signUp(`learner${learners}@example.com`);
  // The device is listed before it starts, so it is stopped after the test even if the start
  // fails. beforeStart gives a test the chance to subscribe before the first round can publish
  // anything. Passing the platform of a stopped device opens that device's data again.
  const open = async (
    name: string,
    platform?: ReturnType<typeof createDatabasePlatform>,
    beforeStart?: (device: SyncDevice) => void,
  ) => {
    const device = await createSyncDevice({
      token,
      userId: user.userId,
      serverUrl: internet.connect(name),
      platform,
      sync,
    });
    devices.push(device);
    beforeStart?.(device);
    await device.start();
    return device;
  };
  // The order matters: the set and "apple" reach the server before the tablet is opened, so the
  // tablet gets them during its own start and both devices begin with the same word.
  const phone = await open("phone");
  await phone.userDb.transaction((transaction) =>
    phone.models.setModel.insertSet(transaction, english, "local"),
  );
  await add(phone, "apple");
  await phone.synchronise();
  return { phone, tablet: await open("tablet"), open, token };
}

const FRENCH_ID = "me_fr_any";

/** One value of each kind that two devices can both change. */
interface Field {
  read(device: SyncDevice): Promise<unknown>;
  write(device: SyncDevice, value: string): Promise<void>;
}

/**
 * Gives undefined where the device does not have the word, which the readers below pass on with
 * optional chaining.
 */
const readTerm = async (device: SyncDevice, id: string) =>
  (await readWordBook(device)).find(({ vocabularyId }) => vocabularyId === id);
const readUser = async ({ models, userDb, userId }: SyncDevice) =>
  (await models.userModel.getUserById(userDb, userId)).user;
const editUser = ({ models, userDb, userId }: SyncDevice, change: Omit<UserChange, "userId">) =>
  userDb.transaction((transaction) =>
    models.userModel.updateUser(transaction, { ...change, userId }, "local"),
  );

/**
 * Built for one word, so that the random test can also aim at words that it has just added. The
 * keys become part of the test names and of the messages on failure.
 */
const getTermFields = (vocabularyId: string): Record<string, Field> => ({
  [`text of ${vocabularyId}`]: {
    read: async (device) => (await readTerm(device, vocabularyId))?.vocabularyText,
    write: (device, vocabularyText) => edit(device, { vocabularyId, vocabularyText }),
  },
  [`meaning of ${vocabularyId}`]: {
    // Takes the first meaning and drops the id before it: "apple 1: the apple" becomes "the
    // apple". A value that contains ": " itself would be cut short, so the values written here
    // have none.
    read: async (device) => (await readTerm(device, vocabularyId))?.meanings[0]?.split(": ")[1],
    write: (device, meaning) =>
      edit(device, { vocabularyId, definitions: [{ definitionId: `${vocabularyId} 1`, meaning }] }),
  },
  [`word book of ${vocabularyId}`]: {
    read: async (device) => (await readTerm(device, vocabularyId))?.category,
    write: (device, categoryName) => edit(device, { vocabularyId, category: { categoryName } }),
  },
});

/**
 * Values that belong to the learner or to the set instead of one word. They have the same shape as
 * the word fields, so the tests can mix both kinds in one table.
 */
const accountFields: Record<string, Field> = {
  "name of a set": {
    read: async ({ models, userDb }) => (await models.setModel.getSetById(userDb, SET_ID))?.set.setName,
    write: ({ models, userDb }, setName) =>
      userDb.transaction((transaction) =>
        models.setModel.updateSet(transaction, { setId: SET_ID, setName }, "local"),
      ),
  },
  "display name": {
    read: async (device) => (await readUser(device))?.displayName,
    write: (device, displayName) => editUser(device, { displayName }),
  },
  setting: {
    read: async (device) =>
      (await readUser(device))?.extraData.find(({ dataName }) => dataName === UserExtraDataName.USER_PHONE)
        ?.dataValue,
    write: (device, dataValue) =>
      editUser(device, { extraData: [{ dataName: UserExtraDataName.USER_PHONE, dataValue }] }),
  },
};

const { SET_WEB_ARTICLE } = SetExtraDataName;
/**
 * A set without this setting counts as one with an empty list, so callers need no case of their
 * own for it.
 */
const readArticles = async ({ models, userDb }: SyncDevice) => {
  const settings = (await models.setModel.getSetById(userDb, SET_ID))?.set.extraData;
  const found = settings?.find(({ dataName }) => dataName === SET_WEB_ARTICLE);
  return (found?.dataValue ?? []) as WebArticle[];
};
/** As a screen does, which changes the list that it shows. */
async function changeArticles(
  { models, userDb }: SyncDevice,
  seen: readonly WebArticle[],
  change: { added?: string; edited?: string; deleted?: string },
) {
  // One time serves the whole change, so a new article has equal times of creation and change,
  // while an edited one keeps its creation time and gets a later updatedAt.
  const now = new Date();
  const added = change.added && { id: change.added, createdAt: now, updatedAt: now };
  const dataValue = [
    ...(added ? [added] : []),
    ...seen
      .filter(({ id }) => id !== change.deleted)
      .map((article) => (article.id === change.edited ? { ...article, updatedAt: now } : article)),
  ];
  // The list that the screen showed goes along with the new one. Without it, an article that
  // arrived after the screen was drawn would look as if the learner had deleted it.
  const extraData = [{ dataName: SET_WEB_ARTICLE, dataValue, seen }];
  // With no event published, the change does not start a round. It waits for the next one, which
  // several tests below rely on.
  const options = { doNotPublishEvent: true };
  await userDb.transaction((transaction) =>
    models.setModel.updateSet(transaction, { setId: SET_ID, extraData }, "local", options),
  );
}
const getArticleIds = async (device: SyncDevice) => (await readArticles(device)).map(({ id }) => id);

/** As the form does, which gives a word that the device knows no second entry. */
async function addWord(device: SyncDevice, vocabularyText: string, meaning: string) {
  // The meaning is part of the id, so two devices that add the same word produce two records, such
  // as "whisk: cái phới" and "whisk: đánh trứng". As these ids contain ": " too, the tests take
  // what follows the last ": " of a meaning.
  const id = `${vocabularyText}: ${meaning}`;
  const word = { ...build(id), vocabularyText, definitions: [{ ...build(id).definitions[0]!, meaning }] };
  await device.userDb.transaction((transaction) =>
    device.models.vocabularyModel.insertVocabulary(transaction, word, SET_ID, "local"),
  );
}
/**
 * Unlike readWordBook, it passes over deleted words, so a test can count how many living entries a
 * text has.
 */
const findWords = async (device: SyncDevice, text: string) =>
  (await readWordBook(device)).filter(
    ({ vocabularyText, vocabularyStatus }) =>
      vocabularyText === text && vocabularyStatus !== VocabularyStatus.DELETED,
  );

/**
 * One round is not enough: with phone and tablet in this order, the phone has finished before the
 * tablet sends anything, and fetches the tablet's changes in the second round. Each
 * synchronisation has to succeed, so use this with lines that are up.
 */
async function exchange(...devices: SyncDevice[]) {
  for (let round = 0; round < 2; round++)
    for (const device of devices) expect(await device.synchronise()).toBe(true);
}

test("words that are added and deleted on one device appear and go on the other", async () => {
  const { phone, tablet } = await startDevices();
  expect(await readWordBook(tablet)).toMatchObject([
    { vocabularyId: "apple", meanings: ["apple 1: the apple"] },
  ]);
  await add(tablet, "pear");
  await edit(tablet, { vocabularyId: "apple", vocabularyStatus: VocabularyStatus.DELETED });
  await exchange(tablet, phone);
  // Deletion is a status that travels like any other edit, so "apple" is still there as a record
  // and comes first in the order of ids.
  expect(await readWordBook(phone)).toMatchObject([
    { vocabularyStatus: "DELETED" },
    { vocabularyId: "pear" },
  ]);
});

test("the meanings of a new word keep their order on the next device", async () => {
  const { phone, tablet } = await startDevices();
  const pear = build("pear");
  // The ids are out of alphabetical order on purpose: if a device sorted the meanings by id, the
  // result would be a, b, c, d and the test would fail.
  const definitions = ["c", "a", "d", "b"].map((definitionId) => ({ ...pear.definitions[0]!, definitionId }));
  await phone.userDb.transaction((transaction) =>
    phone.models.vocabularyModel.insertMultipleVocabulary(
      transaction,
      [[{ ...pear, definitions }, SET_ID]],
      "local",
    ),
  );
  await exchange(phone, tablet);
  // Index 1 is "pear", since "apple" sorts before it. The first character of "c: the pear" is the
  // definition's id.
  expect((await readWordBook(tablet))[1]?.meanings.map((meaning) => meaning[0])).toEqual([
    "c",
    "a",
    "d",
    "b",
  ]);
});

test("offline changes to different parts of a word both survive, and of one part the same one on both", async () => {
  const { phone, tablet } = await startDevices();
  for (const name of ["phone", "tablet"]) internet.connect(name, "down");
  const change = { vocabularyId: "apple" };
  const createdAt = new Date();
  const skill = { disabled: false, lastWrittenAt: createdAt, createdAt, updatedAt: createdAt };
  // Level, category, writing and meaning are each changed on one device alone and must all
  // survive. The text is changed on both, so one of the two has to give way.
  await edit(phone, { ...change, level: 3, category: { categoryName: "Fruit" } });
  await edit(phone, { ...change, vocabularyText: "apple (phone)" });
  await edit(tablet, { ...change, writing: { ...skill, level: 5 }, vocabularyText: "apple (tablet)" });
  await edit(tablet, { ...change, definitions: [{ definitionId: "apple 1", meaning: "quả táo" }] });
  expect(await phone.synchronise()).toBe(false);
  for (const name of ["phone", "tablet"]) internet.connect(name);
  await exchange(phone, tablet);
  const [apple] = await readWordBook(phone);
  // The text is not named here, because either device's may win. The comparison that follows
  // demands that both devices show the same one.
  expect(apple).toMatchObject({ level: 3, category: "Fruit", writing: 5, meanings: ["apple 1: quả táo"] });
  expect(await readWordBook(tablet)).toEqual([apple]);
});

test("a word whose upload was not answered does not undo what another device has made of it since", async () => {
  const { phone, tablet } = await startDevices();
  // The server stores the word but the phone does not hear of it, so the phone still counts it as
  // unsent and will send it a second time after the tablet has changed it.
  internet.connect("phone", "losing answers to uploads");
  await add(phone, "pear");
  expect(await phone.synchronise()).toBe(false);
  await tablet.synchronise();
  await edit(tablet, { vocabularyId: "pear", level: 4 });
  await tablet.synchronise();
  internet.connect("phone");
  await exchange(phone, tablet);
  // "pear" is at index 1, behind "apple". Were the repeated upload taken for a new edit, the level
  // that the tablet has set would be gone.
  for (const device of [phone, tablet]) expect((await readWordBook(device))[1]).toMatchObject({ level: 4 });
});

test.each(Object.entries({ ...getTermFields("apple"), ...accountFields }))(
  "a change whose answer was lost does not undo its correction on another device: %s",
  async (_, { read, write }) => {
    const { phone, tablet } = await startDevices();
    // Settles everything first, so that the write that follows is the one change whose answer gets
    // lost.
    await exchange(phone, tablet);
    internet.connect("phone", "losing answers to uploads");
    await write(phone, "first");
    expect(await phone.synchronise()).toBe(false);
    await tablet.synchronise();
    // Proves that the upload did reach the server, although the phone has just counted it as
    // failed. Without that, the test would not cover a repeated upload.
    expect(await read(tablet)).toBe("first");
    await write(tablet, "corrected");
    await tablet.synchronise();

    internet.connect("phone");
    // The phone goes first: it repeats "first" while the server already holds "corrected", and the
    // tablet then shows whether the repetition has done any harm.
    await phone.synchronise();
    await tablet.synchronise();
    expect([await read(phone), await read(tablet)]).toEqual(["corrected", "corrected"]);
  },
);

test("what was never sent outlives another device's record of the same id", async () => {
  const { phone, tablet } = await startDevices();
  const french = { ...english, setId: FRENCH_ID, learningLanguageCode: "fr" };
  /** A place in a video, a language and a word book's marker have the same id on all devices. */
  const store = ({ userDb, models }: SyncDevice, value: string) =>
    userDb.transaction((transaction) => {
      // The set, the word and its category all carry the same value, so one string tells for each
      // of the three whose record has won.
      models.setModel.insertSet(transaction, { ...french, setName: value }, "local");
      const place = {
        ...build("place"),
        vocabularyText: value,
        category: { ...times, categoryName: value, categoryImage: null },
      };
      models.vocabularyModel.insertVocabulary(transaction, place, SET_ID, "local");
    });
  // Stands below the function that uses it, which works because store is not called before this
  // line has run.
  const times = { createdAt: new Date(), updatedAt: new Date(), firstSyncedAt: null, lastSyncedAt: null };
  const read = async (device: SyncDevice) => {
    const place = await readTerm(device, "place");
    const language = await device.models.setModel.getSetById(device.userDb, FRENCH_ID);
    return [place?.vocabularyText, place?.category, language?.set.setName];
  };
  // Here the upload itself fails, other than with a lost answer: the server has none of it, so the
  // phone's records are true changes when they go out at last.
  internet.connect("phone", "failing at uploads");
  await store(phone, "0:32");
  await phone.synchronise();
  await store(tablet, "0:05");
  await tablet.synchronise();
  internet.connect("phone");
  await exchange(phone, tablet);
  // The phone wrote first but its upload arrives last. It has not seen "0:05" and still holds
  // unsent edits, so its "0:32" stays, and the tablet takes it over.
  expect(await read(phone)).toEqual(["0:32", "0:32", "0:32"]);
  expect(await read(tablet)).toEqual(await read(phone));
});

test("the set that a device begins with by itself does not undo what another has made of it", async () => {
  const { phone, tablet } = await startDevices();
  await exchange(phone, tablet);
  const french = { ...english, setId: FRENCH_ID, setName: "French" };
  // Holds back the tablet's answer, which was made before the phone's set existed, until that set
  // is on the server. The hook removes itself before anything else, because the phone's own
  // synchronisation passes through here too and would otherwise start the same work again.
  internet.onReply = async (path, reply) => {
    if (!path.endsWith("/download-sets")) return reply;
    internet.onReply = async (_, later) => later;
    // The tablet has just been told that there is none.
    const archived = { ...french, setName: "Français", setStatus: SetStatus.ARCHIVED };
    await phone.userDb.transaction((transaction) =>
      phone.models.setModel.insertSet(transaction, archived, "local"),
    );
    await phone.synchronise();
    return reply;
  };
  // insertDefaultSet is what is under test: a set made by the device itself has to yield to one
  // that a learner has edited, though both have the same id.
  await tablet.userDb.transaction((transaction) =>
    tablet.models.setModel.insertDefaultSet(transaction, french),
  );
  await exchange(tablet, phone);
  for (const { models, userDb } of [phone, tablet])
    expect((await models.setModel.getSetById(userDb, FRENCH_ID))?.set).toMatchObject({
      setName: "Français",
      setStatus: "ARCHIVED",
    });
});

test("articles that are kept on one device stay when another keeps its own, and deleted ones stay deleted", async () => {
  const { phone, tablet } = await startDevices();
  const change = async (device: SyncDevice, ...[changed]: [Parameters<typeof changeArticles>[2]]) =>
    changeArticles(device, await readArticles(device), changed);
  await change(phone, { added: "old" });
  await exchange(phone, tablet);

  // They wait for the next start, and so does the phone's.
  await change(phone, { added: "from the phone" });
  // Neither device knows of the other's article yet, and the tablet also removes "old", which the
  // phone still has in its list.
  await change(tablet, { added: "from the tablet" });
  await change(tablet, { deleted: "old" });
  await tablet.synchronise();
  // A change of a set sends the list of articles, too, without a round of its own.
  const completed = waitFor(phone, ActionType.SYNC__SYNC_COMPLETED);
  await accountFields["name of a set"]!.write(phone, "My English");
  // The promise was made before the edit, so the end of the round cannot be missed even if it
  // comes quickly.
  await completed;
  await tablet.synchronise();
  for (const device of [phone, tablet])
    expect(await getArticleIds(device)).toEqual(["from the tablet", "from the phone"]);

  // A screen may still show what was there before a download.
  const seen = await readArticles(phone);
  await change(tablet, { added: "late" });
  await exchange(tablet, phone);
  // seen holds the articles of the tablet and the phone, but not "late". The list that is written
  // therefore contains the phone's article alone, and just seen shows that "late" was not deleted
  // by the learner.
  await changeArticles(phone, seen, { deleted: "from the tablet" });
  await exchange(phone, tablet);
  for (const device of [phone, tablet])
    expect((await getArticleIds(device)).sort()).toEqual(["from the phone", "late"]);
});

test("an article that was deleted during its upload, or after one without an answer, does not come back", async () => {
  const { phone, tablet } = await startDevices();
  await changeArticles(phone, [], { added: "a" });
  const seen = await readArticles(phone);
  // First case: the server has "a" but the phone does not know it. The deletion must be sent all
  // the same, although to the phone the article looks as if it had never left.
  internet.connect("phone", "losing answers to uploads");
  expect(await phone.synchronise()).toBe(false);
  await changeArticles(phone, seen, { deleted: "a" });
  internet.connect("phone");
  await exchange(phone, tablet);
  expect(await getArticleIds(tablet)).toEqual([]);

  // Second case: "b" is deleted while the answer to its upload is still on its way. When that
  // answer arrives, the phone must not take the list that it sent for the one that it has now.
  internet.onReply = async (path, reply) => {
    if (!path.endsWith("/upload-sets")) return reply;
    internet.onReply = async (_, later) => later;
    await changeArticles(phone, await readArticles(phone), { deleted: "b" });
    return reply;
  };
  await changeArticles(phone, [], { added: "b" });
  await phone.synchronise();
  await exchange(phone, tablet);
  for (const device of [phone, tablet]) expect(await getArticleIds(device)).toEqual([]);

  await changeArticles(phone, [], { added: "c" });
  await exchange(phone, tablet);
  // Third case: both devices know "c" already. The answer to an edit of it is lost, and then it is
  // deleted, so the copy on the server is newer than the one that the phone last heard of.
  internet.connect("phone", "losing answers to uploads");
  await changeArticles(phone, await readArticles(phone), { edited: "c" });
  expect(await phone.synchronise()).toBe(false);
  await changeArticles(phone, await readArticles(phone), { deleted: "c" });
  internet.connect("phone");
  await exchange(phone, tablet);
  for (const device of [phone, tablet]) expect(await getArticleIds(device)).toEqual([]);
});

test.each(["up", "failing at uploads"] as const)(
  "a word that two devices add becomes one, with the meanings and the reviews of both, also over a line that is %s",
  async (link) => {
    const { phone, tablet } = await startDevices();
    internet.connect("phone", link);
    internet.connect("tablet", "down");
    // The tablet is cut off while it adds its word, so it cannot see that the phone has the same
    // one. Its entry gets a star and a level, to show whether a join keeps them.
    await addWord(tablet, "whisk", "đánh trứng");
    await edit(tablet, {
      vocabularyId: "whisk: đánh trứng",
      vocabularyStatus: VocabularyStatus.STARED,
      level: 3,
    });
    await addWord(phone, "whisk", "cái phới");
    // The result is not checked, because it depends on the line: with "up" the phone's word is on
    // the server now, with "failing at uploads" it goes out in the exchange below.
    await phone.synchronise();
    for (const name of ["phone", "tablet"]) internet.connect(name);
    await exchange(phone, tablet);
    const [word, ...others] = await findWords(phone, "whisk");
    expect(others).toEqual([]);
    // The id is that of the phone, whose word reaches the server first in both cases, while star
    // and level come from the tablet's entry.
    expect(word).toMatchObject({
      vocabularyId: "whisk: cái phới",
      vocabularyStatus: VocabularyStatus.STARED,
      level: 3,
    });
    expect(word?.meanings.map((meaning) => meaning.split(": ").at(-1))).toEqual(["cái phới", "đánh trứng"]);
    expect(await findWords(tablet, "whisk")).toEqual([word]);
  },
);

test("new words are sent although the server fails to tell of others", async () => {
  const { phone, tablet } = await startDevices();
  // Every download of words is answered with an error, so the round as a whole fails. The upload
  // in the same round has to go through nevertheless.
  internet.onReply = async (path, reply) =>
    path.endsWith("/download-vocabulary") ? Response.json({}, { status: 500 }) : reply;
  await add(phone, "pear");
  expect(await phone.synchronise()).toBe(false);
  internet.onReply = async (_, reply) => reply;
  await tablet.synchronise();
  // The two words are "apple" and "pear".
  expect(await readWordBook(tablet)).toHaveLength(2);
});

test("a set that is made in the middle of an upload reaches the server before its words", async () => {
  const { phone, tablet } = await startDevices();
  const spanish = { ...english, setId: "me_es_any", setName: "Spanish", learningLanguageCode: "es" };
  internet.onReply = async (path, reply) => {
    if (!path.endsWith("/upload-vocabulary")) return reply;
    internet.onReply = async (_, later) => later;
    // Waits until the new set has asked for a task of its own before the answer is let through.
    // The upload therefore goes on at a moment when the request is known to have been made.
    const asked = waitFor(phone, ActionType.SYNC__ADD_SYNC_TASK);
    await phone.userDb.transaction((transaction) => {
      phone.models.setModel.insertSet(transaction, spanish, "local");
      phone.models.vocabularyModel.insertVocabulary(transaction, build("pera"), spanish.setId, "local");
    });
    await asked;
    return reply;
  };
  const completed = waitFor(phone, ActionType.SYNC__SYNC_COMPLETED);
  // Three words with a page size of two need more than one page, so the upload still has work left
  // when the hook adds the Spanish set and its word.
  await add(phone, "pear", "plum", "quince");
  expect(await completed).toMatchObject({ hasFailed: false });
  await tablet.synchronise();
  expect(await readTerm(tablet, "pera")).toMatchObject({ setId: spanish.setId });
});

test("the store tells whether the last round has left anything unsent", async () => {
  const { phone } = await startDevices();
  // Gives two answers side by side: whether the last round failed, and whether changes are still
  // waiting. The expected pairs below are in this order.
  const synchronise = async () => {
    await phone.synchronise();
    const { hasUnsent } = await phone.ask(ActionType.SYNC__CHECK_UNSENT);
    return [phone.rootStore.syncStore.hasFailed, hasUnsent];
  };
  internet.connect("phone", "down");
  await add(phone, "pear");
  expect(await synchronise()).toEqual([true, true]);
  internet.connect("phone");
  expect(await synchronise()).toEqual([false, false]);
  // The server takes no word without a text.
  await edit(phone, { vocabularyId: "pear", vocabularyText: "" });
  expect(await synchronise()).toEqual([true, true]);
});

test("while the session has expired nothing is sent, and what has waited goes out with the next token", async () => {
  const { phone, tablet } = await startDevices();
  const requests = jest.fn();
  // Set after startDevices, so the mock counts no request from the setup.
  internet.onRequest = requests;
  phone.bus.publish(createAction(ActionType.USER__SESSION_EXPIRED));
  await add(phone, "pear");
  expect(await phone.synchronise()).toBe(false);
  expect(requests).not.toHaveBeenCalled();

  const completed = waitFor(phone, ActionType.SYNC__SYNC_COMPLETED);
  // Nothing calls synchronise here: the new token alone has to bring about the round that sends
  // "pear".
  phone.bus.publish(createAction(ActionType.USER__SESSION_RENEWED));
  await completed;
  await tablet.synchronise();
  expect(await readWordBook(tablet)).toHaveLength(2);
});

test("a device with less learning time does not lower that of the account", async () => {
  const { phone, tablet } = await startDevices();
  await editUser(phone, { timeLearning: 90_000 });
  await phone.synchronise();
  const completed = waitFor(tablet, ActionType.SYNC__SYNC_COMPLETED);
  // The tablet has not yet heard of the 90,000 when it changes the name. Sending its user must not
  // replace the larger learning time by its own.
  await editUser(tablet, { displayName: "An" });
  await completed;
  await tablet.synchronise();
  // Written as a number of milliseconds, the time is read back as a Date of the same value.
  expect((await readUser(tablet))?.timeLearning).toEqual(new Date(90_000));
});

test("a server that dies in the middle of a large upload leaves nothing lost or doubled", async () => {
  const { phone, tablet } = await startDevices({ uploadLimit: 100, downloadLimit: 500 });
  let uploads = 0;
  let death: Promise<void> | undefined;
  // 2000 words in pages of 100 make 20 uploads, so the ninth falls in the middle. The hook cannot
  // wait for the server to close, so it keeps the promise for later.
  internet.onRequest = (path) => {
    if (path.endsWith("/upload-vocabulary") && ++uploads === 9) death = server.close();
  };
  const ids = Array.from({ length: 2000 }, (_, index) => `word ${index}`);
  await add(phone, ...ids);
  expect(await phone.synchronise()).toBe(false);
  // The old server has to be closed completely before a new one opens the same file.
  await death;
  internet.onRequest = () => {};
  await startServer();
  await exchange(phone, tablet);
  const wordBook = await readWordBook(tablet);
  // Equal lists show both that no word is missing and that none came twice. The expected ids are
  // sorted with localeCompare, as readWordBook does it.
  expect(wordBook.map(({ vocabularyId }) => vocabularyId)).toEqual(
    ["apple", ...ids].sort((a, b) => a.localeCompare(b)),
  );
  expect(await readWordBook(phone)).toEqual(wordBook);
});

test("malformed records stop no others, even where they fill a page, and come once they can be read", async () => {
  const { phone, tablet } = await startDevices();
  const getIds = async () => (await readWordBook(tablet)).map(({ vocabularyId }) => vocabularyId);
  // Four words, one more than a download page of three holds, so that unreadable records can fill
  // a whole page.
  const bad = ["bad 1", "bad 2", "bad 3", "bad 4"];
  await add(phone, ...bad, "pear");
  for (const vocabularyId of bad) await edit(phone, { vocabularyId, vocabularyText: "" });
  await phone.synchronise();
  await tablet.synchronise();
  expect(await getIds()).toEqual(["apple", "pear"]);
  for (const vocabularyId of bad) await edit(phone, { vocabularyId, vocabularyText: vocabularyId });

  await phone.synchronise();
  server.wait(1);
  // Sent after the four, so the tablet has to get past a full page of records that it cannot read
  // in order to reach it.
  await add(phone, "plum");
  await phone.synchronise();
  // Opens the server's own file beside the running server, to give the records a status that no
  // device here could have sent.
  const database = new DatabaseSync(join(folder, "server.db"));
  const changeStatus = (status: string) =>
    database
      .prepare(
        "UPDATE syncedRecord SET document = json_set(document, '$.vocabularyStatus', ?) WHERE id LIKE 'bad%'",
      )
      .run(status);
  changeStatus("NOT YET INVENTED");
  // Setting records aside is no failure: the round counts as successful, and the readable "plum"
  // arrives.
  expect(await tablet.synchronise()).toBe(true);
  expect(await getIds()).toEqual(["apple", "pear", "plum"]);
  changeStatus(VocabularyStatus.ACTIVE);
  database.close();
  // The records are good again, but the tablet has noted that the present version could not read
  // them, so it does not ask for them in this round.
  await tablet.synchronise();
  expect(await getIds()).toEqual(["apple", "pear", "plum"]);
  // As if an older version of the app had noted them.
  await tablet.userDb.executeSql("UPDATE wend_incompatible_vocabulary SET lastTriedCommonVersion = '0000'");
  // The noted version "0000" is less than the current "0001", compared as text, so the four are
  // now fetched again.
  await tablet.synchronise();
  expect(await getIds()).toEqual(["apple", ...bad, "pear", "plum"]);
});

test("a set that cannot be read costs no other set its words, and its own come with it", async () => {
  const { phone, open } = await startDevices();
  const french = { ...english, setId: FRENCH_ID, learningLanguageCode: "fr" };
  const pomme = [build("pomme"), french.setId] as const;
  await phone.userDb.transaction((transaction) => {
    phone.models.setModel.insertSet(transaction, french, "local");
    phone.models.vocabularyModel.insertMultipleVocabulary(transaction, [pomme], "local");
  });
  await phone.synchronise();
  const database = new DatabaseSync(join(folder, "server.db"));
  const changeStatus = (status: string) =>
    database
      .prepare(
        "UPDATE syncedRecord SET document = json_set(document, '$.setStatus', ?) WHERE kind = 'set' AND id = ?",
      )
      .run(status, french.setId);
  // Done before the laptop is opened, so the laptop meets the unreadable set in its very first
  // download.
  changeStatus("NOT YET INVENTED");
  const laptop = await open("laptop");
  const getIds = async () => (await readWordBook(laptop)).map(({ vocabularyId }) => vocabularyId);
  // "pomme" is missing because its set could not be read, while the words of the other set are
  // there.
  expect(await getIds()).toEqual(["apple"]);
  changeStatus("ACTIVE");
  database.close();
  // As if an older version of the app had noted it.
  await laptop.userDb.executeSql("UPDATE wend_incompatible_set SET lastTriedCommonVersion = '0000'");
  await laptop.synchronise();
  // The word itself was not touched, so it has to come along once its set can be read.
  expect(await getIds()).toEqual(["apple", "pomme"]);
});

test("damaged values keep nothing else from being shown and sent, and the account's take their place", async () => {
  const { phone, tablet, open } = await startDevices();
  const { setModel, vocabularyModel, userModel } = phone.models;
  await tablet.userDb.transaction((transaction) => {
    // These two values are the account's good copies, which are to replace the damaged ones on the
    // phone at the end.
    const archived = { setId: SET_ID, setStatus: SetStatus.ARCHIVED };
    tablet.models.setModel.updateSet(transaction, archived, "local");
    const starred = { vocabularyId: "apple", vocabularyStatus: VocabularyStatus.STARED };
    tablet.models.vocabularyModel.updateVocabulary(transaction, starred, undefined, "local");
  });
  await exchange(tablet, phone);
  internet.connect("phone", "down");
  await add(phone, "pear", "plum");
  // The phone's own status will be damaged before it is sent, and its level will not, so the test
  // can tell which part of an unsent edit survives.
  await edit(phone, { vocabularyId: "apple", vocabularyStatus: VocabularyStatus.IGNORED, level: 4 });
  await phone.userDb.transaction((transaction) =>
    setModel.updateSet(transaction, { setId: SET_ID, setName: "My English" }, "local"),
  );
  // Goes past the models, which would not write such values: unknown statuses, a date that is none
  // and a list of word classes that breaks off. The last one spares "apple 1" and hits the
  // definitions of "pear" and "plum".
  for (const damage of [
    "UPDATE wend_user SET userStatus = '?'",
    "UPDATE wend_set SET setStatus = '?', createdAt = 'x'",
    "UPDATE wend_vocabulary SET vocabularyStatus = '?' WHERE vocabularyId = 'apple'",
    "UPDATE wend_definition SET wordClasses = '[' WHERE definitionId != 'apple 1'",
  ])
    await phone.userDb.executeSql(damage);
  devices.splice(devices.indexOf(phone), 1);
  await phone.stop();

  // Opens the same databases again, now damaged. The screens' queries must still return the user,
  // the set and the words.
  const { userDb, userId, synchronise } = await open("phone", phone.platform);
  expect((await userModel.getUserById(userDb, userId)).user).toMatchObject({ userId });
  expect((await setModel.getAllSetsLanguage(userDb)).setList).toMatchObject([{ setName: "My English" }]);
  expect(await vocabularyModel.getVocabularyIds(userDb, ["apple", "pear"])).toHaveLength(2);
  internet.connect("phone");
  // The cast is enough because exchange uses nothing of a device but synchronise.
  await exchange({ synchronise } as SyncDevice, tablet);
  // For "apple" the star comes from the account, as the phone's own status was destroyed, while
  // the level of 4 was intact and has been sent.
  expect(await readWordBook(tablet)).toMatchObject([
    { vocabularyId: "apple", vocabularyStatus: "STARED", level: 4 },
    { vocabularyId: "pear", meanings: ["pear 1: the pear"] },
    { vocabularyId: "plum", meanings: ["plum 1: the plum"] },
  ]);
  const { set } = (await setModel.getSetById(userDb, SET_ID))!;
  expect(set).toMatchObject({ setName: "My English", setStatus: "ARCHIVED" });
});

/**
 * Subscribes as soon as it is called, so call it before the change whose outcome is awaited. It
 * resolves with the payload of the first action of that type and then listens no more.
 */
const waitFor = <Type extends ActionType>(device: SyncDevice, type: Type) =>
  new Promise<PayloadOf<Type>>((resolve) => {
    device.bus.subscribe(once(type, resolve));
  });

test("changes travel by themselves, and those made offline as soon as the network is back", async () => {
  const { phone, tablet } = await startDevices();
  await exchange(phone, tablet);
  let completed = waitFor(phone, ActionType.SYNC__SYNC_COMPLETED);
  await add(phone, "pear");
  // The phone has nothing to redraw, since the word is its own. A true here would mean that it
  // took its own upload for somebody else's change.
  expect(await completed).toEqual({ needUpdateMyLibraryScreen: false, hasFailed: false });
  // Before it is sent, the server gives back the one that was sent last.
  completed = waitFor(phone, ActionType.SYNC__SYNC_COMPLETED);
  await add(phone, "quince");
  expect(await completed).toEqual({ needUpdateMyLibraryScreen: false, hasFailed: false });

  completed = waitFor(tablet, ActionType.SYNC__SYNC_COMPLETED);
  // Coming back to the foreground is what starts a round on the tablet, with no edit of its own.
  // It brings words of the phone, so this time there is news.
  lifecycle.setState("background");
  lifecycle.setState("foreground");
  expect(await completed).toEqual({ needUpdateMyLibraryScreen: true, hasFailed: false });
  expect(await readWordBook(tablet)).toHaveLength(3);

  network.setState({ isConnected: false, isExpensive: false });
  // Offline, the edit leads to a stop instead of a completed round. Waiting for it makes sure that
  // the phone has tried before the network returns.
  const stopped = waitFor(phone, ActionType.SYNC__STOP);
  await add(phone, "plum");
  await stopped;
  completed = waitFor(phone, ActionType.SYNC__SYNC_COMPLETED);
  network.setState({ isConnected: true, isExpensive: false });
  await completed;
  await tablet.synchronise();
  expect(await readWordBook(tablet)).toHaveLength(4);
});

test("settings reach the other device, and lesson results the server", async () => {
  const { phone, tablet, token } = await startDevices();
  const { models, userDb } = phone;
  const { userId } = phone;
  // Three good answers make the total of 3, which is looked for in the heat map at the end.
  const counts = { poorCount: 0, fairCount: 0, goodCount: 3, greatCount: 0, superbCount: 0, totalCount: 3 };
  const result = { lessonResultId: "r1", setId: SET_ID, lessonType: LessonType.WRITING, ...counts };
  const extraData = [{ dataName: UserExtraDataName.USER_NATIVE_LANGUAGE, dataValue: "vi" }];
  await userDb.transaction((transaction) => {
    models.userModel.updateUser(transaction, { userId, displayName: "An", extraData }, "local");
    models.lessonResultModel.insertLessonResult(transaction, { ...result, createdAt: new Date() });
  });
  await exchange(phone, tablet);
  expect((await tablet.models.userModel.getUserById(tablet.userDb, userId)).user).toMatchObject({
    displayName: "An",
    extraData,
  });
  // Empty because results are deleted from the device once they are synced.
  expect(await models.lessonResultModel.getLessonResults(userDb, 10)).toEqual([]);
  const day = 24 * 60 * 60 * 1000;
  // From a day ago until a day from now, so the result just made lies inside the range whatever
  // the time of day.
  const [startDate, endDate] = [-day, day].map((time) => new Date(Date.now() + time).toISOString());
  const path = `GET /api/get-heat-map-data?startDate=${startDate}&endDate=${endDate}`;
  expect((await server.call(path, { token })).body.data).toContain(3);
});

test("screens hear of new words though another task keeps failing", async () => {
  const { phone, tablet } = await startDevices();
  await add(phone, "pear");
  await phone.synchronise();
  // Breaks the work on the user for the tablet alone. Its round then has to report both things at
  // once: a failure, and news for the screens.
  jest.spyOn(tablet.models.userModel, "getUserById").mockRejectedValue(new Error("The row is damaged."));
  const completed = waitFor(tablet, ActionType.SYNC__SYNC_COMPLETED);
  // Not awaited, because the test looks at the action that the round publishes, not at its result.
  void tablet.synchronise();
  expect(await completed).toEqual({ needUpdateMyLibraryScreen: true, hasFailed: true });
  expect(await readWordBook(tablet)).toHaveLength(2);
});

test("a start stores no word again and tells of no news, unless one has changed meanwhile", async () => {
  const { phone, tablet, open } = await startDevices();
  const restart = async (device: SyncDevice) => {
    devices.splice(devices.indexOf(device), 1);
    await device.stop();
    // Spies on the prototype, because the model of the reopened device does not exist yet.
    const stored = jest.spyOn(VocabularyModel.prototype, "updateMultipleVocabulary");
    const rounds: boolean[] = [];
    const next = await open("tablet", device.platform, ({ bus }) =>
      bus.subscribe(
        on(ActionType.SYNC__SYNC_COMPLETED, (round) => rounds.push(round.needUpdateMyLibraryScreen)),
      ),
    );
    // Counted as soon as the start is over, so it covers what the start itself has stored and
    // announced.
    const outcome = { writes: stored.mock.calls.length, hasNews: rounds.includes(true) };
    stored.mockRestore();
    return { next, outcome };
  };
  const { next, outcome } = await restart(tablet);
  expect(outcome).toEqual({ writes: 0, hasNews: false });

  // Keeps the running tablet from fetching the change before the restart. Opening it again
  // connects the line, so the start is what brings the new level.
  internet.connect("tablet", "down");
  await edit(phone, { vocabularyId: "apple", level: 4 });
  await exchange(phone);
  const changed = await restart(next);
  expect(changed.outcome.hasNews).toBe(true);
  expect(await readTerm(changed.next, "apple")).toMatchObject({ level: 4 });
});

test("nothing is sent in the name of the learner who was signed in before", async () => {
  const { phone, token, open } = await startDevices();
  const { userId } = phone;
  await add(phone, "pear");
  await phone.stop();
  devices.splice(devices.indexOf(phone), 1);

  const requests = jest.fn();
  internet.onRequest = requests;
  const serverUrl = internet.connect("phone");
  // Made but not started, so that the stored session can be given to another learner before the
  // device looks at it.
  const later = await createSyncDevice({ token, userId, serverUrl, platform: phone.platform });
  devices.push(later);
  const storeSession = (owner: string) =>
    later.database
      .getDb("shared")
      .transaction((transaction) => later.models.sessionModel.upsertUserId(transaction, owner));
  await storeSession("an earlier learner");
  const readOwner = jest.spyOn(later.models.sessionModel, "getUserId");
  const started = later.start();
  // It looks again only when it has turned down what it found.
  await until(() => readOwner.mock.calls.length > 1);
  await whenIdle();
  expect(requests).not.toHaveBeenCalled();
  internet.onRequest = () => {};
  // With the right owner stored, the start that has been waiting goes on by itself, and the laptop
  // then finds "pear" on the server.
  await storeSession(userId);
  expect(await started).toBe(true);
  expect(await readWordBook(await open("laptop"))).toHaveLength(2);
});

test("an upload that is under way when the next learner signs in does not go on in their name", async () => {
  const { phone } = await startDevices();
  const next = await server.signUp("next@example.com");
  internet.onReply = async (path, reply) => {
    if (!path.endsWith("/upload-vocabulary")) return reply;
    // The session changes hands while the first page is still unanswered, so whatever the phone
    // sent from here on would carry the next learner's token.
    await phone.database.getDb("shared").transaction((transaction) => {
      phone.models.sessionModel.upsertUserId(transaction, next.user.userId);
      phone.models.sessionModel.upsertAccessToken(transaction, next.token);
    });
    // Installed after the first upload was sent, so the mock counts just what follows it. It is
    // declared below, but this hook does not run before then.
    internet.onRequest = requests;
    // A refused page is sent again in halves.
    return Response.json({}, { status: 413 });
  };
  const requests = jest.fn();
  await add(phone, "pear", "plum");
  await phone.synchronise();
  expect(requests).not.toHaveBeenCalled();
  // The words were not sent, but neither are they lost: they wait on the phone.
  expect(await phone.ask(ActionType.SYNC__CHECK_UNSENT)).toEqual({ hasUnsent: true });
});

/**
 * Set SEED to the number in the name of a failed test to draw the same random steps again; without
 * it each run picks a new one.
 */
const seed = Number(process.env.SEED ?? Math.floor(Math.random() * 1e6));
/**
 * Each call derives the next state from the last, and the mask keeps it from being negative, so
 * the result lies between 0 and limit - 1. The lowest bits of such a state repeat after few calls,
 * so eight are dropped. With a seed of 1 the first state is 1103527590, which gives 4310654
 * without those bits, and random(10) returns 4. For a limit of 0 the result is NaN.
 */
function createRandom() {
  let state = seed;
  return (limit: number) => {
    state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff;
    return (state >> 8) % limit;
  };
}

test(`random edits, disconnections and restarts end with equal word books, and undo no edit (SEED=${seed})`, async () => {
  const random = createRandom();
  const { phone, tablet, open } = await startDevices();
  // Look a device up here instead of using phone or tablet: a restart during the test puts a new
  // object in its place.
  const pair: Record<string, SyncDevice> = { phone, tablet };
  const known = ["apple"];
  const setIds = [SET_ID, FRENCH_ID];
  await phone.userDb.transaction((transaction) =>
    phone.models.setModel.insertSet(transaction, { ...english, setId: FRENCH_ID }, "local"),
  );
  await exchange(phone, tablet);

  /** Each value is written once, so one that was replaced by somebody who saw it must never come back. */
  const edits = new Map<string, { field: Field; standing: Set<unknown> }>();
  // For each device the values that it has shown and then overwritten. A device must not show one
  // of these again.
  const replacedOn = { phone: new Set(), tablet: new Set() };
  const editField = async (
    name: keyof typeof replacedOn,
    [fieldName, field]: [string, Field],
    value: string,
  ) => {
    // Standing are the values that nobody has knowingly replaced. If the phone writes "value 3"
    // and the tablet, without having seen it, writes "value 5", both stand and either may win; if
    // the tablet has seen "value 3", that one is struck out.
    const { standing } = edits.get(fieldName) ?? { standing: new Set() };
    const seen = await field.read(pair[name]!);
    if (seen) replacedOn[name].add(seen);
    standing.delete(seen);
    await field.write(pair[name]!, value);
    edits.set(fieldName, { field, standing: standing.add(value) });
  };
  // Looked at on the way too: a later edit would hide that an earlier one was undone.
  const expectNothingUndone = async (name: keyof typeof replacedOn) => {
    for (const field of Object.values({ ...getTermFields("apple"), ...accountFields }))
      expect(replacedOn[name]).not.toContain(await field.read(pair[name]!));
  };

  for (let step = 0; step < 150; step++) {
    const name = random(2) ? "phone" : "tablet";
    const device = pair[name]!;
    const own = await readWordBook(device);
    // There is a word to pick at any time: "apple" is there from the start, and deleting changes
    // its status without removing the record.
    const { vocabularyId } = own[random(own.length)]!;
    // Half of the draws go to "apple", so that both devices often edit the same word. Picking
    // evenly among many words would seldom lead to a conflict.
    const fields = Object.entries({ ...getTermFields(random(2) ? vocabularyId : "apple"), ...accountFields });
    const field = fields[random(fields.length)]!;
    // The list is rebuilt for each step but just one entry is run, so the random numbers inside
    // the others are not drawn. For new words, push returns the new length: from one known entry
    // it becomes 2, and the word is "word 1".
    const change: (() => Promise<unknown>)[] = [
      () => add(device, `word ${known.push("") - 1}`),
      () => edit(device, { vocabularyId, level: random(10) }),
      () => editField(name, field, `value ${step}`),
      () => edit(device, { vocabularyId, vocabularyStatus: Object.values(VocabularyStatus)[random(5)] }),
      () =>
        device.userDb.transaction((transaction) =>
          device.models.vocabularyModel.updateVocabulary(
            transaction,
            { vocabularyId },
            setIds[random(2)],
            "local",
          ),
        ),
      async () => internet.connect(name, (["up", "down", "losing answers to uploads"] as const)[random(3)]),
      () => device.synchronise(),
      async () => {
        const synchronised = device.synchronise();
        // Lets up to 39 turns of the event loop pass, so the edit falls at changing points of a
        // synchronisation that is still running.
        for (let turns = random(40); turns > 0; turns--) await new Promise(setImmediate);
        await editField(name, field, `value ${step}`);
        await synchronised;
      },
      // The other device may correct a change of which this one does not know that it has arrived.
      async () => {
        const other = name === "phone" ? "tablet" : "phone";
        internet.connect(name, "losing answers to uploads");
        internet.connect(other);
        await editField(name, field, `value ${step}`);
        await device.synchronise();
        internet.connect(name, "down");
        await pair[other]!.synchronise();
        // The other device may not have this word yet, and then there is nothing for it to
        // correct.
        if (await field[1].read(pair[other]!)) await editField(other, field, `correction ${step}`);
        await pair[other]!.synchronise();
      },
      async () => {
        // Taken off the list before it is stopped, as open adds the new one. The restart also
        // connects the line again.
        devices.splice(devices.indexOf(device), 1);
        await device.stop();
        pair[name] = await open(name, device.platform);
      },
      async () => server.wait(random(3)),
    ];
    await change[random(change.length)]!();
    await expectNothingUndone(name);
  }
  // Whatever state the lines were left in, both are up for the final exchange, which has to
  // succeed without an error.
  for (const name of ["phone", "tablet"]) internet.connect(name);
  await exchange(...Object.values(pair));
  expect(await readWordBook(pair.phone!)).toEqual(await readWordBook(pair.tablet!));
  for (const [name, { field, standing }] of edits) {
    const value = await field.read(pair.phone!);
    expect([name, await field.read(pair.tablet!)]).toEqual([name, value]);
    // Equal devices are not enough: the value must also be one that nobody replaced after seeing
    // it. The name is put into both objects so that a failure tells which field it was.
    expect({ name, standing: [...standing] }).toEqual({ name, standing: expect.arrayContaining([value]) });
  }
}, 60_000);

test(`what two devices add by turns is all kept, once, and what one deletes stays deleted (SEED=${seed})`, async () => {
  const random = createRandom();
  const { phone, tablet } = await startDevices();
  const pair = { phone, tablet };
  // The expected outcome is kept beside the devices: articles that were added and not deleted, and
  // for each text the meanings that were given to it on either device.
  const articles = new Set<string>();
  const meanings = new Map<string, string[]>();
  for (let step = 0; step < 80; step++) {
    const name = random(2) ? "phone" : "tablet";
    const device = pair[name];
    const seen = await readArticles(device);
    // Just four texts, so that both devices often add the same word without knowing of each other.
    const text = `same ${random(4)}`;
    const change: (() => Promise<unknown>)[] = [
      async () => {
        await changeArticles(device, seen, { added: `article ${step}` });
        articles.add(`article ${step}`);
      },
      async () => {
        // With an empty list, random(0) is NaN and the lookup gives undefined, so the step ends
        // without a change.
        const deleted = seen[random(seen.length)]?.id;
        if (!deleted) return;
        await changeArticles(device, seen, { deleted });
        articles.delete(deleted);
      },
      async () => {
        // A device that already shows the word adds no second one, as in the form. The other
        // device may still do so until it has heard of it.
        if ((await findWords(device, text)).length > 0) return;
        await addWord(device, text, `meaning ${step}`);
        meanings.set(text, [...(meanings.get(text) ?? []), `meaning ${step}`]);
      },
      async () => {
        // This step is the one way for changes to travel: the line goes up, or up with failing
        // uploads, and down again afterwards.
        internet.connect(name, (["up", "failing at uploads"] as const)[random(2)]);
        await device.synchronise();
        internet.connect(name, "down");
      },
    ];
    // Both are cut off before each step, so an edit cannot start a round that gets through and
    // makes the outcome depend on timing.
    for (const other of ["phone", "tablet"]) internet.connect(other, "down");
    await change[random(change.length)]!();
  }
  // Three turns are enough: the phone sends what it has, the tablet fetches that and sends its
  // own, and the phone fetches the rest. One line is up at a time, so the turns do not mix.
  for (const name of ["phone", "tablet", "phone"] as const) {
    internet.connect(name);
    expect(await pair[name].synchronise()).toBe(true);
    internet.connect(name, "down");
  }
  for (const device of [phone, tablet]) {
    expect((await getArticleIds(device)).sort()).toEqual([...articles].sort());
    for (const [text, expected] of meanings) {
      const words = await findWords(device, text);
      // Although each device gave its entry an id of its own, one living word is left for each
      // text.
      expect(words).toHaveLength(1);
      // Sorted on both sides, because the order of joined meanings depends on which device was
      // first. Comparing whole lists also finds a meaning that was kept twice.
      expect(words[0]?.meanings.map((meaning) => meaning.split(": ").at(-1)).sort()).toEqual(expected.sort());
    }
  }
}, 60_000);
