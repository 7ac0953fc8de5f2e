/*
 * Tests word books by sending actions to a running ManageSaga and checking its answers and the
 * stored rows. Each test calls `start` for a signed-in learner and helpers that add, rename and
 * list word books. Expected names and counts rest on the learner's sample data, which already
 * holds Fruit, Poems and Study and a deleted Old, so a change there shifts the numbers here. Some
 * tests write through the models directly, to set up states without going through the saga.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { CATEGORIES, CHINESE, ENGLISH, USER_ID } from "@/database/testing/createLearner";
import { signInLearner } from "../testing/signInLearner";
import { ManageSaga } from "./ManageSaga";

const { ACTIVE, ARCHIVED, DELETED } = VocabularyStatus;
const {
  MANAGE__FETCH_CATEGORY,
  MANAGE__FETCH_ONE_CATEGORY,
  MANAGE__FORMAT_CATEGORY,
  MANAGE__INSERT_CATEGORY,
  MANAGE__PREPARE_FETCH_CATEGORY,
  MANAGE__UPDATE_CATEGORY,
} = ActionType;

/**
 * Receives the failures that would otherwise be reported, so that a test can count them.
 */
const reports = jest.fn();
beforeEach(() => setFailureReporter(reports));

const active = { setId: ENGLISH, vocabularyStatus: ACTIVE };
const getNames = ({ categoryList }: { categoryList: { categoryName: string }[] }) =>
  categoryList.map(({ categoryName }) => categoryName);

async function start() {
  const learner = await signInLearner((services) => new ManageSaga(services));
  const { ask, models, userDb } = learner;
  const add = (categoryName: string, setId = ENGLISH) =>
    ask(MANAGE__INSERT_CATEGORY, { vocabularyCategory: { categoryName, categoryImage: "a.png" }, setId });
  const rename = (oldVocabularyName: string, categoryName: string) =>
    ask(MANAGE__UPDATE_CATEGORY, {
      vocabularyCategory: { categoryName, categoryImage: "b.png" },
      setId: ENGLISH,
      oldVocabularyName,
    });
  // Reads the set of markers unless told otherwise. Sorting keeps the expectations independent of
  // the order in which rows come back.
  const getMarkers = async (setId = CATEGORIES) =>
    (await models.categoryModel.getAllLangCategory(userDb, setId))
      .map(({ categoryName, vocabularyStatus }) => `${categoryName} ${vocabularyStatus}`)
      .sort();
  // Writes the category straight onto the word, so a new name gets words but no marker.
  const file = (vocabularyId: string, categoryName: string) =>
    userDb.transaction((transaction) =>
      models.vocabularyModel.updateVocabulary(
        transaction,
        { vocabularyId, category: { categoryName } },
        undefined,
        "local",
      ),
    );
  return { ...learner, add, rename, getMarkers, file };
}

test("a deleted word book can be made again, and the old name of another is free", async () => {
  const { add, rename, getMarkers, getTerm } = await start();
  // Old has a deleted marker, which is updated and comes back; New has none, so one is inserted.
  for (const name of ["Old", "New"])
    expect(await add(name)).toEqual({ vocabularyCategory: { categoryName: name, categoryImage: "a.png" } });
  const markers = ["Fruit ACTIVE", "New ACTIVE", "Old ACTIVE", "Poems ACTIVE", "Study ACTIVE"];
  expect(await getMarkers()).toEqual(markers);
  // A marker's text is its id, a line break, ten spaces and the picture.
  expect(await getTerm(`category_New_${CATEGORIES}`)).toMatchObject({
    vocabularyText: `category_New_${CATEGORIES}\n          [image: a.png]`,
    category: { categoryName: "New", categoryImage: "a.png" },
  });

  await rename("New", "Newer");
  // Renaming rewrites the text but keeps the id, so the marker is still found under New. The `s`
  // flag lets the dot cross the line break before the picture.
  expect((await getTerm(`category_New_${CATEGORIES}`))?.vocabularyText).toMatch(
    /^category_Newer_.*b\.png\]$/s,
  );
  // The id made from "New" still belongs to Newer, so this marker gets a random one. Both must be
  // listed.
  await add("New");
  expect(await getMarkers()).toEqual([...markers, "Newer ACTIVE"].sort());
  expect(await add("")).toHaveProperty("errorCode");
  expect(await rename("Fruit", "")).toHaveProperty("errorCode");
});

test("no word book takes the name of another, whose words could never be told apart again", async () => {
  const { add, rename, file, getTerm, ask } = await start();
  // Without a marker, in another language, and archived.
  await file("书", "Trips");
  await file("cat", "Pets");
  const taken = { errorCode: ErrorCode.CATEGORY__ALREADY_EXISTS };
  // Names are compared loosely, so "fruit" is refused as well as "Fruit". The default name is
  // taken even where no marker carries it.
  for (const name of ["Fruit", "fruit", "Poems", "Trips", "Pets", baseConstants.defaultCategoryName]) {
    expect(await add(name)).toMatchObject(taken);
    expect(await rename("Study", name)).toMatchObject(taken);
  }
  // The refused renames must not have moved any words: `library` is still in Study.
  expect((await getTerm("library"))?.category?.categoryName).toBe("Study");
  const named = { ...active, categoryName: "Fruit" };
  // Each `add` sends a.png, so seeing that picture on Fruit would mean a refused call had written
  // it.
  expect(await ask(ActionType.CATEGORY__FETCH_BY_NAME, named)).not.toMatchObject({
    categoryList: [{ categoryImage: "a.png" }],
  });
  // It may get another cover alone, or other capitals.
  for (const name of ["Study", "STUDY"])
    expect(await rename("Study", name)).toHaveProperty("vocabularyCategory");
});

test("a word book that is made again shows its new picture, not the one its deleted words keep", async () => {
  const { add, models, userDb } = await start();
  const category = { categoryName: "Old", categoryImage: "before.png" };
  // Leaves a word in Old with an earlier picture, which competes with the one that `add` sends
  // below.
  await userDb.transaction((transaction) =>
    models.vocabularyModel.updateVocabulary(
      transaction,
      { vocabularyId: "typo", category },
      undefined,
      "local",
    ),
  );
  await add("Old");
  expect(await models.categoryModel.getCategoryByName(userDb, ENGLISH, ACTIVE, "Old")).toMatchObject({
    categoryList: [{ categoryImage: "a.png" }],
  });
});

test("a new learner's first word book makes the set that holds the markers", async () => {
  const { add, models, userDb, getMarkers } = await start();
  // The given set is Vietnamese, yet the marker goes to the learner's English category set:
  // `binh_vi_any` leads to `binh_en_category`.
  await add("Sport", "binh_vi_any");
  expect(await getMarkers("binh_en_category")).toEqual(["Sport ACTIVE"]);
  expect((await models.setModel.getSetById(userDb, "binh_en_category"))?.set).toMatchObject({
    setName: "English Category",
    setType: SetType.CATEGORY,
  });
});

test("markers among the English words move to their own set, and deleted word books stay deleted", async () => {
  const { ask, models, userDb, getMarkers, getTerm } = await start();
  // Three cases: Fruit already has a marker in the right set, Sport has none there, and Gone is
  // deleted and must keep that status.
  const old = Object.entries({ Fruit: ACTIVE, Sport: ACTIVE, Gone: DELETED }).map(
    ([name, vocabularyStatus]) => {
      const id = `category_${name}_${ENGLISH}`;
      const category = { categoryName: name, categoryImage: "c.png" };
      const fields = { vocabularyId: id, vocabularyText: id, vocabularyStatus, category };
      return [new VocabularyBuilder().build(fields), ENGLISH] as const;
    },
  );
  // Inserted through the model, since `add` writes to the set of markers and could not put them
  // here.
  await userDb.transaction((transaction) =>
    models.vocabularyModel.insertMultipleVocabulary(transaction, old, "remote"),
  );
  await ask(MANAGE__FORMAT_CATEGORY, { userId: USER_ID });
  expect(await getMarkers(ENGLISH)).toEqual([]);
  // Fruit appears once, because a marker whose id is already known is not inserted again. Old,
  // Poems and Study were there before.
  expect(await getMarkers()).toEqual([
    ...["Fruit ACTIVE", "Gone DELETED", "Old DELETED"],
    ...["Poems ACTIVE", "Sport ACTIVE", "Study ACTIVE"],
  ]);
  const moved = `category_Sport_${CATEGORIES}`;
  // Moved markers have twelve spaces before the picture, where added ones have ten.
  expect((await getTerm(moved))?.vocabularyText).toBe(`${moved}\n            [image: c.png]`);

  // With its table gone the move has to fail. The failure is reported once and answered with null.
  await userDb.executeSql("ALTER TABLE wend_vocabulary RENAME TO lost");
  reports.mockClear();
  expect(await ask(MANAGE__FORMAT_CATEGORY, { userId: USER_ID })).toBeNull();
  expect(reports).toHaveBeenCalledTimes(1);
});

test("word books and clip books are listed page by page", async () => {
  const { ask, add } = await start();
  // Twenty new word books join four that are already listed, which makes 24: a page of 20 and a
  // page of 4.
  for (let index = 10; index < 30; index++) await add(`Book ${index}`);
  const sortType = CategorySortType.SORT_BY_NAME_ASC;
  const pages = [];
  for (const setId of [ENGLISH, CHINESE]) {
    // Preparing starts the list again from its first page; each fetch after it gives the next one.
    await ask(MANAGE__PREPARE_FETCH_CATEGORY, { filterCondition: { ...active, setId }, sortType });
    pages.push(await ask(MANAGE__FETCH_CATEGORY), await ask(MANAGE__FETCH_CATEGORY));
  }
  // A short page does not yet say `noMore`. That comes with the empty page after it. Both
  // languages list the same number, as word books are shared between them.
  expect(
    pages.map(({ categoryList, noMore, totalCategory }) => [categoryList.length, noMore, totalCategory]),
  ).toEqual([
    ...[
      [20, false, 24],
      [4, false, 24],
    ],
    ...[
      [20, false, 24],
      [4, false, 24],
    ],
  ]);
  expect(await ask(MANAGE__FETCH_CATEGORY)).toMatchObject({
    categoryList: [],
    noMore: true,
    totalWord: 2,
  });

  await ask(ActionType.MANAGE__PREPARE_FETCH_CLIP_BOOK, { filterCondition: active, sortType });
  const clipBooks = await ask(ActionType.MANAGE__FETCH_CLIP_BOOK);
  expect([getNames(clipBooks), clipBooks.totalWord]).toEqual([["Songs", "Travel clips"], 3]);
  // The limit shortens the page, not the total: both clip books are still counted.
  const library = { setStatus: SetStatus.ACTIVE, limit: 1 };
  expect(await ask(ActionType.MY_LIBRARY__FETCH_ALL_CLIP_BOOK, library)).toMatchObject({ totalCategory: 2 });
  const most = { filterCondition: active, sortType: CategorySortType.SORT_BY_COUNT_DESC, limit: 1 };
  expect(getNames(await ask(ActionType.MY_LIBRARY__FETCH_CATEGORY, most))).toEqual(["Fruit"]);
});

test("the word book to open first is the chosen one, then the one to review, then those with the most words", async () => {
  const { ask, file } = await start();
  await file("run", "Fruit");
  const open = async (filterCondition: typeof active, selectedCategoryName?: string) =>
    getNames(
      await ask(MANAGE__FETCH_ONE_CATEGORY, { filterCondition, initialInterval: 24, selectedCategoryName }),
    );
  expect(await open(active, "Study")).toEqual(["Study"]);
  expect(await open(active)).toEqual(["Fruit"]);
  // Asking for "Default wordbook" does not narrow the list to one: four word books come back, with
  // Fruit first.
  expect((await open(active, "Default wordbook"))[0]).toBe("Fruit");
  expect(await open(active, "Default wordbook")).toHaveLength(4);
  const named = { ...active, categoryName: "Study" };
  expect(await ask(ActionType.CATEGORY__FETCH_BY_NAME, named)).toMatchObject({
    categoryList: [{ totalCount: 2 }],
  });
  // Study has no archived words, so it is left out for that status.
  expect(
    getNames(await ask(ActionType.CATEGORY__FETCH_BY_NAME, { ...named, vocabularyStatus: ARCHIVED })),
  ).toEqual([]);
});

test("each skill counts what is due and new, a word book without words included", async () => {
  const { ask } = await start();
  const payload = { setId: ENGLISH, initialInterval: 24, categoryNames: ["Fruit", "Poems"] };
  // Poems has a marker but no words, and must still be answered with zeros instead of being
  // absent.
  for (const type of [
    ActionType.MANAGE__FETCH_SPACED_REPETITION_DUE_AND_NEW_COUNTS,
    ActionType.MANAGE__FETCH_WRITING_DUE_AND_NEW_COUNTS,
    ActionType.MANAGE__FETCH_SPEAKING_DUE_AND_NEW_COUNTS,
  ])
    expect(await ask(type, payload)).toEqual({ Fruit: { due: 2, new: 1 }, Poems: { due: 0, new: 0 } });
  expect(await ask(ActionType.LIBRARY__FETCH_DUE_AND_NEW_COUNTS, { initialInterval: 24 })).toEqual({
    count: 5,
  });
});

test("the skills are counted in one query, and again only where a word has changed or become due", async () => {
  const { ask, file, models, userDb } = await start();
  const executeSql = jest.spyOn(userDb, "executeSql");
  const payload = { setId: ENGLISH, initialInterval: 24, categoryNames: ["Fruit", "Study", "Poems"] };
  // Asks for the three skills at the same moment and gives the spaced repetition answer, along
  // with the names that each counting query was given.
  const count = async () => {
    executeSql.mockClear();
    const [input] = await Promise.all(
      (["SPACED_REPETITION", "WRITING", "SPEAKING"] as const).map((skill) =>
        ask(ActionType[`MANAGE__FETCH_${skill}_DUE_AND_NEW_COUNTS`], payload),
      ),
    );
    // Other queries may run too, so only those on the overview are kept. Their last parameter
    // holds the word book names as JSON.
    const passes = executeSql.mock.calls.filter(([sql]) => sql.includes("wend_vocabulary_overview"));
    return { ...input, counted: passes.map(([, params]) => JSON.parse(String(params?.at(-1)))) };
  };
  // Three requests share one query over all three names. Asking again without a change runs none.
  expect(await count()).toMatchObject({ counted: [payload.categoryNames], Fruit: { due: 2, new: 1 } });
  expect(await count()).toMatchObject({ counted: [], Fruit: { due: 2, new: 1 } });

  // The word leaves Fruit for Poems, so those two are counted again while Study is not.
  await file("plum", "Poems");
  expect(await count()).toMatchObject({
    counted: [["Fruit", "Poems"]],
    Fruit: { new: 0 },
    Poems: { new: 1 },
  });
  // Once reviewed, the word is no longer new, and it is not due yet either.
  const reviewed = { vocabularyId: "plum", level: 1, lastLearnedAt: new Date() };
  await userDb.transaction((transaction) =>
    models.vocabularyModel.updateVocabulary(transaction, reviewed, undefined, "local"),
  );
  expect(await count()).toMatchObject({ counted: [["Poems"]], Poems: { due: 0, new: 0 } });

  // Moves the clock 25 hours on, past the interval of 24, so the word falls due without any write.
  // The real clock returns even if the count fails.
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 25 * 60 * 60 * 1000);
  const later = await count().finally(() => clock.mockRestore());
  expect(later).toMatchObject({ Poems: { due: 1, new: 0 } });
});

// Study has due words and is named for them, but it has no new ones, so the answer there falls to
// Fruit.
test.each([
  ["DUE", "Study", "Study"],
  ["NEW", "Study", "Fruit"],
] as const)(
  "the word book with the most %s words is named, or '%s' if it has any",
  async (kind, categoryName, name) => {
    const { bus, file } = await start();
    await file("run", "Fruit");
    // Subscribes before publishing, so that the answer cannot be missed.
    const answer = new Promise((resolve) => {
      bus.subscribe(({ action }) => {
        if (action.type === ActionType[`MANAGE__FETCH__WRITING_GREATEST_${kind}_COUNTS_SUCCEEDED`])
          resolve(action.payload);
      });
    });
    const payload = { setId: ENGLISH, initialInterval: 24, categoryName };
    bus.publish({ type: ActionType[`MANAGE__FETCHING_WRITING_GREATEST_${kind}_COUNTS`], payload });
    expect(await answer).toEqual({ categoryName: name });
  },
);
