import { observable } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { Grade } from "@/core/enums/Grade";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { createFake } from "@/core/testing/createFake";
import { ENGLISH } from "@/database/testing/createLearner";
import { type GradeList, ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeRequestDialogs } from "@/ui-framework/testing/createFakeRequestDialogs";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { GradeSelectionMenuDelegate } from "./list/GradeSelectionMenuDelegate";
import { ObservableReviewGradeScreen } from "./list/ObservableReviewGradeScreen";
import { ReviewGradeScreenDelegate } from "./list/ReviewGradeScreenDelegate";
import { createGradeSheet } from "./sheet/createGradeSheet";
import { GradeSaveDelegate } from "./sheet/GradeSaveDelegate";
import type { GradeSheet } from "./sheet/GradeSheet";

const { POOR, GOOD, SUPERB } = Grade;

const rootStore = {
  setStore: { existingCurrentSetId: ENGLISH, existingCurrentSet: { getSetting: () => undefined } },
  userStore: new ObservableUserStore(),
} as unknown as Pick<RootStores, "setStore" | "userStore">;

const createModel = (
  terms: ReadonlyMap<string, SavedTerm>,
  lists = new ObservableGradeListState(observable.map()),
) =>
  new ObservableReviewGradeScreen(
    terms,
    false,
    lists,
    observable.map(),
    observable.map(),
    observable.map(),
    observable.map(),
  );

const createSaver = (dialogs = createFakeRequestDialogs()) => new GradeSaveDelegate(dialogs);

test("a corrected grade counts from the level before the play, and is stored when the list is left", async () => {
  const learner = await signInLearner(...reviewSagas);
  const [first = "", second = ""] = await learner.list({});
  const terms = await Promise.all([first, second].map(learner.getTerm));
  const vocabularyList = new Map(terms.map((term) => [term!.vocabularyId, term!]));
  const before = vocabularyList.get(first)!.level;
  const grades = observable.map([
    [first, GOOD],
    [second, GOOD],
  ] as const);
  const nextReviews = observable.map();
  const sheet = createGradeSheet(
    { eventBus: learner.bus, rootStore },
    "spaced-repetition",
    24,
    vocabularyList,
    grades as never,
    nextReviews,
  );
  const untouched = nextReviews.get(second);
  const left = Promise.withResolvers<void>();
  const onSaveSucceeded = jest.fn();
  const delegate = new ReviewGradeScreenDelegate(
    createModel(vocabularyList),
    [{ sheet }],
    { onSaveSucceeded } as never,
    createSaver(),
    { show: (_: Grade, onSelect: (grade: Grade) => void) => onSelect(SUPERB) } as never,
    createFakeNavigator({ dismissScreen: left.resolve }),
    new Observer(),
    learner.bus,
  );
  const afterGood = nextReviews.get(first).nextLevel;
  delegate.showGradeSelectionMenu(first, sheet);
  const { nextLevel } = nextReviews.get(first);
  expect(nextLevel).toBeGreaterThan(afterGood);
  expect(nextReviews.get(second)).toBe(untouched);
  expect((await learner.getTerm(first))!.level).toBe(before);

  delegate.leave();
  await left.promise;
  expect((await learner.getTerm(first))!.level).toBe(nextLevel);
  // Grades that stay are not stored anew: the time of their review would move.
  expect(await learner.getTerm(second)).toEqual(vocabularyList.get(second));
  expect([...onSaveSucceeded.mock.calls[0][0]]).toEqual([
    [first, SUPERB],
    [second, GOOD],
  ]);
  expect(delegate.isChanged).toBe(false);
});

test("a play of several skills lists every term as it is stored now, skipped ones last, and logs a mastered one once", async () => {
  const { bus, getTerm, models, userDb } = await signInLearner(...reviewSagas);
  const terms = new Map<string, SavedTerm>();
  for (const id of ["plum", "apple", "pear"]) terms.set(id, { ...(await getTerm(id))!, level: 9 });
  const lists = new ObservableGradeListState(observable.map());
  lists.gradeWritingList.set("pear", POOR);
  lists.gradeInputList.set("apple", SUPERB);
  const createSheet = (type: "writing" | "spaced-repetition", grades: GradeList) =>
    createGradeSheet({ eventBus: bus, rootStore }, type, 24, terms, grades, observable.map());
  const navigator = createFakeNavigator();
  const open = () =>
    new ReviewGradeScreenDelegate(
      createModel(terms, lists),
      [
        { skill: "writing", sheet: createSheet("writing", lists.gradeWritingList) },
        { skill: "input", sheet: createSheet("spaced-repetition", lists.gradeInputList) },
      ],
      {
        lessonType: "spaced-repetition",
        initialInterval: 24,
        vocabularyList: terms,
        originalGradeList: new Map(),
        isReview: false,
        onSaveSucceeded() {},
      },
      createSaver(),
      createFake(GradeSelectionMenuDelegate),
      navigator,
      new Observer(),
      bus,
    );
  const delegate = open();
  expect(delegate.terms.map(({ vocabularyId }) => vocabularyId)).toEqual(["apple", "pear", "plum"]);
  expect(lists).toMatchObject({ numOfPoor: 1, numOfGood: 0, numOfSuperb: 1 });

  const log = jest.spyOn(RemoteLogger, "logEvent");
  for (const opened of [delegate, open()]) opened.logExcellentTerms();
  expect(log.mock.calls).toEqual([["kest_word_excel", { skill: "input" }]]);

  await userDb.transaction((transaction) =>
    models.vocabularyModel.updateMultipleVocabulary(
      transaction,
      [
        [{ vocabularyId: "apple", level: 5 }],
        [{ vocabularyId: "pear", vocabularyStatus: VocabularyStatus.DELETED }],
      ],
      "local",
    ),
  );
  await delegate.refreshTerms();
  expect(delegate.terms).toMatchObject([{ vocabularyId: "apple", level: 5 }, { vocabularyId: "plum" }]);
  expect(lists.numOfPoor).toBe(0);
});

test("when a skill cannot be stored, nobody is told of a success, and the rest can be saved again", () => {
  const dialogs = createFakeRequestDialogs();
  const saver = createSaver(dialogs);
  const onSaved = jest.fn();
  let isBroken = true;
  const createSheet = () => ({
    save: jest.fn<void, Parameters<GradeSheet["save"]>>((callbacks) =>
      isBroken ? callbacks.onSaveFailed({}) : callbacks.onSaveSucceeded(),
    ),
  });
  const speaking = createSheet();
  const writing = createSheet();
  const sheets = [speaking, writing] as unknown as GradeSheet[];
  saver.save(sheets, onSaved);
  expect([writing.save, onSaved].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  expect(dialogs.showFailure).toHaveBeenCalledTimes(1);
  isBroken = false;
  saver.save(sheets, onSaved);
  expect([writing.save, onSaved].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test("pressing a grade that was there before leaves nothing to save", () => {
  const grades = observable.map([["apple", POOR]]);
  const sheet = createGradeSheet(
    { eventBus: {} as never, rootStore },
    "speaking",
    24,
    new Map(),
    grades,
    observable.map(),
  );
  sheet.setGrade("apple", GOOD);
  expect(sheet.isChanged).toBe(true);
  sheet.setGrade("apple", POOR);
  expect(sheet.isChanged).toBe(false);
});

test.each([
  [4, "in 16 hours"],
  [24, "in 4 days"],
])("where level 1 waits %d hours, a new word that is known at once comes back %s", (interval, time) => {
  const term = { vocabularyId: "plum", level: 0, lastLearnedAt: null } as SavedTerm;
  const nextReviews = observable.map();
  createGradeSheet(
    { eventBus: {} as never, rootStore },
    "spaced-repetition",
    interval,
    new Map([["plum", term]]),
    observable.map([["plum", SUPERB]]) as GradeList,
    nextReviews,
  );
  expect(nextReviews.get("plum")).toEqual({ nextLevel: 3, nextReviewTime: time });
});
