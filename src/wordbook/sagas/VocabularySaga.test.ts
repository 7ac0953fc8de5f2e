/*
 * These tests send requests to a VocabularySaga through ask and compare the answers, and mostly
 * also what is stored afterwards, with what is expected. Every test calls start for its own
 * signed-in learner, whose ready-made terms, such as "run", "typo" and the words in Fruit, the
 * expectations build on. Writes come first; getTerm and list then read the result back, so that an
 * answer alone does not pass for a stored change. Several tests send the same request twice,
 * because a repeated request must find what the first one left.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { VocabularyBuilder, type VocabularyFields } from "@/database/builders/VocabularyBuilder";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { VocabularyState } from "@/database/models/VocabularyModel";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { CATEGORIES, CHINESE, ENGLISH } from "@/database/testing/createLearner";
import { VocabularyResolver } from "@/validation/entities";
import { signInLearner } from "../testing/signInLearner";
import type { BulkEdit } from "./BulkEditor";
import type { FilterCondition } from "./selectByCondition";
import { VocabularySaga } from "./VocabularySaga";

const { ACTIVE, ARCHIVED, DELETED, STARED } = VocabularyStatus;
const {
  VOCABULARY__ADD,
  VOCABULARY__ADD_MULTIPLE,
  VOCABULARY__ALL_COUNT_FETCH,
  VOCABULARY__BULK_EDIT,
  VOCABULARY__EDIT,
  VOCABULARY__EDIT_CATEGORY,
  VOCABULARY__EDIT_MULTIPLE,
  VOCABULARY__FETCH,
  VOCABULARY__PREPARE_FETCH,
} = ActionType;

// Some tests ask for things that must fail and then check the error code. The reporter is replaced
// with one that does nothing, so that these expected failures are not reported.
beforeEach(() => setFailureReporter(() => {}));

/**
 * The saga is made inside the callback because its constructor needs the services, and
 * signInLearner is what hands them over.
 */
const start = () => signInLearner((services) => new VocabularySaga(services));
const builder = new VocabularyBuilder();
/**
 * The extra fields are spread last, so they win over the text and the meaning. The default meaning
 * stands in only for undefined: build("fig", "") keeps the empty meaning, which the test of
 * refused words needs.
 */
const build = (vocabularyText: string, meaning = "nghĩa", fields: VocabularyFields = {}) =>
  builder.build({ vocabularyText, definitions: [{ meaning }], ...fields });
const getMeanings = (term?: Vocabulary) => term?.definitions.map(({ meaning }) => meaning);

test("a saved word is one the server takes, with the picture of its word book", async () => {
  const { ask, getTerm } = await start();
  // The id is fixed so that the term can be read back by it. The category has a name but no
  // picture, so the picture that is checked below must have been filled in while saving.
  const fields = { category: { categoryName: "Fruit" }, vocabularyId: "fig" };
  const vocabulary = build("fig", "quả sung", fields);
  const answer = await ask(VOCABULARY__ADD, { vocabulary, setId: ENGLISH, checkDuplicate: true });
  expect(answer).toMatchObject({
    isNew: true,
    storedVocabularyId: "fig",
    vocabulary: { vocabularyId: "fig" },
  });
  const stored = await getTerm("fig");
  // The record is validated as it was read back, not as it was built, so that whatever saving adds
  // or drops is covered too.
  expect(new VocabularyResolver().isValid(stored, true)).toBe(true);
  expect(stored?.category?.categoryImage).toBe("https://example.com/Fruit.png");
});

test("what the server would never take is refused before it is stored", async () => {
  const { ask } = await start();
  const add = (vocabulary: Vocabulary) => ask(VOCABULARY__ADD, { vocabulary, setId: ENGLISH });
  const empty = build("fig", "");
  // A definition with an empty meaning counts as no definition. The failed answer still carries
  // the word that was sent, so the sender can tell which one was refused.
  expect(await add(empty)).toMatchObject({ errorCode: "VOCABULARY__NO_DEFINITIONS", vocabulary: empty });
  expect(await add(build(""))).toMatchObject({ errorCode: "VOCABULARY__EMPTY_VOCABULARY_TEXT" });
});

test("a word that the set has gets what is new; other sets and taken ids are left alone", async () => {
  const { ask, getTerm, list } = await start();
  const add = (vocabulary: Vocabulary, setId: string, checkDuplicate = true) =>
    ask(VOCABULARY__ADD, { vocabulary, setId, checkDuplicate });
  // The text has a second line with a tag, yet it must be recognised as the "run" that the set
  // has. The meaning is new and the word book is another one, so one request covers both
  // isExtended and isMoved.
  const again = build("run\n[plural: runs]", "vận hành", { category: { categoryName: "Sport" } });
  const answer = { isNew: false, storedVocabularyId: "run" };
  expect(await add(again, ENGLISH)).toMatchObject({ ...answer, isExtended: true, isMoved: true });
  // The second time, the meaning and the word book are already there, so both flags are false and
  // the term keeps three meanings instead of getting a fourth.
  expect(await add(again, ENGLISH)).toMatchObject({ ...answer, isExtended: false, isMoved: false });
  expect(await getTerm("run")).toMatchObject({
    vocabularyText: "run\n[plural: runs]",
    category: { categoryName: "Sport" },
  });
  expect(getMeanings(await getTerm("run"))).toEqual(["chạy", "điều hành", "vận hành"]);

  // The same record saved once more, in another set.
  const { vocabulary, isNew } = await add({ ...again, vocabularyId: "run" }, CHINESE);
  expect(isNew).toBe(true);
  // The id "run" belongs to the term in the English set. The copy must get an id of its own, or it
  // would overwrite that term.
  expect(vocabulary.vocabularyId).not.toBe("run");
  expect(await list({ setId: CHINESE })).toContain(vocabulary.vocabularyId);
  expect(getMeanings(await getTerm("run"))).toHaveLength(3);
  // Without the duplicate check, the same word in the same set is stored as a new term.
  expect(await add(again, ENGLISH, false)).toMatchObject({ isNew: true });
});

// Each row gives a title, the meaning that is added and the meanings expected afterwards, in
// order. In the second row "Chạy" matches "chạy" despite the capital: the stored spelling stays,
// the example and pos tags are taken over, and the platForm tag is dropped. In the third, both
// senses between the commas are known, so nothing changes. In the fourth, "chạy, chạy bộ" takes
// the place of "chạy" because it holds that sense and one more.
test.each<[string, string, string[]]>([
  ["as it is", "chạy", ["chạy", "điều hành"]],
  [
    "with another example",
    "Chạy\n[example: Run!]\n[pos: verb]\n[platForm: app]",
    ["chạy\n[example: Run!]\n[pos: verb]", "điều hành"],
  ],
  ["by only one of its senses, or by several", "điều hành, chạy", ["chạy", "điều hành"]],
  ["with one more sense", "chạy, chạy bộ", ["chạy, chạy bộ", "điều hành"]],
])("a known meaning that is added %s is not doubled", async (_, meaning, expected) => {
  const { ask, getTerm } = await start();
  const payload = { vocabulary: build("run", meaning), setId: ENGLISH, checkDuplicate: true };
  // The flag is derived from the row: the first meaning differs from "chạy" only in the second and
  // fourth rows, so only these expect the term to be extended.
  const isExtended = expected[0] !== "chạy";
  expect(await ask(VOCABULARY__ADD, payload)).toMatchObject({ isNew: false, isExtended });
  // Adding the same meaning again must change nothing, even in the rows where the first request
  // extended the term.
  expect(await ask(VOCABULARY__ADD, payload)).toMatchObject({ isNew: false, isExtended: false });
  expect(getMeanings(await getTerm("run"))).toEqual(expected);
});

test("a word that was pasted in another spelling is the one that is there", async () => {
  const { ask, getTerm } = await start();
  const add = (text: string, meaning: string) =>
    ask(VOCABULARY__ADD, { vocabulary: build(text, meaning), setId: ENGLISH, checkDuplicate: true });
  // This spelling has a zero-width space in front, a no-break space in the middle, and accents as
  // separate combining characters. The next request uses composed letters and a plain space, which
  // look the same on screen but differ as strings.
  const { storedVocabularyId } = await add("\u200bcafe\u0301\u00a0noir", "ca\u0300 phe\u0302");
  expect(await add("caf\u00e9 noir\n[ipa: x]", "c\u00e0 ph\u00ea")).toMatchObject({
    isNew: false,
    storedVocabularyId,
  });
  // The later text, with its ipa tag, has replaced the earlier one. There is one meaning and not
  // two, so the spellings of the meaning were matched as well, and it is stored in its composed
  // form.
  expect(await getTerm(storedVocabularyId)).toMatchObject({
    vocabularyText: "caf\u00e9 noir\n[ipa: x]",
    definitions: [{ meaning: "c\u00e0 ph\u00ea" }],
  });
});

// The rows differ in what the learner is told. A deleted word is answered as new although it keeps
// its old record, an archived one is reported as back, and a starred one is neither, because it
// was being learned all along.
test.each([
  [DELETED, { isNew: true }],
  [ARCHIVED, { isNew: false, isBack: true }],
  [STARED, { isNew: false, isBack: false }],
])("a word that is added again while it is %s is learned again", async (vocabularyStatus, answer) => {
  const { ask, list, getTerm } = await start();
  await ask(VOCABULARY__EDIT, { vocabulary: { vocabularyId: "run", vocabularyStatus } });
  const vocabulary = build("run");
  expect(await ask(VOCABULARY__ADD, { vocabulary, setId: ENGLISH, checkDuplicate: true })).toMatchObject({
    ...answer,
    storedVocabularyId: "run",
  });
  expect(await list({})).toContain("run");
  // Its star is not taken away.
  expect((await getTerm("run"))?.vocabularyStatus).toBe(vocabularyStatus === STARED ? STARED : ACTIVE);
});

test("words that are added together bring back the deleted ones, with their levels and without copies", async () => {
  const { ask, list, getTerm } = await start();
  // The term "typo" is a deleted one. It gets a level before it is added again, so that the test
  // can see whether its progress survives.
  await ask(VOCABULARY__EDIT, { vocabulary: { vocabularyId: "typo", level: 3 } });
  const vocabularyList = [
    build("fig"),
    build("typo\n[ipa: x]", "lỗi", { category: { categoryName: "Fruit" } }),
  ];
  const payload = { vocabularyList, setId: ENGLISH, ignoreDuplicates: true };
  expect((await ask(VOCABULARY__ADD_MULTIPLE, payload)).vocabularyList).toHaveLength(2);
  // By now both words are in the set and neither is deleted, so the same list adds nothing.
  expect((await ask(VOCABULARY__ADD_MULTIPLE, payload)).vocabularyList).toHaveLength(0);
  expect(await list({ statuses: [DELETED] })).toEqual([]);
  // The text and the word book come from the word that was added, while the level comes from the
  // record that was there. Bringing a word back must not reset what was learned.
  expect(await getTerm("typo")).toMatchObject({
    vocabularyText: "typo\n[ipa: x]",
    level: 3,
    category: { categoryName: "Fruit" },
  });
});

test("words saved together are all stored, without those that the set has when duplicates are left out", async () => {
  const { ask, list } = await start();
  const vocabularyList = [build("run"), build("书"), build("fig", "a", { vocabularyId: "x" })];
  // The payload is spread after the default set, so a call can name another set, as the last one
  // in this test does.
  const add = (payload: Omit<PayloadOf<typeof VOCABULARY__ADD_MULTIPLE>, "setId"> & { setId?: string }) =>
    ask(VOCABULARY__ADD_MULTIPLE, { setId: ENGLISH, ...payload });
  const before = (await list({})).length;
  const added = await add({ vocabularyList, ignoreDuplicates: true });
  expect(added.vocabularyList).toMatchObject([{ vocabularyText: "书" }, { vocabularyId: "x" }]);
  // The id "x" is already taken by the first call, and the same "run" object is in the list twice.
  // Duplicates are not left out here, so three terms must be stored, none of them over another.
  const twice = [build("fig", "b", { vocabularyId: "x" }), vocabularyList[0]!, vocabularyList[0]!];
  expect((await add({ vocabularyList: twice })).vocabularyList).toHaveLength(3);
  // Two words from the first call and three from the second make five.
  expect(await list({})).toHaveLength(before + 5);
  expect(await add({ vocabularyList, setId: "nobody's" })).toMatchObject({ vocabularyList });
});

test("an edit changes what it names, answers with the whole term, and no edit in a hurry is lost", async () => {
  const { ask, getTerm, list } = await start();
  const edit = (vocabulary: VocabularyChange, setId?: string) => ask(VOCABULARY__EDIT, { vocabulary, setId });
  // The five requests are sent without waiting for one another, and they touch different parts of
  // one term. If each wrote back the whole term as it was at the start, the last would undo the
  // others.
  const answers = await Promise.all([
    edit({ vocabularyId: "run", vocabularyText: "ran" }),
    edit({ vocabularyId: "run", vocabularyStatus: STARED }),
    edit({ vocabularyId: "run" }, CHINESE),
    ask(VOCABULARY__EDIT_CATEGORY, {
      vocabulary: { vocabularyId: "run", category: { categoryName: "Fruit" } },
    }),
    ask(VOCABULARY__EDIT_CATEGORY, { vocabulary: { vocabularyId: "run", category: { categoryName: "" } } }),
  ]);
  // The third request names only an id and a set. Its answer has the text "ran" from the first
  // request, so it has read the term after that change and not before.
  expect(answers[2]).toMatchObject({ setId: CHINESE, vocabulary: { vocabularyText: "ran" } });
  // The definitions were named by no request and are as before. The empty word book name came last
  // and has not replaced "Fruit".
  expect(await getTerm("run")).toMatchObject({
    vocabularyStatus: STARED,
    category: { categoryName: "Fruit", categoryImage: "https://example.com/Fruit.png" },
    definitions: [{ meaning: "chạy" }, { meaning: "điều hành" }],
  });
  expect(await list({ setId: CHINESE })).toContain("run");
  // A change without an id and one with an unknown id fail alike, and the answer returns the
  // change as it was sent.
  for (const vocabulary of [{ vocabularyText: "x" }, { vocabularyId: "nobody's", vocabularyText: "x" }]) {
    // @ts-expect-error: the first has no id
    expect(await edit(vocabulary)).toMatchObject({ errorCode: "GENERAL__UNKNOWN_ERROR", vocabulary });
  }
});

/**
 * This matches apple, pear and plum. A starred word passes the ACTIVE filter too: the next test
 * stars apple and still counts three words.
 */
const inFruit: FilterCondition = {
  filterBy: "VocabularyStatus",
  setId: ENGLISH,
  vocabularyStatus: ACTIVE,
  categoryNames: ["Fruit"],
};

test("a bulk change takes the markers along, and undoing it restores exactly what it changed", async () => {
  const { ask, bus, list, getTerm } = await start();
  await ask(VOCABULARY__EDIT, { vocabulary: { vocabularyId: "apple", vocabularyStatus: STARED } });
  const counts: number[] = [];
  // The progress messages are collected from the bus because ask returns only the final answer.
  // Two are expected: 0 before the work and 3 after it.
  bus.subscribe(({ action }) => {
    if (action.type === ActionType.VOCABULARY__BULK_EDITING)
      counts.push((action.payload as { updatedCount: number }).updatedCount);
  });
  const edit: BulkEdit = { type: "changeStatus", newVocabularyStatus: DELETED };
  const answer = await ask(VOCABULARY__BULK_EDIT, { filterCondition: inFruit, edit });
  expect([answer.totalCount, counts]).toEqual([3, [0, 3]]);
  // The term "typo" was deleted from the start, so it is in the list without being one of the
  // three.
  expect(await list({ statuses: [DELETED] })).toEqual(["apple", "pear", "plum", "typo"]);
  const marker = `category_Fruit_${CATEGORIES}`;
  // A word book has a marker term of its own. It is deleted with the words of Fruit but not
  // counted among them, and the marker of Study is left as it is.
  expect((await getTerm(marker))?.vocabularyStatus).toBe(DELETED);
  expect((await getTerm(`category_Study_${CATEGORIES}`))?.vocabularyStatus).toBe(ACTIVE);

  // Only the id and the status are sent back. The former states hold the status from before the
  // change, which is what lets apple become starred again and not merely active.
  const vocabularyList = answer.formerStates.map(({ vocabularyId, vocabularyStatus }: VocabularyState) => ({
    vocabularyId,
    vocabularyStatus,
  }));
  await ask(VOCABULARY__EDIT_MULTIPLE, { vocabularyList });
  expect(await list({ statuses: [DELETED] })).toEqual(["typo"]);
  expect(await list({ statuses: [STARED] })).toEqual(["apple", "star"]);
  expect((await getTerm(marker))?.vocabularyStatus).toBe(ACTIVE);
});

// The last column is the number of words that really change. Words that already have the wanted
// status or set are not counted, and an empty word book name changes nothing. With Fruit and Study
// chosen and Study as the goal, only the three from Fruit count. In the row with two filters, the
// words that are archived already are left out, which leaves one.
test.each<[string, FilterCondition, BulkEdit, number]>([
  ["to the status they have", inFruit, { type: "changeStatus", newVocabularyStatus: ACTIVE }, 0],
  ["to the set they are in", inFruit, { type: "moveToSet", newSetId: ENGLISH }, 0],
  ["to another set", inFruit, { type: "moveToSet", newSetId: CHINESE }, 3],
  ["to a word book without a name", inFruit, { type: "recategorize", newCategoryName: "" }, 0],
  [
    "to one of their word books",
    { ...inFruit, categoryNames: ["Fruit", "Study"] },
    { type: "recategorize", newCategoryName: "Study" },
    3,
  ],
  [
    "to a status that the filter holds, too",
    [
      { filterBy: "VocabularyStatus", setId: ENGLISH, vocabularyStatus: VocabularyFilterEnum.MASTER_ALL },
      { filterBy: "VocabularyStatus", setId: ENGLISH, vocabularyStatus: ARCHIVED },
    ],
    { type: "changeStatus", newVocabularyStatus: ARCHIVED },
    1,
  ],
  [
    "of a clip book, and of no word book",
    { ...inFruit, setId: "travel", categoryNames: undefined },
    { type: "changeStatus", newVocabularyStatus: DELETED },
    2,
  ],
])("a bulk change %s counts the words that it changes", async (_, filterCondition, edit, totalCount) => {
  const { ask, list } = await start();
  const answer = await ask(VOCABULARY__BULK_EDIT, { filterCondition, edit });
  expect(answer).toMatchObject({ totalCount });
  expect(answer.formerStates).toHaveLength(totalCount);
  // Whatever the row does to the words, three word book markers remain listed.
  expect(await list({ setId: CATEGORIES, withMarkers: true })).toHaveLength(3);
});

test("a list is read page by page, and begins anew when it is prepared again", async () => {
  const { ask, bus } = await start();
  // The payload is spread last, so a call can replace the filter or the order. Each call describes
  // a whole new list: a search text from an earlier one does not carry over.
  const prepare = (payload: object) =>
    ask(VOCABULARY__PREPARE_FETCH, {
      filterCondition: inFruit,
      sortType: VocabularySortType.SORT_BY_NAME_DESC,
      ...payload,
    });
  // The terms are reduced to their ids to keep the comparisons short. A failed answer has no list,
  // hence the optional call.
  const fetch = async () => {
    const { vocabularyList, ...rest } = await ask(VOCABULARY__FETCH);
    return { ...rest, ids: vocabularyList?.map(({ vocabularyId }: Vocabulary) => vocabularyId) };
  };
  expect(await fetch()).toMatchObject({ errorCode: "GENERAL__CANCELLED" });
  await prepare({});
  // The page holds all three words and still says that there may be more. Only the empty page
  // after it sets noMore, and the total stays 3 on both.
  expect(await fetch()).toEqual({ ids: ["plum", "pear", "apple"], noMore: false, totalCount: 3 });
  expect(await fetch()).toEqual({ ids: [], noMore: true, totalCount: 3 });
  await prepare({ textSearch: "quả l" });
  // This request is deliberately not awaited. The list is prepared anew while it is under way, so
  // its answer would belong to the old list and must be cancelled.
  const late = fetch();
  await prepare({ ids: ["plum", "run"] });
  expect(await late).toMatchObject({ errorCode: "GENERAL__CANCELLED" });
  expect(await fetch()).toMatchObject({ ids: ["plum"] });
  const all = { filterBy: "All", setId: ENGLISH, categoryNames: ["Fruit"] };
  await prepare({ filterCondition: [all, { ...all, filterBy: "VocabularyDueType", initialInterval: 24 }] });
  expect(await fetch()).toMatchObject({ ids: ["pear", "apple"] });
  // The unknown due type shows up as a failure of the fetch, since the query is built when a page
  // is read.
  await prepare({ filterCondition: { ...inFruit, filterBy: "VocabularyDueType", dueType: "x" } });
  expect(await fetch()).toMatchObject({ errorCode: "GENERAL__UNKNOWN_ERROR" });
  bus.publish(createAction(ActionType.VOCABULARY__CLEAR_FETCH));
  expect(await fetch()).toMatchObject({ errorCode: "GENERAL__CANCELLED" });
});

test("the statistics count mastered words, those of a day and the lessons of a course", async () => {
  const { ask } = await start();
  const vocabulary = build("fig", "quả sung", { writing: { level: 10 } });
  await ask(VOCABULARY__ADD, { vocabulary, setId: ENGLISH });
  // Where the clocks are 14 hours ahead.
  const utcOffset = 14 * 60;
  // Shifting the time by 840 minutes and printing it as universal time gives the local date. A
  // word made at 12:00 universal time is at 02:00 on the next day there, so the day that is asked
  // for can differ from the universal one.
  const localTime = vocabulary.createdAt.getTime() + utcOffset * 60_000;
  const dayCurrent = new Date(localTime).toISOString().slice(0, 10);
  const wanted = { setId: ENGLISH, setIdCourse: CHINESE, dayCurrent, utcOffset };
  expect(await ask(VOCABULARY__ALL_COUNT_FETCH, wanted)).toEqual({
    totalCount: 8,
    masterWord: 2,
    wordAddedToday: 1,
    totalLesson: 2,
    lessonMaster: 0,
    isUpdateStatistic: false,
  });
});
