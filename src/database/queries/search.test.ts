/*
 * Checks word search from typed text to result: which terms are found, in what order, and by which
 * query plan. The tests fill a learner's database with the same 455 terms and search it through
 * the vocabulary model, sorted by name. One compares lists, pages and counts; the other wraps the
 * database handle to collect SQLite's plans.
 */
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { DatabaseHandle, SqlValue } from "@/platform/database/types";
import { VocabularyBuilder } from "../builders/VocabularyBuilder";
import { createLearner, ENGLISH } from "../testing/createLearner";
import { selectFound } from "./search";

const numbered = (prefix: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${prefix}${String(index).padStart(3, "0")}`);

/** "ze" is in more meanings than the full-text index is asked for, "yak" in few. */
const meanings: Record<string, string> = {
  Zebra: "no yak",
  amaze: "(zeal) or yakking",
  blaze: "a kayak on fire\n[example: zero yaks]",
  yak: "an ox",
  kayak: "a boat, not a yak",
  ...Object.fromEntries(numbered("word", 450).map((word) => [word, "next to zero"])),
};

async function openSearch() {
  const {
    userDb,
    models: { vocabularyModel },
  } = await createLearner();
  const builder = new VocabularyBuilder();
  // Inserted backwards, so that rows read merely in the order of insertion would fail the
  // comparison.
  const pairs = Object.entries(meanings)
    .reverse()
    .map(
      ([vocabularyText, meaning]) =>
        [builder.build({ vocabularyText, definitions: [{ meaning }] }), ENGLISH] as const,
    );
  await userDb.transaction((transaction) =>
    vocabularyModel.insertMultipleVocabulary(transaction, pairs, "remote"),
  );
  const search = async (typed: string, limit: number, offset = 0, database = userDb) => {
    const page = { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit, offset };
    const { vocabularyList } = await vocabularyModel.getVocabularyListBySearching(
      database,
      ENGLISH,
      typed,
      page,
    );
    return vocabularyList.map(({ vocabularyText }) => vocabularyText);
  };
  return { userDb, vocabularyModel, search };
}

// "blaze" is in no list: its name and "kayak" hold the typed letters only inside a word, and the
// words of its example do not count.
test.each([
  ["ze", ["amaze", "Zebra", ...numbered("word", 450)]],
  ["yak", ["kayak", "yak", "amaze", "Zebra"]],
  ["YAK ze", ["amaze", "Zebra"]],
  ["*", []],
])(
  "%s: names come before meanings, on pages of any size, and these are what is selected",
  async (typed, found) => {
    const { userDb, vocabularyModel, search } = await openSearch();
    expect(await search(typed, 1000)).toEqual(found);
    // For "ze", limit 2 at offset 1 expects "Zebra" and "word000", a page that spans both passes
    // of the search.
    for (const [limit, offset] of [
      [1, 0],
      [2, 1],
      [2, 3],
    ] as const)
      expect(await search(typed, limit, offset)).toEqual(found.slice(offset, offset + limit));
    expect(await vocabularyModel.getCount(userDb, selectFound(ENGLISH, typed))).toBe(found.length);
  },
);

test("a frequent word is not sorted among all its hits, and for a rare one the set is not read", async () => {
  const { userDb, search } = await openSearch();
  const getPlans = async (typed: string) => {
    const plans: string[] = [];
    // Statements still run for real: the search goes on to the meanings only when the names
    // returned too few rows.
    const explaining: DatabaseHandle = {
      ...userDb,
      async executeSql<Row>(sql: string, params?: readonly SqlValue[]) {
        const { rows } = await userDb.executeSql<{ detail: string }>(`EXPLAIN QUERY PLAN ${sql}`, params);
        if (sql.includes("wend_vocabulary_overview")) plans.push(...rows.map(({ detail }) => detail));
        return userDb.executeSql<Row>(sql, params);
      },
    };
    await search(typed, 50, 0, explaining);
    return plans;
  };
  const inOrder = expect.stringContaining("COVERING INDEX idx_vocabulary_overview_name");
  // One plan row for each pass, names and then meanings; a separate sorting step would add a row
  // and fail this.
  expect(await getPlans("ze")).toEqual([inOrder, inOrder]);
  expect((await getPlans("yak")).join()).not.toContain("setId=?");
});
