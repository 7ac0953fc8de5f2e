/*
 * Tests the review, quiz and word book models on the terms of a prepared learner. A test opens its
 * learner with openReviews, changes single terms through `edit` where it needs to, and compares
 * what the models then read. Expected ids and counts rest on the same prepared terms throughout,
 * so a change to that data touches many tests at once. The last table runs the models' reads once
 * more, not for their results but to see whether their queries use an index.
 */
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { CATEGORIES, CHINESE, createLearner, daysAgo, ENGLISH } from "../testing/createLearner";
import { findFullScans } from "../testing/findFullScans";
import { countReviews } from "./countReviews";
import type { VocabularyChange } from "./writeTerms";

const { ACTIVE, ARCHIVED, STARED } = VocabularyStatus;
/**
 * With these values a term of level 1 waits one day and one of level 9 waits 256. A term at
 * maxLevel is not asked for any more.
 */
const timing = { initialInterval: 24, maxLevel: 10 };
const byName = { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: 20 };
const lesson = { sortType: VocabularySortType.RANDOM, limit: 20 };
const setId = ENGLISH;

/**
 * Spreads the models next to the learner's own fields, so that a test can pick both in one step.
 */
async function openReviews() {
  const learner = await createLearner();
  const { userDb, models } = learner;
  // Saves all the given changes in one transaction, each wrapped in a list of its own. A change
  // names the term and just the fields that are to differ.
  const edit = (...terms: VocabularyChange[]) =>
    userDb.transaction((transaction) =>
      models.vocabularyModel.updateMultipleVocabulary(
        transaction,
        terms.map((term) => [term]),
        "local",
      ),
    );
  return { ...learner, ...models, edit };
}

/**
 * Lessons come in random order, so the ids are sorted before they are compared. Expected lists
 * have to be written in sorted order too.
 */
const toIds = ({ vocabularyList }: { vocabularyList: { vocabularyId: string }[] }) =>
  vocabularyList.map(({ vocabularyId }) => vocabularyId).sort();

// The three skills must give the same answers here, so the prepared terms have to be equally new
// or due in each of them.
test.each(["spacedRepetitionModel", "writingModel", "speakingModel"] as const)(
  "%s tells new terms from due ones, in lists and counts alike",
  async (name) => {
    const { [name]: model, userDb } = await openReviews();
    expect(toIds(await model.getNewVocabularyList(userDb, { setId }, lesson))).toEqual(["plum", "run"]);
    expect(toIds(await model.getDueVocabularyList(userDb, { setId }, timing, lesson))).toEqual([
      "apple",
      "category theory",
      "pear",
      "star",
    ]);
    expect(await model.getNewCount(userDb, { setId })).toBe(2);
    expect(await model.getDueCount(userDb, { setId }, timing)).toBe(4);
    // Without a setId the count reaches across sets and finds one due term more than the four of
    // this set.
    expect(await model.getDueCount(userDb, {}, timing)).toBe(5);
    expect(await model.getDueCount(userDb, { setId, statuses: [ARCHIVED] }, timing)).toBe(0);
    // No level lies below a maximum of 0, so every term counts as mastered.
    expect(await model.getDueCount(userDb, { setId }, { ...timing, maxLevel: 0 })).toBe(0);
    // The word books must add up to the counts above: 1 + 2 + 1 gives the 4 due terms, 0 + 1 + 1
    // the 2 new ones. Poems has no terms and must still be listed, with zeros.
    const categoryNames = ["Study", "Fruit", "Default wordbook", "Poems"];
    const [counts] = await countReviews(userDb, { setId, categoryNames }, [{ model, timing }]);
    expect(Object.fromEntries(counts ?? [])).toMatchObject({
      Study: { due: 1, new: 0 },
      Fruit: { due: 2, new: 1 },
      "Default wordbook": { due: 1, new: 1 },
      Poems: { due: 0, new: 0 },
    });
  },
);

// Each row holds a level, the days since the last review and whether the term is then due. Level 0
// waits for nothing, level 9 waits 256 days, which is 2 to the power of 8, and level 10 equals
// maxLevel, so that even 9999 days do not bring it back.
test.each([
  [0, 0, true],
  [1, 1, true],
  [9, 256, true],
  [10, 9999, false],
])("a term of level %i is due once %i days have passed: %s", async (level, days, isDue) => {
  const { spacedRepetitionModel, userDb, edit } = await openReviews();
  const check = async (seconds: number) => {
    // Shifts the review away from the exact day. A negative number makes it more recent: -9 leaves
    // nine seconds to go until the term is due, and 0 puts it right on the limit.
    const lastLearnedAt = new Date(daysAgo(days).getTime() - seconds * 1000);
    await edit({ vocabularyId: "书", level, lastLearnedAt });
    const filter = { setId: CHINESE };
    return toIds(await spacedRepetitionModel.checkDueVocabularyById(userDb, "书", filter, timing));
  };
  // The nine seconds also leave room for the time that saving and reading take; with a tiny shift
  // the term could become due in between. For level 0 the review lies nine seconds in the future,
  // which must not count as due yet.
  expect(await check(-9)).toEqual([]);
  expect(await check(0)).toEqual(isDue ? ["书"] : []);
});

test.each(["spacedRepetitionModel", "writingModel", "speakingModel"] as const)(
  "%s asks for a term again that was reviewed while the clock was ahead, unless it is mastered",
  async (name) => {
    const { [name]: model, userDb, edit } = await openReviews();
    // A negative number of days lies ahead, so this review is dated 400 days from now. By the
    // plain rule a term of level 1 would stay away for 401 days.
    const [lastLearnedAt, learned] = [daysAgo(-400), { setId: CHINESE }];
    // Writes the same level and time for all three skills, because the test runs once for each of
    // them.
    const review = (level: number) => {
      const skill = { level, disabled: false };
      const writing = { ...skill, lastWrittenAt: lastLearnedAt };
      return edit({
        vocabularyId: "书",
        level,
        lastLearnedAt,
        writing,
        speaking: { ...skill, lastSpokenAt: lastLearnedAt },
      });
    };
    await review(1);
    expect(toIds(await model.getDueVocabularyList(userDb, learned, timing, lesson))).toContain("书");
    // Level 10 is maxLevel, and the impossible date must not bring a mastered term back.
    await review(10);
    expect(toIds(await model.getDueVocabularyList(userDb, learned, timing, lesson))).not.toContain("书");
  },
);

test("a skill that is switched off for a term leaves it alone there, and only there", async () => {
  const { writingModel, speakingModel, userDb, edit } = await openReviews();
  // One of the two terms is new and the other due, so writing loses one of each: 2 new become 1,
  // and 4 due become 3. Speaking must keep its 2 new terms.
  await edit(
    { vocabularyId: "run", writing: { disabled: true } },
    { vocabularyId: "apple", writing: { disabled: true } },
  );
  expect(await writingModel.getNewCount(userDb, { setId })).toBe(1);
  expect(await writingModel.getDueCount(userDb, { setId }, timing)).toBe(3);
  expect(await speakingModel.getNewCount(userDb, { setId })).toBe(2);
});

test("the word book to review first is the preferred one if it has anything, else the one with the most", async () => {
  const { spacedRepetitionModel: model, userDb, edit } = await openReviews();
  const getDue = (preferred?: string) => model.getLongestDueCount(userDb, ENGLISH, timing, preferred);
  // Fruit has two due terms and Study one. Study is still chosen when preferred, since having
  // anything at all is enough.
  expect([await getDue("Fruit"), await getDue("Study")]).toEqual(["Fruit", "Study"]);
  // Before this, Fruit and the default word book have one new term each. Moving "run" gives Fruit
  // two and makes the largest one unambiguous.
  await edit({ vocabularyId: "run", category: { categoryName: "Fruit" } });
  // Study has no new terms, so the preference for it is passed over in favour of Fruit.
  expect([await getDue(), await model.getLongestNewCount(userDb, ENGLISH, "Study")]).toEqual([
    "Fruit",
    "Fruit",
  ]);
  // Poems has nothing due and gives way as well. A set without terms has no word book to name, and
  // the answer is an empty string.
  expect([await getDue("Poems"), await model.getLongestNewCount(userDb, "nobody's")]).toEqual(["Fruit", ""]);
});

// Several filters widen the list instead of narrowing it: "cat" comes in as archived and "library"
// as mastered. ACTIVE takes in the starred term too, while STARED asks for that one alone. No
// filter at all lists everything but the deleted word.
test.each([
  [[ACTIVE], ["apple", "category theory", "library", "pear", "plum", "run", "star"]],
  [[STARED], ["star"]],
  [[ARCHIVED, VocabularyFilterEnum.MASTER_ALL] as const, ["cat", "library"]],
  [[VocabularyFilterEnum.MASTER_ALL] as const, ["library"]],
  [[VocabularyStatus.DELETED], ["typo"]],
  [[], ["apple", "cat", "category theory", "library", "pear", "plum", "run", "star", "the"]],
])("the list for %j leaves out deleted words unless it asks for them", async (statusFilters, ids) => {
  const { spacedRepetitionModel, userDb, edit } = await openReviews();
  // At level 10 the deleted word would also pass as mastered, so the rows with MASTER_ALL show
  // that its status still keeps it out.
  await edit({ vocabularyId: "typo", level: 10 });
  const result = await spacedRepetitionModel.getVocabularyListMultiFilter(
    userDb,
    { setId, statusFilters, categoryNames: [] },
    byName,
  );
  // The longest list has nine terms and the limit is 20, so the total has to equal the length of
  // the page.
  expect([toIds(result), result.totalCount]).toEqual([ids, ids.length]);
});

test("a course goes on with its least known due lesson and counts the lessons that have reached a level", async () => {
  const { spacedRepetitionModel: model, vocabularyModel, userDb } = await openReviews();
  const filter = { setId, categoryNames: ["Fruit"] };
  // The second argument is the lesson to leave out. No term is called "x", so the least known one
  // comes first, and leaving out "apple" leads on to "pear".
  expect((await model.getDueNextLesson(userDb, "x", filter, timing))?.vocabularyId).toBe("apple");
  expect((await model.getDueNextLesson(userDb, "apple", filter, timing))?.vocabularyId).toBe("pear");
  // The filter leaves nothing but the lesson that is to be skipped, so there is no next one.
  expect(
    await model.getDueNextLesson(userDb, "pear", { ...filter, vocabularyIds: ["pear"] }, timing),
  ).toBeUndefined();
  // Terms count when they stand at the level or above it: all three of Fruit have reached 0, and
  // just "pear" has reached 3.
  expect(await model.getLessonByLevelTotal(userDb, 0, filter)).toBe(3);
  expect(await model.getLessonByLevelTotal(userDb, 3, filter)).toBe(1);
  expect((await vocabularyModel.getCourseLessonReviewById(userDb, "pear", "Fruit", ENGLISH))?.level).toBe(3);
  // The word book has to match as well: "pear" is in Fruit, so asking for it in Study finds
  // nothing.
  expect(await vocabularyModel.getCourseLessonReviewById(userDb, "pear", "Study", ENGLISH)).toBeNull();
});

test("a quiz draws from the terms of a set, narrowed to word books and to what is learned", async () => {
  const { quizModel, userDb, edit } = await openReviews();
  // The draw is random, so the ids are sorted, and the limit of 99 is high enough to cut nothing
  // off.
  const draw = async (filter: object) =>
    (await quizModel.getIdsWithMeaning(userDb, { setId, ...filter }, 99)).sort();
  expect(await draw({})).toEqual(["apple", "category theory", "library", "pear", "plum", "run", "star"]);
  // "plum" is new in all three skills up to here. A single writing review must be enough to make
  // it a learned term.
  await edit({ vocabularyId: "plum", writing: { level: 1, lastWrittenAt: daysAgo(1) } });
  expect(await draw({ categoryNames: ["Fruit"], learnedOnly: true })).toEqual(["apple", "pear", "plum"]);
  // That review was the one sign that "plum" is learned, and it stops counting once writing is
  // switched off for the term.
  await edit({ vocabularyId: "plum", writing: { disabled: true } });
  expect(await draw({ categoryNames: ["Fruit"], learnedOnly: true })).toEqual(["apple", "pear"]);
});

test("word books are listed with their levels and pictures, empty ones too, deleted ones not", async () => {
  const { categoryModel, userDb, edit } = await openReviews();
  // Starring "plum" checks that the word book still counts it under ACTIVE, and level 4 puts it
  // into the range from 4 to 6 for writing.
  await edit({ vocabularyId: "plum", vocabularyStatus: STARED, writing: { level: 4 } });
  const getList = (limit: number, offset?: number) =>
    categoryModel.getCategoryListByVocabularyStatus(userDb, setId, ACTIVE, {
      sortType: CategorySortType.SORT_BY_COUNT_DESC,
      limit,
      offset,
    });
  const { categoryList, ...totals } = await getList(10);
  // The total of 7 words is the sum of the four counts below, 3 + 2 + 2 + 0.
  expect(totals).toEqual({ totalCategory: 4, totalWord: 7 });
  expect(categoryList.map(({ categoryName, totalCount }) => [categoryName, totalCount])).toEqual([
    ["Fruit", 3],
    ["Default wordbook", 2],
    ["Study", 2],
    ["Poems", 0],
  ]);
  // Names only some of the level counts; the comparison ignores the others. For spaced repetition
  // 1 + 2 covers the three terms of Fruit.
  const fruit = {
    categoryName: "Fruit",
    categoryImage: "https://example.com/Fruit.png",
    srLevel0Count: 1,
    srLevel1To3Count: 2,
    wrLevel0Count: 0,
    wrLevel4To6Count: 1,
    skLevel0Count: 1,
  };
  expect(categoryList[0]).toMatchObject(fruit);
  // An offset of 3 leads to the fourth word book. It is empty, and its level counts must be zeros
  // instead of missing.
  expect((await getList(1, 3)).categoryList).toMatchObject([{ categoryName: "Poems", srLevel0Count: 0 }]);
  const getByName = async (name: string) =>
    (await categoryModel.getCategoryByName(userDb, setId, ACTIVE, name)).categoryList;
  expect([await getByName("Fruit"), await getByName("Old")]).toMatchObject([[fruit], []]);
});

test("typed names are completed from the set's word books first, then from all others", async () => {
  const { categoryModel, userDb } = await openReviews();
  const suggest = async (prefix: string, limit = 10, offset?: number) =>
    (await categoryModel.getCategoryNameSuggestions(userDb, setId, prefix, limit, offset)).categoryNames;
  expect(await suggest("stu")).toEqual(["Study", "Fruit", "Poems"]);
  expect(await suggest("")).toEqual(["Default wordbook", "Fruit", "Study", "Poems"]);
  // The first call must return the second and third name of the list above. An offset beyond the
  // end gives an empty page and no error.
  expect([await suggest("", 2, 1), await suggest("", 2, 9)]).toEqual([["Fruit", "Study"], []]);
  expect(await categoryModel.getCategory(userDb, "Study")).toEqual({
    categoryList: [{ categoryName: "Study", categoryImage: "https://example.com/Study.png" }],
  });
  expect(await categoryModel.getCategory(userDb, "nobody's")).toEqual({ categoryList: [] });
  // The answer depends on the status asked for: Fruit has active terms but no archived ones.
  expect(await categoryModel.hasCategory(userDb, setId, ACTIVE, "Fruit")).toBe(true);
  expect(await categoryModel.hasCategory(userDb, setId, ARCHIVED, "Fruit")).toBe(false);
  expect(await categoryModel.checkHasAnyCategory(userDb)).toEqual({ hasAny: true });
});

type Models = Awaited<ReturnType<typeof openReviews>>;
type Database = Models["userDb"];
const categoryNames = ["Fruit", "Study"];
const list = { setId, statusFilters: [ACTIVE] };
const sortType = CategorySortType.SORT_BY_NAME_ASC;

// Each row pairs a title with one read of a model. Filters vary between the rows because they
// change the query, and with it the indexes that can serve it. A new read in a model is checked
// only if it gets a row here.
test.each<[string, (models: Models, database: Database) => Promise<unknown>]>([
  ["a term", ({ vocabularyModel }, db) => vocabularyModel.getVocabularyById(db, "run")],
  ["known ids", ({ vocabularyModel }, db) => vocabularyModel.vocabularyIdsExist(db, ["run"])],
  ["a page of terms", ({ vocabularyModel }, db) => vocabularyModel.getVocabularyList(db, { setId }, byName)],
  ["the number of words", ({ vocabularyModel }, db) => vocabularyModel.countAddedWord(db)],
  [
    "the videos of play lists",
    ({ vocabularyModel }, db) => vocabularyModel.getVideoByPlayList(db, ["songs"]),
  ],
  ["the last download", ({ vocabularyModel }, db) => vocabularyModel.getLatestSyncTime(db)],
  [
    "typed words",
    ({ vocabularyModel }, db) => vocabularyModel.getVocabularyListBySearching(db, setId, "ap", byName),
  ],
  [
    "duplicates",
    ({ vocabularyLocalDataModel }, db) =>
      vocabularyLocalDataModel.getVocabularyTermsExistId(db, ["run"], setId),
  ],
  [
    "terms with meanings",
    ({ vocabularyLocalDataModel }, db) => vocabularyLocalDataModel.vocabularyDefinitionExist(db, ["run"]),
  ],
  [
    "a filtered list",
    ({ spacedRepetitionModel }, db) =>
      spacedRepetitionModel.getVocabularyListMultiFilter(db, { ...list, categoryNames, timing }, byName),
  ],
  [
    "a list while typing",
    ({ spacedRepetitionModel }, db) =>
      spacedRepetitionModel.getVocabularyListMultiFilter(db, { ...list, textSearch: "ap" }, byName),
  ],
  [
    "a new lesson",
    ({ writingModel }, db) => writingModel.getNewVocabularyList(db, { setId, categoryNames }, lesson),
  ],
  [
    "a due lesson",
    ({ speakingModel }, db) => speakingModel.getDueVocabularyList(db, { setId }, timing, lesson),
  ],
  ["due terms of all sets", ({ writingModel }, db) => writingModel.getDueCount(db, {}, timing)],
  [
    "due terms per word book",
    ({ writingModel }, db) => countReviews(db, { setId, categoryNames }, [{ model: writingModel, timing }]),
  ],
  ["the word book to review", ({ writingModel }, db) => writingModel.getLongestDueCount(db, setId, timing)],
  [
    "the next lesson",
    ({ spacedRepetitionModel }, db) =>
      spacedRepetitionModel.getDueNextLesson(db, "x", { setId, vocabularyIds: ["run"] }, timing),
  ],
  [
    "the terms of a game",
    ({ quizModel }, db) => quizModel.getIdsWithMeaning(db, { setId, categoryNames }, 9),
  ],
  [
    "the learned terms of a quiz",
    ({ quizModel }, db) => quizModel.getIdsWithMeaning(db, { setId, learnedOnly: true }, 9),
  ],
  [
    "word books",
    ({ categoryModel }, db) =>
      categoryModel.getCategoryListByVocabularyStatus(db, setId, ACTIVE, { sortType, limit: 9 }),
  ],
  ["markers of word books", ({ categoryModel }, db) => categoryModel.getAllLangCategory(db, CATEGORIES)],
  [
    "names of word books",
    ({ categoryModel }, db) => categoryModel.getCategoryNameSuggestions(db, setId, "f", 9),
  ],
])("%s: no query goes through a whole table without an index", async (_, read) => {
  const models = await openReviews();
  // The read works on the database that findFullScans passes in, which is why the rows take it as
  // a parameter and do not use userDb. Comparing with an empty list lets a failure show the scans
  // that were found.
  expect(await findFullScans(models.userDb, (database) => read(models, database))).toEqual([]);
});
