import { DatabaseSync, type SQLInputValue } from "node:sqlite";
import { fileURLToPath } from "node:url";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { createDatabaseServices } from "@/database/createDatabaseServices";
import type { ListFilter } from "@/database/models/SpacedRepetitionModel";
import { selectTerms } from "@/database/queries/terms";
import { createDatabasePlatform } from "@/platform/database/index.node";
import type { DatabaseHandle, DatabaseTransaction, SqlValue } from "@/platform/database/types";
import { files } from "@/platform/files/index.node";
import { measure } from "./tools/measure";

export const name =
  "A word book of 50,000 terms with 90,000 meanings, against the same SQL in the bare driver";

const TERMS = 50_000;
const BOOKS = 60;
const DOWNLOAD = 500;
const DAY = 24 * 60 * 60 * 1000;
const SET_ID = "an_en_any";
const timing = { initialInterval: 24, maxLevel: 10 };

type Statement = [sql: string, params: readonly SqlValue[]];

const termBuilder = new VocabularyBuilder();
const syllables = ["ba", "co", "du", "fe", "gi", "ha", "lo", "mi", "nu", "pe", "ra", "so", "ti", "vu"];
const createWord = (index: number) =>
  [1, 14, 196, 2744].map((unit) => syllables[Math.floor(index / unit) % 14]).join("");

/** Reviews spread over a year, nine meanings for five terms, one term in sixty without a word book. */
function createTerm(index: number) {
  const reviewedAt = new Date(Date.now() - ((index * 7919) % 365) * DAY);
  const level = index % 11;
  const skill = { level, disabled: index % 50 === 0 };
  const book = index % (BOOKS + 1);
  const status = index % 20 === 0 ? VocabularyStatus.ARCHIVED : VocabularyStatus.ACTIVE;
  return termBuilder.build({
    vocabularyText: `${createWord(index)}\n[image: https://example.com/pictures/${index}.png]`,
    vocabularyStatus: index % 13 === 0 ? VocabularyStatus.STARED : status,
    definitions: Array.from({ length: index % 5 === 0 ? 1 : 2 }, (_, meaning) => ({
      meaning: `what ${createWord(index * 31 + meaning)} means\n[pos: noun]`,
      source: "user",
    })),
    level,
    lastLearnedAt: level > 0 ? reviewedAt : null,
    ...(book > 0 && {
      category: { categoryName: `Book ${book}`, categoryImage: "https://example.com/b.png" },
    }),
    ...(index % 2 === 0 && { writing: { ...skill, lastWrittenAt: reviewedAt } }),
    ...(index % 3 === 0 && { speaking: { ...skill, lastSpokenAt: reviewedAt } }),
  });
}

const createDownload = (first: number) =>
  Array.from({ length: DOWNLOAD }, (_, index) => [createTerm(first + index), SET_ID] as const);

/** Databases in files, so that the bare driver can open the same. */
function createFilePlatform() {
  const platform = createDatabasePlatform();
  return {
    ...platform,
    createDatabase(): DatabaseHandle {
      const database = platform.createDatabase();
      return { ...database, open: (name) => database.openFileDownLoad(`bench/${name}.db`, name) };
    },
  };
}

/** The statements of a read, run by the bare driver. */
async function measureBare(driver: DatabaseSync, statements: readonly Statement[]): Promise<number> {
  const prepared = statements.map(([sql, params]) => [driver.prepare(sql), params.map(toInput)] as const);
  return measure(() => {
    for (const [statement, params] of prepared) statement.all(...params);
  });
}

const toInput = (value: SqlValue): SQLInputValue =>
  typeof value === "number" && Number.isSafeInteger(value) ? BigInt(value) : value;

function replay(driver: DatabaseSync, statements: readonly Statement[]): void {
  const prepared = new Map<string, ReturnType<DatabaseSync["prepare"]>>();
  driver.exec("BEGIN IMMEDIATE");
  for (const [sql, params] of statements) {
    const statement = prepared.get(sql) ?? driver.prepare(sql);
    prepared.set(sql, statement);
    statement.run(...params.map(toInput));
  }
}

export async function run() {
  const { database, models } = createDatabaseServices(createFilePlatform());
  const { vocabularyModel, spacedRepetitionModel, writingModel, speakingModel, categoryModel } = models;
  for (const file of ["shared", "user"]) await files.write(`documents/bench/${file}.db`, "");
  const open = async () => {
    await Promise.all([database.connectSharedDb("shared"), database.connectUserDb("user")]);
    await Promise.all([database.checkSharedDb(), database.checkUserDb()]);
  };
  const close = () => Promise.all([database.close("shared"), database.close("user")]);
  await open();
  const location = fileURLToPath(await files.getUri("documents/bench/user.db"));
  const results: { name: string; ms: number; ratio: number }[] = [];

  let userDb = database.getDb("user");
  await userDb.transaction((transaction) => {
    const set = new SetBuilder().build("an", { setName: "English", learningLanguageCode: "en" });
    models.setModel.insertSet(transaction, set, "remote");
  });
  const store = (pairs: ReturnType<typeof createDownload>) => (transaction: DatabaseTransaction) =>
    vocabularyModel.insertMultipleVocabulary(transaction, pairs, "remote");
  for (let first = 0; first < TERMS; first += DOWNLOAD)
    await userDb.transaction(store(createDownload(first)));

  const driver = new DatabaseSync(location);
  async function addWrite(name: string, work: (transaction: DatabaseTransaction) => void) {
    const statements: Statement[] = [];
    work({ executeSql: (sql, params = []) => statements.push([sql, params]), onCommit: () => undefined });
    const bare = await measure(() => {
      replay(driver, statements);
      driver.exec("ROLLBACK");
    }, 5);
    const ms = await measure(() => userDb.transaction(work), 1);
    results.push({ name, ms, ratio: ms / bare });
  }
  async function addRead(name: string, read: (database: DatabaseHandle) => Promise<unknown>) {
    const statements: Statement[] = [];
    await read({
      ...userDb,
      executeSql(sql, params = []) {
        statements.push([sql, params]);
        return userDb.executeSql(sql, params);
      },
    });
    const ms = await measure(() => read(userDb));
    results.push({ name, ms, ratio: ms / (await measureBare(driver, statements)) });
  }

  const opening = await measure(async () => {
    await close();
    await open();
  });
  const bareOpening = await measure(() => {
    for (const file of [location, location.replace("user.db", "shared.db")]) {
      const bare = new DatabaseSync(file);
      bare.exec("PRAGMA foreign_keys = ON; PRAGMA journal_mode = DELETE; PRAGMA user_version;");
      bare.close();
    }
  });
  results.push({ name: "opening both databases", ms: opening, ratio: opening / bareOpening });
  userDb = database.getDb("user");

  await addWrite("storing 500 downloaded terms", store(createDownload(TERMS)));
  const states = await vocabularyModel.getVocabularyStates(
    userDb,
    selectTerms({ setId: SET_ID }).limit(5000),
  );
  await addWrite("archiving 5,000 terms", (transaction) =>
    vocabularyModel.updateMultipleVocabulary(
      transaction,
      states.map(({ vocabularyId }) => [{ vocabularyId, vocabularyStatus: VocabularyStatus.ARCHIVED }]),
      "local",
    ),
  );

  const lesson = { sortType: VocabularySortType.RANDOM, limit: 20 };
  const setId = SET_ID;
  const skills = { reading: spacedRepetitionModel, writing: writingModel, speaking: speakingModel };
  for (const [skill, model] of Object.entries(skills)) {
    await addRead(`${skill}: count of new terms`, (db) => model.getNewCount(db, { setId }));
    await addRead(`${skill}: count of due terms`, (db) => model.getDueCount(db, { setId }, timing));
    await addRead(`${skill}: a lesson of new terms`, (db) =>
      model.getNewVocabularyList(db, { setId }, lesson),
    );
    await addRead(`${skill}: a lesson of due terms`, (db) =>
      model.getDueVocabularyList(db, { setId }, timing, lesson),
    );
  }
  const categoryNames = Array.from({ length: 20 }, (_, index) => `Book ${index + 1}`);
  await addRead("due terms of 20 word books", (db) =>
    spacedRepetitionModel.getDueCountByCategoryNames(db, { setId, categoryNames }, timing),
  );
  await addRead("a page of word books with their levels", (db) =>
    categoryModel.getCategoryListByVocabularyStatus(db, setId, VocabularyStatus.ACTIVE, {
      sortType: CategorySortType.SORT_BY_NAME_ASC,
      limit: 20,
    }),
  );

  const page = { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: 20 };
  const addList = async (name: string, filter: Partial<ListFilter>) => {
    const list = { setId, statusFilters: [VocabularyStatus.ACTIVE], ...filter };
    const query = spacedRepetitionModel.selectList(list);
    await addRead(`${name}: one page`, (db) => vocabularyModel.getPage(db, query, page));
    await addRead(`${name}: count`, (db) => vocabularyModel.getCount(db, query));
  };
  await addList("a word book", { categoryNames: ["Book 7"] });
  await addList("all terms", {});
  for (const textSearch of ["d", "du", "dufe", "Ăn"]) {
    await addList(`typing "${textSearch}"`, { textSearch });
    await addRead(`typing "${textSearch}": terms with such a word`, (db) =>
      vocabularyModel.getVocabularyListBySearching(db, setId, textSearch, page),
    );
  }
  driver.close();
  await close();
  return results;
}
