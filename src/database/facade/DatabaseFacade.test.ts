/*
 * Exercises the life of a database behind the facade on the Node platform: opening, migrating,
 * meeting failures and closing. The migration tests connect first, which creates no tables, then
 * shape the database with raw SQL and let checkUserDb bring it up to date before reading it back.
 * The failure tests wrap the platform so that chosen queries are rejected, then close and connect
 * again to see whether the file was kept or replaced.
 */
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { userMigrations } from "../schema/userMigrations";
import { DatabaseEventChannel } from "../sync/ObserveLocalUpdateSaga";
import { DatabaseEvent } from "./DatabaseEvent";
import { DatabaseEventBus } from "./DatabaseEventBus";
import { DatabaseFacade } from "./DatabaseFacade";
import { getUserDatabaseName } from "./getUserDatabaseName";

const createFacade = () => new DatabaseFacade(createDatabasePlatform());

test("databases that are not open are told apart from empty ones, and count as closed", async () => {
  const facade = createFacade();
  // getDb throws at once and so needs a function around it, while the two checks are async and
  // reject.
  expect(() => facade.getDb("user")).toThrow("No connected databases.");
  await expect(facade.checkUserDb()).rejects.toThrow("userDb is not yet opened");
  await expect(facade.checkSharedDb()).rejects.toThrow("sharedDb is not yet opened");
  await facade.close("user");
});

test("an older database goes on from its version, keeps its rows, and is left alone once it is current", async () => {
  const facade = createFacade();
  await facade.connectUserDb("learner");
  const userDb = facade.getDb("user");
  await userDb.transaction((transaction) => {
    // Versions 1 to 8 are run by hand. With user_version at 8, checkUserDb goes on with the entry
    // at index 8.
    for (const statement of userMigrations.slice(0, 8).flat()) transaction.executeSql(statement);
    transaction.executeSql("PRAGMA user_version = 8");
    // The values go by position, so they fit the columns that the table has at version 8.
    transaction.executeSql(
      `INSERT INTO wend_set VALUES (1, 's', 'English', 'en', 'vi', NULL, 'ACTIVE', 1, 1, 1, 1, 1)`,
    );
    transaction.executeSql(
      `INSERT INTO wend_vocabulary (vocabularyId, setId, vocabularyStatus, vocabularyText, level, createdAt, updatedAt, updatedStatusAt)
       VALUES ('v', 's', 'ACTIVE', 'apple', 3, 1, 1, 1)`,
    );
  });
  await facade.checkUserDb();
  // The second run finds the version already current, so no migration may run again; what is read
  // below is the state after both.
  await facade.checkUserDb();
  expect((await userDb.executeSql("PRAGMA user_version")).rows).toEqual([
    { user_version: userMigrations.length },
  ]);
  const { rows } = await userDb.executeSql("SELECT vocabularyText, reviewedCount FROM wend_vocabulary");
  expect(rows).toEqual([{ vocabularyText: "apple", reviewedCount: 0 }]);
  // Nothing was inserted into the two overview tables by hand, so their rows must have been
  // derived from the older word.
  const overview = await userDb.executeSql("SELECT sortName, categoryName FROM wend_vocabulary_overview");
  expect(overview.rows).toEqual([{ sortName: "apple", categoryName: "Default wordbook" }]);
  // The word has level 3, the upper end of the range, and so counts in both columns.
  const books = await userDb.executeSql("SELECT totalCount, srLevel1To3Count FROM wend_word_book_overview");
  expect(books.rows).toEqual([{ totalCount: 1, srLevel1To3Count: 1 }]);
  await expect(userDb.executeSql("DELETE FROM wend_set")).rejects.toThrow("FOREIGN KEY");
});

test("words that were stored in another spelling are fetched once more", async () => {
  const facade = createFacade();
  await facade.connectUserDb("learner");
  const userDb = facade.getDb("user");
  await userDb.transaction((transaction) => {
    for (const statement of userMigrations.slice(0, 8).flat()) transaction.executeSql(statement);
    transaction.executeSql("PRAGMA user_version = 8");
    transaction.executeSql(
      `INSERT INTO wend_set VALUES (1, 's', 'English', 'en', 'vi', NULL, 'ACTIVE', 1, 1, 1, 1, 1)`,
    );
    // The first text has a composed é and a plain space. The second writes é as e with a combining
    // accent, and the third has a no-break space. Each text is also its own id, as ?1 is used
    // twice.
    for (const text of ["caf\u00e9 noir", "cafe\u0301", "ice\u00a0cream"])
      transaction.executeSql(
        `INSERT INTO wend_vocabulary
           (vocabularyId, setId, vocabularyStatus, vocabularyText, level, createdAt, updatedAt, updatedStatusAt, lastSyncedAt)
         VALUES (?1, 's', 'ACTIVE', ?1, 0, 1, 1, 1, 1)`,
        [text],
      );
  });
  await facade.checkUserDb();
  const { rows } = await userDb.executeSql(
    "SELECT vocabularyId FROM wend_incompatible_vocabulary ORDER BY 1",
  );
  expect(rows).toEqual([{ vocabularyId: "cafe\u0301" }, { vocabularyId: "ice\u00a0cream" }]);
});

test("a version that fails leaves nothing of itself, and the next check goes on with it", async () => {
  const facade = createFacade();
  await facade.connectUserDb("learner");
  const userDb = facade.getDb("user");
  // This table stands in the way of the real one. Versions 1 to 3 still pass, then the fourth
  // fails on a column that is already there, so user_version stays at 3.
  await userDb.executeSql("CREATE TABLE wend_user (firstSyncedAt)");
  await expect(facade.checkUserDb()).rejects.toThrow("duplicate column");
  expect((await userDb.executeSql("PRAGMA user_version")).rows).toEqual([{ user_version: 3 }]);
  const { rows } = await userDb.executeSql(
    "SELECT name FROM sqlite_master WHERE name = 'wend_user_extra_data'",
  );
  expect(rows).toEqual([]);
  await userDb.executeSql("DROP TABLE wend_user");
  // Versions 1 to 3 count as done and will not run again, so the first statement of version 1 has
  // to put the table back by hand.
  await userDb.executeSql(userMigrations[0]![0]!);
  await facade.checkUserDb();
});

test("every user has a file of their own, whatever their id holds", async () => {
  const ids = ["an", "AN", "../an", "an/1", "an@example.com", "安"];
  const names = ids.map(getUserDatabaseName);
  // Names are compared in lower case because two that differ only in case could share a file. "an"
  // becomes user-616e and "AN" becomes user-414e, so they stay apart.
  expect(new Set(names.map((name) => name.toLowerCase())).size).toBe(ids.length);
  for (const name of names) await createFacade().connectUserDb(name);
});

test("changes told while nobody listens to the channel are kept, equal ones once", async () => {
  const events = new DatabaseEventBus();
  const channel = new DatabaseEventChannel(events).createChannel();
  const { SET_UPDATED_FROM_LOCAL, VOCABULARY_UPDATED_FROM_LOCAL } = DatabaseEvent;
  for (const event of [SET_UPDATED_FROM_LOCAL, VOCABULARY_UPDATED_FROM_LOCAL, SET_UPDATED_FROM_LOCAL]) {
    events.publish(event);
  }
  const taken: unknown[] = [];
  // Two events are waiting for three takes: the first two are served at once, and the third stays
  // open until the publish below.
  for (let count = 0; count < 3; count++) channel.take((event) => taken.push(event));
  expect(taken).toEqual([SET_UPDATED_FROM_LOCAL, VOCABULARY_UPDATED_FROM_LOCAL]);
  events.publish(SET_UPDATED_FROM_LOCAL);
  expect(taken).toHaveLength(3);
});

describe("a user database that fails", () => {
  beforeEach(() => setFailureReporter(() => {}));

  /** Queries that match fail with the message, until the file is deleted or `mend` is called. */
  async function openFailing(statement: RegExp, message: string) {
    const platform = createDatabasePlatform();
    let isFailing = false;
    const mend = () => (isFailing = false);
    const facade = new DatabaseFacade({
      createDatabase() {
        const database = platform.createDatabase();
        let openName = "";
        return {
          ...database,
          // Each handle remembers its own name, so that queries on "an" fail while those on the
          // copy made during a rescue still work.
          open: (name) => {
            openName = name;
            return database.open(name);
          },
          // The failure has to be a rejected promise: the facade notices damage in a catch on the
          // returned promise, which a synchronous throw would bypass.
          executeSql: (sql, params) =>
            isFailing && openName === "an" && statement.test(sql)
              ? Promise.reject(new Error(message))
              : database.executeSql(sql, params),
        };
      },
      async deleteDatabase(name) {
        await platform.deleteDatabase(name);
        if (name === "an") mend();
      },
    });
    const connect = () => facade.close("user").then(() => facade.connectUserDb("an"));
    await connect();
    // No migration knows this table, so a rescue does not carry it over. Being able to read it
    // later proves that the file is still the same one.
    await facade.getDb("user").executeSql("CREATE TABLE unsent (word)");
    isFailing = true;
    const readUnsent = () => facade.getDb("user").executeSql("SELECT * FROM unsent");
    return { connect, mend, readUnsent };
  }

  test.each(["database or disk is full", "database is locked", "disk I/O error", "malformed JSON"])(
    "is kept after %j",
    async (message) => {
      const { connect, mend, readUnsent } = await openFailing(/PRAGMA/, message);
      await expect(connect()).rejects.toThrow(message);
      mend();
      await connect();
      expect(await readUnsent()).toEqual({ rows: [] });
    },
  );

  test("is replaced at its next opening, when a query has met damage", async () => {
    const { connect, readUnsent } = await openFailing(/SELECT/, "database disk image is malformed");
    // Opening sends no SELECT, so the damage goes unnoticed until readUnsent runs. That failure is
    // noted in KeyValueStorage, where the next connect finds it.
    expect(await connect()).toEqual({ hasLosses: false });
    await expect(readUnsent()).rejects.toThrow();
    // Even the list of tables can't be read from the old file, so every table counts as damaged.
    // Deleting "an" then ends the failures, and the new file opens normally.
    expect(await connect()).toEqual({ hasLosses: true });
    expect(await connect()).toEqual({ hasLosses: false });
  });
});
