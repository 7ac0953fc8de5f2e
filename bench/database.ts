/*
 * Times the database models on a large reference set in Node's SQLite and gives rows for the bench
 * runner to print and check. `run` first fills a user database, page by page, and writes each page
 * with plain statements as well, to compare the two. Reads then go through `addRead`, which
 * records the SQL that a model sends and replays it alone, so that the ratio shows what the model
 * adds. The order matters: the reads need the stored terms, and archiving comes last because it
 * changes the status by which the lists are filtered.
 */
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { createDatabaseServices } from "@/database/createDatabaseServices";
import { getCategorySetId } from "@/database/models/CategoryModel";
import type { Vocabulary } from "@/database/models/completeTerms";
import { countReviews } from "@/database/models/countReviews";
import type { ListFilter } from "@/database/models/SpacedRepetitionModel";
import { selectTerms } from "@/database/queries/terms";
import { createDatabasePlatform } from "@/platform/database/index.node";
import type { DatabaseHandle, SqlValue } from "@/platform/database/types";
import { getMedian, measure } from "./tools/measure";
import { FRAME, type Row } from "./tools/Row";
import {
  BIG_BOOK,
  createBookMarkers,
  createReferenceTerms,
  getBookNames,
  REFERENCE_SIZE,
} from "./tools/referenceTerms";
import { createPlainDatabase, writePlainly } from "./tools/writePlainly";

export const name =
  "The models on 50,000 terms in Node's SQLite: writes against plain statements, reads against their own SQL alone";

/**
 * Terms in one page of the storing loop. The name of the first row repeats the number, so the two
 * must change together.
 */
const DOWNLOAD = 500;
/** What the models may add to the time of the database. */
const MODEL_GOAL = 1.3;
const timing = { initialInterval: 24, maxLevel: 10 };

export async function run(): Promise<Row[]> {
  const { database, models } = createDatabaseServices(createDatabasePlatform());
  const { vocabularyModel, spacedRepetitionModel, writingModel, speakingModel, categoryModel } = models;
  await database.connectUserDb("user");
  await database.checkUserDb();
  const userDb = database.getDb("user");
  const set = new SetBuilder().build("an", { setName: "English", learningLanguageCode: "en" });
  const { setId } = set;
  const categorySetId = getCategorySetId(setId);
  // The same set goes in under two ids: the terms are stored into `setId`, the book markers into
  // the id that is derived from it.
  await userDb.transaction((transaction) => {
    for (const id of [setId, categorySetId])
      models.setModel.insertSet(transaction, { ...set, setId: id }, "remote");
  });
  // One transaction for the whole list, so a timed page includes a single commit.
  const store = (terms: readonly Vocabulary[], into: string) =>
    userDb.transaction((transaction) =>
      vocabularyModel.insertMultipleVocabulary(
        transaction,
        terms.map((term) => [term, into]),
        "remote",
      ),
    );
  // Stored before the loop and untimed, so that the times of the pages are of terms alone.
  await store(createBookMarkers(REFERENCE_SIZE, categorySetId), categorySetId);

  const terms = createReferenceTerms();
  const plain = await createPlainDatabase(userDb);
  const pages: { ms: number; ratio: number }[] = [];
  for (let first = 0; first < terms.length; first += DOWNLOAD) {
    const page = terms.slice(first, first + DOWNLOAD);
    // Measured once: a second run would meet terms that are already stored.
    const ms = await measure(() => store(page, setId), 1);
    // The plain writes take the same page straight after the model, so both sides grow at the same
    // pace. A page of 30 ms against 20 ms gives 1.5.
    pages.push({ ms, ratio: ms / (await writePlainly(plain, userDb, page)) });
  }
  plain.close();
  // The two medians are taken apart, so the ratio shown need not come from the page whose time is
  // shown.
  const rows: Row[] = [
    {
      name: "storing 500 downloaded terms",
      ms: getMedian(pages.map(({ ms }) => ms)),
      ratio: getMedian(pages.map(({ ratio }) => ratio)),
    },
  ];

  /** The ratio tells what the model adds. A wasteful query shows in the time and in the rows. */
  async function addRead(
    name: string,
    read: (database: DatabaseHandle) => Promise<unknown>,
    goal: Row["goal"] = { ms: FRAME },
  ) {
    const statements: [sql: string, params: readonly SqlValue[]][] = [];
    let rowCount = 0;
    // An untimed pass over a copy of the handle, whose `executeSql` notes each statement with its
    // parameters and counts the rows before it hands the result on.
    await read({
      ...userDb,
      async executeSql<Found>(sql: string, params: readonly SqlValue[] = []) {
        statements.push([sql, params]);
        const result = await userDb.executeSql<Found>(sql, params);
        rowCount += result.rows.length;
        return result;
      },
    });
    // The real handle is used here, so that the noting above costs the model nothing.
    const ms = await measure(() => read(userDb));
    // Replays the noted statements one after another with the same parameters and drops their
    // results. A read of 6 ms whose statements alone take 5 ms has a ratio of 1.2.
    const sqlAlone = await measure(async () => {
      for (const [sql, params] of statements) await userDb.executeSql(sql, params);
    });
    rows.push({
      name,
      ms,
      ratio: ms / sqlAlone,
      goal,
      note: `queries: ${statements.length}, rows: ${rowCount}`,
    });
  }

  const lesson = { sortType: VocabularySortType.RANDOM, limit: 20 };
  const skills = { reading: spacedRepetitionModel, writing: writingModel, speaking: speakingModel };
  // Three skills with four reads each give twelve rows, which makes a skill that is slower than
  // the others easy to spot.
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
  // `countReviews` gets the three models in one call, so its row covers a single combined read.
  const counted = Object.values(skills).map((model) => ({ model, timing }));
  await addRead(
    "due and new terms of 200 word books, in three skills",
    (db) => countReviews(db, { setId, categoryNames: getBookNames(REFERENCE_SIZE) }, counted),
    { ms: 2 * FRAME },
  );
  // Without a limit the read gives the whole list of books at once, unlike the pages of 50 terms
  // below.
  await addRead("200 word books with their levels", (db) =>
    categoryModel.getCategoryListByVocabularyStatus(db, setId, VocabularyStatus.ACTIVE, {
      sortType: CategorySortType.SORT_BY_NAME_ASC,
      limit: Number.POSITIVE_INFINITY,
    }),
  );
  await addRead("whether a looked-up word is in its word book", (db) =>
    models.vocabularyLocalDataModel.getTermIdsInCategory(db, [terms[0]!.vocabularyText], setId, BIG_BOOK),
  );

  const page = { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: 50 };
  // A goal that is left out arrives as undefined, so `addRead` falls back to its own default of
  // one frame.
  const addList = (name: string, filter: Partial<ListFilter>, goal?: Row["goal"]) =>
    addRead(
      `${name}: one page and the count`,
      (db) =>
        spacedRepetitionModel.getVocabularyListMultiFilter(
          db,
          { setId, statusFilters: [VocabularyStatus.ACTIVE], ...filter },
          page,
        ),
      goal,
    );
  // The one read that has a goal for the ratio too: 15 ms over 10 ms of SQL would be 1.5, beyond
  // the 1.3 allowed, even if it fits into a frame.
  await addList("a word book", { categoryNames: ["Book 7"] }, { ms: FRAME, ratio: MODEL_GOAL });
  await addList("the big word book", { categoryNames: [BIG_BOOK] });
  await addList('typing "sta" in it', { categoryNames: [BIG_BOOK], textSearch: "sta" });
  await addList("all terms", {});
  // Frequent and rare; only in the extra fields; with a capital that SQLite does not know; in no term at all.
  for (const typed of ["s", "st", "sta", "station", "wh", "zy", "noun", "Ăn", "学"])
    await addRead(`searching "${typed}"`, (db) =>
      vocabularyModel.getVocabularyListBySearching(db, setId, typed, page),
    );

  // The ids are read beforehand, so that the time of archiving holds only the update.
  const states = await vocabularyModel.getVocabularyStates(
    userDb,
    selectTerms({ setId, categoryNames: [BIG_BOOK] }),
  );
  const archive = () =>
    userDb.transaction((transaction) =>
      vocabularyModel.updateMultipleVocabulary(
        transaction,
        states.map(({ vocabularyId }) => [{ vocabularyId, vocabularyStatus: VocabularyStatus.ARCHIVED }]),
        "local",
      ),
    );
  // Measured once, since a second run would find the terms archived already.
  rows.push({ name: "archiving 5,000 terms", ms: await measure(archive, 1) });
  await database.close("user");
  return rows;
}
