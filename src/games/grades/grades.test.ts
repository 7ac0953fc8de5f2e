/*
 * Tests how the grades of a play are corrected, previewed and stored, from the delegate of the
 * list down to single sheets. The first two tests sign in a learner with the review sagas and open
 * the list through openList, so that results can be read back from the learner's stored terms. The
 * others create a sheet alone or put fakes in its place.
 */
import { observable } from "mobx";
import { RequestError } from "@/core/actions/RequestError";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { Grade } from "@/core/enums/Grade";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { createFake } from "@/core/testing/createFake";
import { ENGLISH } from "@/database/testing/createLearner";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeRequestDialogs } from "@/ui-framework/testing/createFakeRequestDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { ObservableReviewGradeScreen, ReviewGradeScreenDelegate } from "./list/ReviewGradeScreenDelegate";
import { GradeSaveDelegate } from "./sheet/GradeSaveDelegate";
import { GradeSheet } from "./sheet/GradeSheet";

const { POOR, GOOD, SUPERB } = Grade;

/**
 * The set answers undefined for every setting, so the tests that use it run without an initial
 * interval of their own.
 */
const rootStore = {
  setStore: { existingCurrentSetId: ENGLISH, existingCurrentSet: { getSetting: () => undefined } },
  userStore: new ObservableUserStore(),
};

type Params = ParamsOf<ScreenName.REVIEW_GRADE_SCREEN>;

const play = { skill: TypeSkillGame.INPUT } as const;

/**
 * Builds the model and the delegate of the list without rendering anything. A test passes just the
 * params it cares about, and can bring its own navigator to learn when the screen is dismissed.
 */
function openList(eventBus: EventBus, params: Partial<Params>, navigatorDelegate = createFakeNavigator()) {
  const passedProps: Params = {
    ...play,
    vocabularyList: new Map(),
    originalGradeList: new Map(),
    isReview: false,
    onSaveSucceeded() {},
    ...params,
  };
  const observableScreen = new ObservableReviewGradeScreen(passedProps);
  const screen = createFakeScreen({ eventBus, rootStore, passedProps, observableScreen, navigatorDelegate });
  return { observableScreen, navigatorDelegate, delegate: new ReviewGradeScreenDelegate(screen) };
}

test("a corrected grade counts from the level before the play, and is stored when the list is left", async () => {
  const learner = await signInLearner(...reviewSagas);
  // The test needs two listed terms at least. The defaults only keep undefined out of the types.
  const [first = "", second = ""] = await learner.list({});
  const terms = await Promise.all([first, second].map(learner.getTerm));
  const vocabularyList = new Map(terms.map((term) => [term!.vocabularyId, term!]));
  const before = vocabularyList.get(first)!.level;
  // Resolved by dismissScreen of the fake navigator. The list stores first and dismisses
  // afterwards, so once this settles the new level can be read.
  const left = Promise.withResolvers<void>();
  const onSaveSucceeded = jest.fn();
  const originalGradeList = new Map([
    [first, GOOD],
    [second, GOOD],
  ]);
  const { delegate, observableScreen, navigatorDelegate } = openList(
    learner.bus,
    { vocabularyList, originalGradeList, onSaveSucceeded },
    createFakeNavigator({ dismissScreen: left.resolve }),
  );
  const { allNextReviewData: nextReviews } = observableScreen;
  // Kept as an object, because toBe compares identity below: correcting the first term must not
  // replace the entry of the second.
  const untouched = nextReviews.get(second);
  const afterGood = nextReviews.get(first)!.nextLevel;
  delegate.showGradeSelectionMenu(first, delegate.sheets[0]!.sheet);
  // The fake navigator records the menu instead of showing it, so the test presses the entry for
  // SUPERB itself. This play has one skill, hence the single sheet at index 0.
  navigatorDelegate.showSelectionMenu.mock.calls[0]![0].items.get(SUPERB)!.onPress();
  const { nextLevel } = nextReviews.get(first)!;
  expect(nextLevel).toBeGreaterThan(afterGood);
  expect(nextReviews.get(second)).toBe(untouched);
  // Choosing a grade moves the preview only. The stored level waits until the list is left.
  expect((await learner.getTerm(first))!.level).toBe(before);

  void delegate.leave();
  await left.promise;
  expect((await learner.getTerm(first))!.level).toBe(nextLevel);
  // Grades that stay are not stored anew: the time of their review would move.
  expect(await learner.getTerm(second)).toEqual(vocabularyList.get(second));
  // The opener gets every grade, including the one that stayed GOOD.
  expect([...onSaveSucceeded.mock.calls[0][0]]).toEqual([
    [first, SUPERB],
    [second, GOOD],
  ]);
  // After a save the stored grades are the new starting point, so leaving again would store
  // nothing.
  expect(delegate.isChanged).toBe(false);
});

test("a play of several skills lists every term as it is stored now, skipped ones last, and logs a mastered one once", async () => {
  const { bus, getTerm, models, userDb } = await signInLearner(...reviewSagas);
  const terms = new Map<string, SavedTerm>();
  // Level 9 is one below the level from which a term is logged. SUPERB lifts apple to 10 or more,
  // while POOR does not do so for pear. The terms go in as plum, apple, pear, so the order
  // expected below cannot come from this map alone.
  for (const id of ["plum", "apple", "pear"])
    terms.set(id, { ...(await getTerm(id))!, level: 9, lastLearnedAt: null });
  // A list of input grades makes this a play of several skills, with sheets for speaking, writing
  // and input. Each call opens a new list over the same term objects.
  const open = () =>
    openList(bus, {
      vocabularyList: terms,
      originalGradeWritingList: new Map([["pear", POOR]]),
      originalGradeInputList: new Map([["apple", SUPERB]]),
    });
  const { delegate, navigatorDelegate, observableScreen } = open();
  const { gradeListState: lists } = observableScreen;
  // The input sheet is the last one and its grades are listed first, which gives apple. Pear
  // follows from the writing sheet, and plum comes last because it has no grade.
  expect(delegate.terms.map(({ vocabularyId }) => vocabularyId)).toEqual(["apple", "pear", "plum"]);
  // The counts span the skills: the poor grade comes from writing, the superb one from input.
  expect(lists).toMatchObject({ numOfPoor: 1, numOfGood: 0, numOfSuperb: 1 });

  const log = jest.spyOn(RemoteLogger, "logEvent");
  // What has been logged is remembered by term object, so the second list adds no event for apple.
  for (const opened of [delegate, open().delegate]) opened.logExcellentTerms();
  expect(log.mock.calls).toEqual([["kest_word_excel", { skill: "input" }]]);

  // Changes the stored terms while the open list still holds the old ones: apple falls to level 5
  // and pear is deleted.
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
  // Not awaited, because editVocab has to wait for the running refresh by itself. Otherwise it
  // would open apple at level 9.
  void delegate.refreshTerms();
  // Touched while the list still shows it as it was before the play.
  await delegate.editVocab(new ObservableVocabulary(terms.get("apple")!));
  expect(navigatorDelegate.showModal.mock.lastCall).toMatchObject([
    ScreenName.TERM_DETAIL_SCREEN,
    { vocabulary: { level: 5 } },
  ]);
  // Pear has left the list although it had a grade. The refresh also makes the sheets forget a
  // deleted term, so its POOR no longer counts.
  expect(delegate.terms).toMatchObject([{ vocabularyId: "apple", level: 5 }, { vocabularyId: "plum" }]);
  expect(lists.numOfPoor).toBe(0);
});

test("when a skill cannot be stored, nobody is told of a success, and the rest can be saved again", async () => {
  const dialogs = createFakeRequestDialogs();
  const saver = new GradeSaveDelegate(dialogs);
  const [speaking, writing] = [createFake(GradeSheet), createFake(GradeSheet)];
  // Rejects once only, so the second attempt can store both sheets.
  speaking.save.mockRejectedValueOnce(new RequestError({ errorCode: ErrorCode.GENERAL__NETWORK_ERROR }));
  expect(await saver.save([speaking, writing])).toBe(false);
  // The sheets are stored in order, and the first failure ends the attempt before writing is
  // reached.
  expect(writing.save).not.toHaveBeenCalled();
  expect(dialogs.showFailure).toHaveBeenCalledTimes(1);
  expect(await saver.save([speaking, writing])).toBe(true);
  expect(writing.save).toHaveBeenCalledTimes(1);
});

/**
 * Creates a sheet without a list around it. The first argument overrides single fields, the second
 * gives the settings of the current set.
 */
const createSheet = (changes: Partial<ConstructorParameters<typeof GradeSheet>[1]>, currentSet = {}) =>
  new GradeSheet(createFakeScreen({ rootStore: { ...rootStore, setStore: { currentSet } } }), {
    ...play,
    vocabularyList: new Map(),
    grades: observable.map(),
    nextReviews: observable.map(),
    ...changes,
  });

test("pressing a grade that was there before leaves nothing to save", () => {
  const sheet = createSheet({ grades: observable.map<string, Grade>([["apple", POOR]]) });
  sheet.setGrade("apple", GOOD);
  expect(sheet.isChanged).toBe(true);
  // The sheet compares with the grades it started from and keeps no mere flag: POOR, GOOD and POOR
  // again add up to no change.
  sheet.setGrade("apple", POOR);
  expect(sheet.isChanged).toBe(false);
});

// Both rows come to four times the wait of level 1: 4 × 4 is 16 hours, and 4 × 24 is 96 hours,
// shown as 4 days.
test.each([
  [4, "in 16 hours"],
  [24, "in 4 days"],
])(
  "where level 1 waits %d hours, a new word that is known at once comes back %s",
  (spacedRepetitionInitialInterval, time) => {
    const term = { vocabularyId: "plum", level: 0, lastLearnedAt: null } as SavedTerm;
    const { nextReviews } = createSheet(
      {
        vocabularyList: new Map([["plum", term]]),
        grades: observable.map<string, Grade>([["plum", SUPERB]]),
      },
      { spacedRepetitionInitialInterval },
    );
    // SUPERB takes a new term from level 0 straight to 3. No grade is set here after the sheet is
    // created, so the preview must be there from the start.
    expect(nextReviews.get("plum")).toEqual({ nextLevel: 3, nextReviewTime: time });
  },
);
