/*
 * Drives the review sagas through their actions for a signed-in test learner, then checks the
 * answers, the stored terms and the lesson results. Each test signs in by itself and relies on the
 * terms that this learner starts with; some add or edit terms directly in the database first.
 * Tests over SKILLS run once for each lesson type, with action names built from it. Reported
 * failures gather in a shared list that is emptied before each test and must still be empty after
 * it.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { Grade } from "@/core/enums/Grade";
import { LessonType } from "@/core/enums/LessonType";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { SyncTask } from "@/core/enums/SyncTask";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { on } from "@/core/events/on";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { VocabularyBuilder, type VocabularyFields } from "@/database/builders/VocabularyBuilder";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { ENGLISH } from "@/database/testing/createLearner";
import { signInLearner } from "../testing/signInLearner";
import { reviewSagas } from "./reviewSagas";

const { ACTIVE, ARCHIVED, IGNORED, STARED } = VocabularyStatus;
const SKILLS = Object.values(LessonType);
const setId = ENGLISH;
const initialInterval = 24;
/**
 * The learner has four due and two new terms, so a limit of 5 always leaves one out and shows
 * which kind goes first.
 */
const lesson = { setId, initialInterval, limit: 5, reviewPriority: ReviewPriority.NO_PRIORITY };
/**
 * The archiving test depends on these thresholds: it edits one term so that a single GOOD grade is
 * enough to archive it.
 */
const autoArchiveSettings = {
  autoArchiveEnabled: true,
  spacedRepetitionLevelThreshold: 6,
  writingLevelThreshold: 6,
};
const failures: unknown[] = [];

beforeEach(() => {
  failures.length = 0;
  setFailureReporter((failure) => failures.push(failure));
});
// Answers with an expected error code, such as a lesson without terms or a cancelled count, must
// not be reported either.
afterEach(() => expect(failures).toEqual([]));

async function signIn() {
  const learner = await signInLearner(...reviewSagas);
  const { userDb, models } = learner;
  // Gives a new map at each call, fit to be sent as the vocabularyList of a request and to be
  // compared with a later reading.
  const read = async (...ids: string[]) =>
    new Map(
      (await models.vocabularyModel.getVocabularyIds(userDb, ids)).map((term) => [term.vocabularyId, term]),
    );
  // Writes past the sagas, as if the learner had changed the term elsewhere. Each change is
  // wrapped because the model takes a list of arguments for each term.
  const edit = (...terms: VocabularyChange[]) =>
    userDb.transaction((transaction) =>
      models.vocabularyModel.updateMultipleVocabulary(
        transaction,
        terms.map((term) => [term]),
        "local",
      ),
    );
  const add = (...terms: VocabularyFields[]) =>
    userDb.transaction((transaction) =>
      models.vocabularyModel.insertMultipleVocabulary(
        transaction,
        terms.map((term) => [new VocabularyBuilder().build(term), setId]),
        "local",
      ),
    );
  const getLessonResults = () => models.lessonResultModel.getLessonResults(userDb, 9);
  return { ...learner, read, add, edit, getLessonResults };
}

const toIds = ({ vocabularyList }: { vocabularyList: Vocabulary[] }) =>
  vocabularyList.map(({ vocabularyId }) => vocabularyId);

test.each(SKILLS)(
  "a %s lesson takes due and new terms in the order that the learner wants",
  async (skill) => {
    const { ask } = await signIn();
    const fetch = async (reviewPriority: ReviewPriority, others?: object) =>
      toIds(await ask(ActionType[`${skill}__FETCH_VOCABULARY`], { ...lesson, reviewPriority, ...others }));
    // In alphabetical order, since the order within the due terms is random and the results are
    // sorted before they are compared.
    const due = ["apple", "category theory", "pear", "star"];
    const dueFirst = await fetch(ReviewPriority.DUE_TERMS_FIRST);
    expect(dueFirst.slice(0, 4).sort()).toEqual(due);
    // The fifth place goes to either of the two new terms.
    expect(["plum", "run"]).toContain(dueFirst[4]);
    const newFirst = await fetch(ReviewPriority.NEW_TERMS_FIRST);
    expect(newFirst.slice(0, 2).sort()).toEqual(["plum", "run"]);
    // Three of the four due terms fill the rest, and which three is left open.
    expect(due).toEqual(expect.arrayContaining(newFirst.slice(2)));
    // A limit of 9 is more than the six terms there are, so all of them come.
    expect((await fetch(ReviewPriority.NO_PRIORITY, { limit: 9 })).sort()).toEqual(
      [...due, "plum", "run"].sort(),
    );
    const narrowed = { selectedCategoryNames: ["Default wordbook"], vocabularyStatus: STARED };
    expect(await fetch(ReviewPriority.NO_PRIORITY, narrowed)).toEqual(["star"]);

    // No term is in this category, so the lesson fails, and the answer still names its set.
    expect(
      await ask(ActionType[`${skill}__FETCH_VOCABULARY`], { ...lesson, selectedCategoryNames: ["Poems"] }),
    ).toMatchObject({ setId, errorCode: `${skill}__INSUFFICIENT_VOCABULARY` });
  },
);

test.each(SKILLS)("a %s count that is cleared gives way to the next one", async (skill) => {
  const { ask, bus } = await signIn();
  // Gathers each successful answer on the bus, so that one from the cleared count would show up
  // here.
  const answers: unknown[] = [];
  bus.subscribe(({ action }) => {
    if (action.type === ActionType[`${skill}__FETCH_DUE_AND_NEW_COUNTS_SUCCEEDED`])
      answers.push(action.payload);
  });
  const request = ActionType[`${skill}__FETCH_DUE_AND_NEW_COUNTS`];
  bus.publish(createAction(request, { setId, initialInterval }));
  // Has to follow at once, while the first count is still running.
  bus.publish(createAction(ActionType[`${skill}__CLEAR_DUE_AND_NEW_COUNTS`]));
  const counts = await ask(request, { setId, initialInterval, categoryNames: ["Fruit"] });
  expect(counts).toEqual({ dueCount: 2, newCount: 1 });
  // Just one success arrives, and it is the one for the second request.
  expect(answers).toEqual([counts]);
});

/**
 * Brings the three skills to one shape, so that the same expectations fit them all. A term without
 * a writing or speaking record gives an undefined lastDoneAt; a missing term throws.
 */
const getSkill = (skill: LessonType, term: Vocabulary | undefined) => {
  const { level, lastLearnedAt, reviewedCount, writing, speaking } = term!;
  return {
    SPACED_REPETITION: { level, lastDoneAt: lastLearnedAt, reviewedCount },
    WRITING: { ...writing, lastDoneAt: writing?.lastWrittenAt },
    SPEAKING: { ...speaking, lastDoneAt: speaking?.lastSpokenAt },
  }[skill];
};

test.each(SKILLS)(
  "%s grades move levels once: corrected ones start from the term as it was, and the lesson counts once",
  async (skill) => {
    const { ask, read, getLessonResults } = await signIn();
    // Stays the state before the play for both saves below, as a game would hold it.
    const vocabularyList = await read("apple", "plum", "library", "pear");
    const save = (gradeList: Map<string, Grade>, recordLessonResult: boolean) =>
      ask(ActionType[`${skill}__SAVE_RESULT`], {
        setId,
        vocabularyList,
        gradeList,
        autoArchiveSettings: { ...autoArchiveSettings, autoArchiveEnabled: false },
        recordLessonResult,
      });
    // One id has no term in vocabularyList, and "pear" has a term but no grade. The first may only
    // count in the lesson result, and the second must stay as it is.
    const gradeList = new Map([
      ["apple", Grade.GREAT],
      ["plum", Grade.GOOD],
      ["library", Grade.GOOD],
      ["unknown", Grade.POOR],
    ]);
    // Rounded down to a full second, so that a time stored without milliseconds does not seem to
    // lie before the start.
    const start = Math.floor(Date.now() / 1000) * 1000;
    expect(await save(gradeList, true)).toBeNull();
    const played = await read("apple", "plum", "library", "pear");
    // Expects one review more than before the play, even after a correction, because both saves
    // start from the same term.
    const expectReview = (id: string, terms: Map<string, Vocabulary>, level: number) => {
      const { reviewedCount = 0 } = getSkill(skill, vocabularyList.get(id));
      expect(getSkill(skill, terms.get(id))).toMatchObject({ level, reviewedCount: reviewedCount + 1 });
    };
    expectReview("apple", played, 3);
    expectReview("plum", played, 1);
    expectReview("library", played, 10);
    expect(getSkill(skill, played.get("apple")).lastDoneAt!.getTime()).toBeGreaterThanOrEqual(start);
    expect(played.get("apple")).toMatchObject({ challengePoint: 1, vocabularyStatus: ACTIVE });
    expect(played.get("pear")).toEqual(vocabularyList.get("pear"));
    // A review in one skill must leave the progress in the other two alone.
    for (const other of SKILLS.filter((name) => name !== skill)) {
      const before = getSkill(other, vocabularyList.get("apple"));
      expect(getSkill(other, played.get("apple"))).toEqual(before);
    }

    // GREAT had led to level 3. The corrected GOOD gives 2, which shows that it starts from the
    // term as it was sent and not from the stored one.
    await save(new Map([["apple", Grade.GOOD]]), false);
    const corrected = await read("apple");
    expectReview("apple", corrected, 2);
    // Still 1, since the correction sets the points again rather than adding more.
    expect(corrected.get("apple")?.challengePoint).toBe(1);
    // The correction records no second lesson. The four grades are one GREAT, two GOOD and the
    // POOR of the id without a term.
    expect(await getLessonResults()).toEqual([
      expect.objectContaining({
        lessonType: skill,
        setId,
        poorCount: 1,
        fairCount: 0,
        goodCount: 2,
        greatCount: 1,
        superbCount: 0,
        totalCount: 4,
      }),
    ]);
  },
);

test("a lesson whose grades were stored and uploaded before is counted, and asks for an upload itself", async () => {
  const { ask, bus, read, getLessonResults } = await signIn();
  const upload = jest.fn();
  bus.subscribe(on(ActionType.SYNC__ADD_SYNC_TASK, upload));
  const vocabularyList = await read("apple");
  await ask(ActionType.WRITING__SAVE_RESULT, {
    setId,
    vocabularyList,
    gradeList: new Map([["apple", Grade.GREAT]]),
    autoArchiveSettings,
    recordLessonResult: true,
    isStored: true,
  });
  // Exactly one upload is asked for, although no term has changed.
  expect(upload.mock.calls).toEqual([[{ syncTask: SyncTask.UPLOAD_VOCABULARY }]]);
  expect(await getLessonResults()).toHaveLength(1);
  // Neither level nor challenge point moves, as the grades count as stored already.
  expect(await read("apple")).toEqual(vocabularyList);
});

test("a well-known term is archived, and a corrected grade brings it back unless the learner archived it", async () => {
  const { ask, read, edit } = await signIn();
  const ids = ["category theory", "star", "apple"];
  // Brings "star" to where one more GOOD grade archives it.
  await edit({ vocabularyId: "star", level: 5, writing: { level: 6 } });
  const vocabularyList = await read(...ids);
  const save = async (grade: Grade, recordLessonResult: boolean) => {
    // All terms get the same grade, so the differing results come from their own state.
    const gradeList = new Map(ids.map((id) => [id, grade]));
    const request = { setId, vocabularyList, gradeList, autoArchiveSettings, recordLessonResult };
    await ask(ActionType.SPACED_REPETITION__SAVE_RESULT, request);
    const stored = await read(...ids);
    return ids.map((id) => stored.get(id)?.vocabularyStatus);
  };
  expect(await save(Grade.GOOD, true)).toEqual([ARCHIVED, ARCHIVED, ACTIVE]);
  // Stands for a learner who archives the term by hand after the lesson.
  await edit({ vocabularyId: "apple", vocabularyStatus: ARCHIVED });
  // The two terms archived by the grade return to the status they were sent with, ACTIVE and
  // STARED. "apple" stays archived, because its grade had not done that.
  expect(await save(Grade.FAIR, false)).toEqual([ACTIVE, STARED, ARCHIVED]);
  await edit({ vocabularyId: "star", vocabularyStatus: IGNORED });
  // "star" is no longer ARCHIVED in storage, so the correction leaves the learner's newer choice
  // alone.
  expect(await save(Grade.FAIR, false)).toEqual([ACTIVE, IGNORED, ARCHIVED]);
});

test("grades are saved as they stood when the game ended, though it clears its lists at once", async () => {
  const { bus, ask, read, getLessonResults } = await signIn();
  const vocabularyList = await read("apple");
  const gradeList = new Map([["apple", Grade.GOOD]]);
  const request = { setId, vocabularyList, gradeList, autoArchiveSettings, recordLessonResult: true };
  // An empty save sent first. If saves waited for one another, the second would read its maps only
  // after they were cleared.
  const earlier = { ...request, vocabularyList: await read("pear"), gradeList: new Map() };
  bus.publish(createAction(ActionType.WRITING__SAVE_RESULT, earlier));
  bus.publish(createAction(ActionType.WRITING__SAVE_RESULT, request));
  // Empties the very maps that the second save was sent with, before this test awaits anything.
  gradeList.clear();
  vocabularyList.clear();
  // Both maps are empty by now and no lesson is recorded, so this changes nothing; the test just
  // waits for its answer before it reads the results.
  await ask(ActionType.WRITING__SAVE_RESULT, { ...request, recordLessonResult: false });
  expect((await read("apple")).get("apple")?.writing?.level).toBe(2);
  expect(await getLessonResults()).toMatchObject([{ totalCount: 0 }, { goodCount: 1, totalCount: 1 }]);
});

test("a course goes on with its least known due lesson, within the given ones", async () => {
  const { ask } = await signIn();
  const course = { setId, initialInterval, selectedCategoryNames: ["Fruit"] };
  const countDue = (vocabularyArr: string[]) =>
    ask(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_TOTAL, { ...course, vocabularyArr });
  // The empty list leaves both due fruits in the count, while naming one narrows it to 1.
  expect([await countDue([]), await countDue(["pear"])]).toEqual([{ dueCount: 2 }, { dueCount: 1 }]);
  const getNext = async (exceptId: string, ids?: string[]) =>
    (await ask(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_NEXT, { ...course, exceptId, ids })).vocabulary
      ?.vocabularyId;
  expect(await getNext("")).toBe("apple");
  expect(await getNext("apple", [])).toBe("pear");
  // "pear" is passed over and "plum" is new rather than due, so nothing is left.
  expect(await getNext("pear", ["pear", "plum"])).toBeUndefined();
  // Three against two due ones: this total does not ask whether a term is due.
  expect(
    await ask(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL, { ...course, level: 0 }),
  ).toEqual({ total: 3 });
});

test("a game without points takes terms whether due or not, and moves no level", async () => {
  const { ask, add, read } = await signIn();
  const fetch = async (others: Omit<PayloadOf<ActionType.GAME__FETCH_VOCABULARY>, "setId">) =>
    toIds(await ask(ActionType.GAME__FETCH_VOCABULARY, { setId, ...others }));
  expect((await fetch({ offset: 0, limit: 9, selectedCategoryNames: ["Study"] })).sort()).toEqual([
    "category theory",
    "library",
  ]);
  expect(await fetch({ limit: 3 })).toHaveLength(3);
  expect(await fetch({ limit: 9, vocabularyStatus: ARCHIVED })).toEqual(["cat"]);
  expect(await fetch({ limit: 9, selectedCategoryNames: ["Poems"] })).toEqual([]);
  const fruit = { limit: 9, selectedCategoryNames: ["Fruit"] };
  // "plum" has not been learned yet, so the quiz leaves it out.
  expect((await fetch({ ...fruit, quiz: { learnedOnly: true } })).sort()).toEqual(["apple", "pear"]);

  expect(await fetch({ limit: 9, meanings: ["Điều hành, quản lý"] })).toEqual(["run"]);
  // Twenty terms whose meaning merely contains the letters of the one asked for. With a limit of
  // 1, "fish" is found reliably only if meanings in which the word stands alone are sorted first.
  const ways = Array.from({ length: 20 }, (_, index) => `way ${index}`);
  const others = ways.map((vocabularyId) => ({ vocabularyId, definitions: [{ meaning: "các cách" }] }));
  await add(...others, { vocabularyId: "fish", definitions: [{ meaning: "Cá" }] });
  expect(await fetch({ limit: 1, meanings: ["cá"] })).toEqual(["fish"]);

  const vocabularyList = await read("library", "plum");
  expect(await ask(ActionType.GAME__SAVE_RESULT, { vocabularyList })).toBeNull();
  // The points are the sole difference, so no level, date or status has moved.
  expect(await read("library", "plum")).toEqual(
    new Map([...vocabularyList].map(([id, term]) => [id, { ...term, challengePoint: 1 }])),
  );
});

test.each(["REFLEX", "ATOM"] as const)(
  "the %s game gets every term with a meaning once, batch by batch, until it is cleared",
  async (game) => {
    const { ask, add, bus } = await signIn();
    const prepare = (selectedCategoryNames?: string[]) =>
      ask(ActionType[`${game}__PREPARE_FETCH_VOCABULARY`], { setId, selectedCategoryNames });
    const fetch = () => ask(ActionType[`${game}__FETCH_VOCABULARY`]);
    const category = { categoryName: "Numbers" };
    // With batches of 20, these 45 terms come as 20, 20 and 5, so the third batch is the first to
    // report noMore.
    const numbers = Array.from({ length: 45 }, (_, number) => `${number}`);
    // The last two terms have no meaning to ask for. They must not appear, nor count in the total.
    await add(
      ...numbers.map((vocabularyId) => ({ vocabularyId, category, definitions: [{ meaning: "a number" }] })),
      { vocabularyId: "no definition", category },
      { vocabularyId: "no meaning", category, definitions: [{ meaning: "" }] },
    );
    await prepare(["Numbers"]);
    const batches = [await fetch(), await fetch(), await fetch()];
    expect(batches.map(({ noMore }) => noMore)).toEqual([false, false, true]);
    expect(batches[0]?.total).toBe(numbers.length);
    // Sorting makes the random order irrelevant, and equal lists prove that no term is missing or
    // comes twice.
    expect(batches.flatMap(toIds).sort()).toEqual(numbers.sort());
    // Preparing again starts over with the new choice, and an empty one is finished at its first
    // batch.
    await prepare(["Poems"]);
    expect(await fetch()).toEqual({ vocabularyList: [], noMore: true, total: 0 });
    await prepare();
    // Clearing drops what was just prepared, so the next fetch is answered as cancelled instead of
    // with terms.
    bus.publish(createAction(ActionType[`${game}__CLEAR_FETCH_VOCABULARY`]));
    expect(await fetch()).toMatchObject({ errorCode: ErrorCode.GENERAL__CANCELLED });
  },
);
