/*
 * Overwrites bytes in real SQLite files and checks how much of a learner's data comes through the
 * rescue. Most tests share one path: damage() fills a database, notes what readAll() gives, closes
 * it and spoils a chosen spot, then restart() lets a query meet the damage and connects again,
 * which sets off the rescue. What is read before and after is then compared, together with
 * hasLosses. The spoiling has to follow the closing, and the second connect has to follow the
 * failed query.
 */
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createDatabasePlatform } from "@/platform/database/index.node";
import type { DatabaseHandle } from "@/platform/database/types";
import { files } from "@/platform/files/index.node";
import { VocabularyBuilder } from "../builders/VocabularyBuilder";
import { createDatabaseServices } from "../createDatabaseServices";
import { createLearner, ENGLISH, USER_ID } from "../testing/createLearner";
import { getUserDatabaseName } from "./getUserDatabaseName";

/**
 * damage() looks for the file under this name, so it must be the one that createLearner opens.
 */
const NAME = getUserDatabaseName(USER_ID);
/**
 * SQLite's default page size, by which findPage turns page numbers into offsets in the file.
 */
const PAGE_SIZE = 4096;
/**
 * Enough words to fill at least four leaf pages of the table, as the test that damages the fourth
 * one needs.
 */
const WORDS = 600;
const builder = new VocabularyBuilder();

// A file that proves damaged on opening is reported before it is replaced; here such reports go
// nowhere.
beforeEach(() => setFailureReporter(() => {}));

/** A device whose databases are files, which a test can damage. It stands still after a given number of calls. */
function createFilePlatform() {
  const device = crypto.randomUUID();
  const folder = `documents/${device}`;
  // One count is shared by all databases of the platform and by deletion. A transaction counts as
  // one call, however many statements it holds, and close is not counted, so cleaning up still
  // works after the end.
  let callsLeft = Infinity;
  const limit =
    <Args extends unknown[], Result>(call: (...args: Args) => Promise<Result>) =>
    async (...args: Args) => {
      // With a limit of 5, five calls pass and the sixth throws. Infinity stays Infinity when
      // lowered, so without a limit this never happens.
      if (--callsLeft < 0) throw new Error("The app has ended.");
      return call(...args);
    };
  return {
    folder,
    limitCalls: (count: number) => (callsLeft = count),
    createDatabase() {
      const database = createDatabasePlatform().createDatabase();
      return {
        ...database,
        executeSql: limit(database.executeSql) as typeof database.executeSql,
        transaction: limit(database.transaction),
        open: limit(async (name: string) => {
          // SQLite takes an empty file for a new database.
          if (!(await files.exists(`${folder}/${name}`))) await files.write(`${folder}/${name}`, "");
          await database.openFileDownLoad(`${device}/${name}`, name);
        }),
      };
    },
    deleteDatabase: limit((name: string) => files.delete(`${folder}/${name}`)),
  };
}

/** Words that were never sent, changes of all kinds, and a database of which something is then overwritten. */
async function damage(
  findSpot: (userDb: DatabaseHandle, file: Buffer) => Promise<[start: number, length: number]>,
  addMore: (userDb: DatabaseHandle) => Promise<unknown> = async () => undefined,
) {
  const platform = createFilePlatform();
  const learner = await createLearner(platform);
  const { userDb, models, database } = learner;
  await userDb.transaction((transaction) => {
    const words = Array.from({ length: WORDS }, (_, index) => {
      const vocabularyText = `word ${index}`;
      const definitions = [{ definitionId: `meaning ${index}`, meaning: "nghĩa".repeat(20), source: "user" }];
      return [builder.build({ vocabularyId: vocabularyText, vocabularyText, definitions }), ENGLISH] as const;
    });
    models.vocabularyModel.insertMultipleVocabulary(transaction, words, "local");
    // The one unsent word whose text does not contain "word": it is listed among the unsent, but
    // the search in readAll() does not find it.
    const apple = {
      vocabularyId: "apple",
      level: 7,
      updatedAt: new Date(),
      category: { categoryName: "Trees", categoryImage: null },
    };
    models.vocabularyModel.updateVocabulary(transaction, apple, undefined, "local");
    models.setModel.updateSet(transaction, { setId: ENGLISH, setName: "My English" }, "local");
    const timeLearning = 90_000;
    models.userModel.updateUser(transaction, { userId: USER_ID, displayName: "An", timeLearning }, "local");
  });
  await addMore(userDb);
  const before = await readAll(learner);
  const path = `${platform.folder}/${NAME}`;
  const bytes = await files.readBytes(path);
  // The spot is looked for while the database can still be queried, but written only after
  // closing, so that the open connection neither meets the change nor writes over it.
  const [start, length] = await findSpot(userDb, Buffer.from(bytes));
  await database.close("user");
  await files.write(path, bytes.fill(0xff, start, start + length));
  return { platform, before, limitCalls: platform.limitCalls };
}

const findPage =
  (query: string) =>
  async (userDb: DatabaseHandle): Promise<[number, number]> => {
    const { rows } = await userDb.executeSql<{ page: number }>(query);
    // SQLite counts pages from 1, so page 5 starts at 4 * 4096 = 16384.
    return [(rows[0]!.page - 1) * PAGE_SIZE, PAGE_SIZE];
  };
/**
 * The root page leads to all the others of a table or index, so overwriting it cuts off the whole
 * content.
 */
const findRoot = (name: string) =>
  findPage(`SELECT rootpage AS page FROM sqlite_master WHERE name = '${name}'`);

/** The next start of the app, in which a query meets the damage, and the one after. */
async function restart(platform: ReturnType<typeof createFilePlatform>) {
  const services = createDatabaseServices(platform);
  const { database } = services;
  await database.connectUserDb(NAME);
  // Connecting reads too little to notice the damage. VACUUM goes through the whole database, and
  // its failure marks the file as suspect, so the second connect rescues it.
  await expect(database.getDb("user").executeSql("VACUUM")).rejects.toThrow("malformed");
  await database.close("user");
  const { hasLosses } = await database.connectUserDb(NAME);
  await database.checkUserDb();
  return { hasLosses, after: await readAll(services) };
}

/** What the screens show and what waits to be sent. */
async function readAll({ database, models }: ReturnType<typeof createDatabaseServices>) {
  const userDb = database.getDb("user");
  // The limits lie well above the number of words, so that a word that is missing was lost and not
  // merely cut off.
  const page = { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: 2 * WORDS };
  const unsent = await models.dirtyVocabularyModel.getDirtyVocabularyListForSyncing(userDb, 2 * WORDS);
  const books = await models.categoryModel.getCategoryListByVocabularyStatus(
    userDb,
    ENGLISH,
    VocabularyStatus.ACTIVE,
    { sortType: CategorySortType.SORT_BY_NAME_ASC, limit: 10 },
  );
  return {
    unsent: unsent.vocabularyList.map(({ vocabularyId, level }) => `${vocabularyId}: ${level}`).sort(),
    found: (await models.vocabularyModel.getVocabularyListBySearching(userDb, ENGLISH, "word", page))
      .vocabularyList.length,
    books: books.categoryList.map(({ categoryName, totalCount }) => [categoryName, totalCount]),
    sets: (await models.dirtySetModel.getDirtySetsForSyncing(userDb, 10)).setList,
    user: (await models.dirtyUserModel.getDirtyUserForSyncing(userDb, USER_ID)).user,
  };
}

// None of these is copied: words are read without indexes, and the search tables and overviews are
// built anew from them. So damage here is no loss, and hasLosses stays false.
test.each([
  "idx_vocabulary_level",
  "sqlite_autoindex_wend_vocabulary_1",
  "wend_vocabulary_fts4_segdir",
  "wend_vocabulary_overview",
  "idx_vocabulary_overview_name",
  "wend_word_book_overview",
])("a damaged %s costs the learner nothing", async (name) => {
  const { platform, before } = await damage(findRoot(name));
  const { hasLosses, after } = await restart(platform);
  expect(after).toEqual(before);
  expect(hasLosses).toBe(false);
});

test("of damaged words, only those that can't be read any more are lost, and the learner is told", async () => {
  // A leaf page holds the rows themselves, so overwriting one loses just the words stored in it.
  const leaf = "name = 'wend_vocabulary' AND pagetype = 'leaf'";
  const { platform, before } = await damage(
    findPage(`SELECT pageno AS page FROM dbstat WHERE ${leaf} LIMIT 1 OFFSET 3`),
  );
  const { hasLosses, after } = await restart(platform);
  expect(hasLosses).toBe(true);
  expect(after.unsent.length).toBeGreaterThan(before.unsent.length - 100);
  // Each word that is left must match an earlier one, level included, so the rescue may drop words
  // but not alter or invent them.
  expect(before.unsent).toEqual(expect.arrayContaining(after.unsent));
  // The unsent words are those that the search finds, plus "apple".
  expect(after.found).toBe(after.unsent.length - 1);
});

// An internal page holds no rows, only the way to many leaves. Reading past it one row at a time
// would take thousands of queries, so findEnd widens its steps: from place p it tries p+1, p+2,
// p+3, p+4, p+5, p+7, p+9, p+12 and so on, then halves the gap to find the first readable row.
test("a damaged page that leads to thousands of rows costs none of those behind them", async () => {
  const { platform } = await damage(
    findPage(
      "SELECT pageno AS page FROM dbstat WHERE name = 'wend_lesson_result' AND pagetype = 'internal' LIMIT 1 OFFSET 2",
    ),
    (userDb) =>
      userDb.executeSql(
        `WITH RECURSIVE number (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM number WHERE n < 45000)
         INSERT INTO wend_lesson_result SELECT n, n, hex(zeroblob(50)), NULL, 0, 0, 0, 0, 0, 0, 1 FROM number`,
      ),
  );
  const { database } = createDatabaseServices(platform);
  await database.connectUserDb(NAME);
  await expect(database.getDb("user").executeSql("VACUUM")).rejects.toThrow("malformed");
  await database.close("user");
  expect(await database.connectUserDb(NAME)).toEqual({ hasLosses: true });
  const query = "SELECT count(*) AS count, max(lessonResultLocalId) AS last FROM wend_lesson_result";
  const { rows } = await database.getDb("user").executeSql<{ count: number; last: number }>(query);
  expect(rows[0]!.last).toBe(45_000);
  // More than 10,000 rows lay behind the damaged page, yet the last row, 45,000, was reached.
  expect(rows[0]!.count).toBeLessThan(35_000);
});

test.each(["wend_dirty_vocabulary_field", "wend_set"])(
  "changed words outlive the loss of %s, which tells what waits to be sent or where they belong",
  async (name) => {
    const { platform, before } = await damage(findRoot(name));
    const { hasLosses, after } = await restart(platform);
    expect(hasLosses).toBe(true);
    // Without the table of changes, words that were never synced or have changed since are marked
    // for sending again. Without the set, its words are still copied, as foreign keys are off
    // meanwhile. Sets and books are not compared, since a lost set can't be the same.
    expect([after.unsent, after.found]).toEqual([before.unsent, before.found]);
  },
);

test("a damaged description of an index does not keep SQLite from reading the words", async () => {
  // SQLite keeps this text in its schema table. The six bytes overwritten are the word CREATE,
  // which leaves a statement that can't be parsed.
  const description = "CREATE INDEX idx_vocabulary_level";
  // The first one that the file holds is a leftover.
  const { platform, before } = await damage(async (_, file) => [file.lastIndexOf(description), 6]);
  const services = createDatabaseServices(platform);
  const damaged = platform.createDatabase();
  await damaged.open(NAME);
  // The query is for another table than the one with the index, which shows that a single bad
  // description blocks the entire file.
  await expect(damaged.executeSql("SELECT * FROM wend_user")).rejects.toThrow("malformed database schema");
  await damaged.close();
  expect(await services.database.connectUserDb(NAME)).toEqual({ hasLosses: false });
  await services.database.checkUserDb();
  expect(await readAll(services)).toEqual(before);
});

test("an app that ends in the middle of it goes on at its next start", async () => {
  const { platform, before, limitCalls } = await damage(findRoot("idx_vocabulary_level"));
  const { database, ...services } = createDatabaseServices(platform);
  await database.connectUserDb(NAME);
  await expect(database.getDb("user").executeSql("VACUUM")).rejects.toThrow("malformed");
  // Twice while it copies what can be read, and twice while it puts that back.
  for (const calls of [5, 40, 80, 20]) {
    await database.close("user");
    // The file is already marked as suspect, so connecting skips the usual opening and the counted
    // calls all belong to the rescue. An unfinished copy is begun anew each time; a finished one
    // is used as it is, which is how the last 20 calls get to the second half.
    limitCalls(calls);
    await expect(database.connectUserDb(NAME)).rejects.toThrow("The app has ended.");
    limitCalls(Infinity);
  }
  // By now the original has been deleted and only partly refilled, so the copy is the one file
  // that holds everything.
  expect(await files.list(platform.folder)).toContain(`${NAME}-copy`);
  await database.close("user");
  // Whether anything was lost is read from the mark in the finished copy, so the answer outlives
  // the interrupted starts.
  expect(await database.connectUserDb(NAME)).toEqual({ hasLosses: false });
  await database.checkUserDb();
  expect(await readAll({ database, ...services })).toEqual(before);
  expect(await files.list(platform.folder)).toEqual(["shared", NAME]);
});
