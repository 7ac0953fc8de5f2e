/*
 * Tests the category detail delegate against the words of a signed-in learner, with a fake screen
 * and navigator. The helper open builds the model and delegate, starts them and waits for the
 * first fetch. A test then acts through the delegate, a menu or the event bus, and waits on
 * observable state before it asserts, because fetches and edits finish later than the call that
 * began them.
 */
import { autorun, runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { Observer } from "@/core/observer/Observer";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { VocabularySaga } from "../../sagas/VocabularySaga";
import {
  loadWhileLeafing,
  ObservableTermDetailScreen,
  type TermDetailParams,
} from "../../terms/detail/TermDetailScreenDelegate";
import { signInLearner } from "../../testing/signInLearner";
import { CategoryActionMenuDelegate } from "../menus/CategoryActionMenuDelegate";
import { VocabularyBulkEditDelegate } from "../menus/VocabularyBulkEditDelegate";
import { openTerm } from "../terms/openTerm";
import type { VocabularyFilter } from "../terms/vocabularyFilters";
import { CategoryDetailScreenDelegate, ObservableCategoryDetailScreen } from "./CategoryDetailScreenDelegate";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;

// The message is shared by the tests, so one left over from an earlier test would let snackBar
// resolve too early.
beforeEach(hideMessage);

/**
 * With a clipBook id the model is a clip book and is listed by that id; without one the book is
 * found by its name in the ENGLISH set.
 */
async function open(
  categoryName: string,
  { filter, clipBook }: { filter?: VocabularyFilter; clipBook?: string } = {},
) {
  const learner = await signInLearner((services) => new VocabularySaga(services));
  const { bus } = learner;
  const category = new ObservableCategory({ categoryName });
  // The id must be in place before start, whose first fetch uses it as the set of a clip book.
  if (clipBook) runInAction(() => Object.assign(category, { id: clipBook }));
  const model = new ObservableCategoryDetailScreen(category, clipBook !== undefined, filter);
  // Keeps the menu from opening and records its arguments, which the tests read from the last
  // call.
  const showMenu = jest.spyOn(CategoryActionMenuDelegate.prototype, "show").mockImplementation();
  const navigator = createFakeNavigator();
  const delegate = new CategoryDetailScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      observableScreen: model,
      rootStore: { setStore: { currentSetId: ENGLISH } },
      navigatorDelegate: navigator,
      props: { observableLightBox: new ObservableLightBox() } as ScreenProps,
    }),
  );
  const { selection, termMenu } = delegate.tools;
  const { vocabularyListState: state } = model;
  // A function, because the terms change with each fetch and a list taken once would be out of
  // date.
  const ids = () => state.terms.map(({ vocabularyId }) => vocabularyId);
  // Both conditions are needed: a list may be there while a newer one is being fetched, and no
  // fetch may be running before there is a list.
  const settled = () => when(() => state.vocabularyList !== null && state.fetchState === "INACTIVE");
  // The same order as on a real screen: mounted, then appeared. The first fetch is awaited so that
  // a test begins with the terms listed.
  delegate.start();
  delegate.onAppear();
  await settled();
  return { ...learner, model, state, delegate, showMenu, navigator, termMenu, selection, ids, settled };
}

/**
 * The message is held on to before it is hidden, so its action can still be called. A message of
 * another kind is just hidden.
 */
const undo = () => {
  const message = shownMessage.get();
  hideMessage();
  if (message?.kind === "snackBar") message.onAction?.();
};
const snackBar = () => when(() => shownMessage.get()?.kind === "snackBar");

// A row gives the book, the filter to open it with and the expected ids. An undefined filter must
// list the active words: apple, pear and plum for Fruit, while its deleted typo needs DELETED.
test.each<[string, VocabularyFilter | undefined, string[]]>([
  ["Fruit", undefined, ["apple", "pear", "plum"]],
  ["Fruit", DELETED, ["typo"]],
  ["Fruit", VocabularyFilterEnum.DUE_LISTEN_READ, ["apple", "pear"]],
  ["Fruit", VocabularyFilterEnum.NEW, ["plum"]],
  ["Study", VocabularyFilterEnum.MASTER_ALL, ["library"]],
  ["Default wordbook", VocabularyFilterEnum.ALL, ["cat", "run", "star", "the"]],
])("the list of %s for %s", async (book, filter, expected) => {
  // Sorted, because this test is about which words are listed and not about their order.
  const { ids } = await open(book, { filter });
  expect(ids().sort()).toEqual(expected);
});

// An undefined last column means that the menu gets no terms and acts on the whole status, as for
// ACTIVE without a search. A search text, STARED or a due filter makes the delegate name the
// terms.
test.each<[VocabularyFilter, string, string[] | undefined]>([
  [ACTIVE, "", undefined],
  [ACTIVE, "plum", ["plum"]],
  [STARED, "", ["pear"]],
  [VocabularyFilterEnum.DUE_LISTEN_READ, "", ["apple", "pear"]],
])("the menu of a book that lists %s and %j changes what is listed", async (filter, text, terms) => {
  const { ask, delegate, state, settled, showMenu } = await open("Fruit");
  // Gives the STARED row a word to list.
  await ask(ActionType.VOCABULARY__EDIT, { vocabulary: { vocabularyId: "pear", vocabularyStatus: STARED } });
  delegate.selectFilter(filter);
  await settled();
  delegate.onChangeSearchText(text);
  // The field's text changes at once but the search waits for its pause, so it is the text of the
  // list state that is awaited.
  await when(() => state.textSearch === text);
  await delegate.showCategoryActionMenu();
  const [, shown] = showMenu.mock.lastCall!;
  expect(shown.terms?.map(({ vocabularyId }) => vocabularyId).sort()).toEqual(terms);
});

// With three archived words the put-away filter is ARCHIVED. Once plum is IGNORED two statuses
// hold them, and the filter becomes ALL.
test("a book whose words are all put away says where they are, and closes once they are deleted", async () => {
  const { ask, delegate, model, state, showMenu, navigator } = await open("Fruit");
  const change = async (vocabularyStatus: VocabularyStatus, ...ids: string[]) => {
    const vocabularyList = ids.map((vocabularyId) => ({ vocabularyId, vocabularyStatus }));
    await ask(ActionType.VOCABULARY__EDIT_MULTIPLE, { vocabularyList });
  };
  await change(ARCHIVED, "apple", "pear", "plum");
  // The lookup starts only after the list has become empty, so the count alone would be met too
  // early.
  await when(() => state.totalCount === 0 && model.putAwayFilter === ARCHIVED);
  await change(IGNORED, "plum");
  await when(() => model.putAwayFilter === VocabularyFilterEnum.ALL);

  // Plays the part of the menu by calling the onDeleted that it was given. The wait is for
  // closeIfGone, which asks what is left before it decides.
  const reportDeletion = async () => {
    await delegate.showCategoryActionMenu();
    showMenu.mock.lastCall![1].onDeleted?.();
    await whenIdle();
  };
  await reportDeletion();
  // Archived and ignored words are still in the book, so the screen stays. It closes after the
  // three are deleted.
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  await change(DELETED, "apple", "pear", "plum");
  await reportDeletion();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
});

test("rows are marked with the text that found them, never with what was typed since", async () => {
  // Text and terms must change in one step: a pair of "plum" and 3 would mean that old rows were
  // marked with the new text. The first pair comes from autorun running at once, and the typed
  // space is gone from the second.
  const { delegate, state } = await open("Fruit");
  const drawn: [string, number][] = [];
  const stop = autorun(() => drawn.push([state.found.textSearch, state.found.terms.length]));
  delegate.onChangeSearchText("plum ");
  await when(() => state.terms.length === 1);
  stop();
  expect(drawn).toEqual([
    ["", 3],
    ["plum", 1],
  ]);
});

test("every skill has filters of its own", async () => {
  const { ask, delegate, settled, ids } = await open("Fruit");
  const now = new Date();
  // apple reaches level 10 in writing, pear in its plain level and in speaking. So each filter for
  // one mastered skill finds one of them, and MASTER_ALL finds neither.
  await ask(ActionType.VOCABULARY__EDIT_MULTIPLE, {
    vocabularyList: [
      { vocabularyId: "apple", reviewedCount: 7, writing: { level: 10, lastWrittenAt: now } },
      { vocabularyId: "pear", level: 10, speaking: { level: 10, lastSpokenAt: now } },
    ],
  });
  const expected = [
    [VocabularyFilterEnum.TROUBLE, ["apple"]],
    [VocabularyFilterEnum.DUE_WRITE, ["pear"]],
    [VocabularyFilterEnum.DUE_SPEAK, ["apple"]],
    [VocabularyFilterEnum.MASTER_LISTEN_READ, ["pear"]],
    [VocabularyFilterEnum.MASTER_WRITE, ["apple"]],
    [VocabularyFilterEnum.MASTER_SPEAK, ["pear"]],
    [VocabularyFilterEnum.MASTER_ALL, []],
  ] as const;
  // One after another, since the filters share one model and a new choice replaces the list of the
  // last.
  for (const [filter, terms] of expected) {
    delegate.selectFilter(filter);
    await settled();
    // The filter is compared along with the ids so that a failure shows which one it was.
    expect([filter, ids()]).toEqual([filter, terms]);
  }
});

describe("a word book of more than one page", () => {
  async function openLong() {
    const screen = await open("Long");
    const category = { categoryName: "Long", categoryImage: null };
    const vocabularyList = Array.from({ length: 130 }, (_, index) =>
      new VocabularyBuilder().build({ vocabularyText: `word ${index}`, category }),
    );
    await screen.ask(ActionType.VOCABULARY__ADD_MULTIPLE, { vocabularyList, setId: ENGLISH });
    // The count covers the whole book, beyond the page that is loaded, so it tells when the 130
    // words have arrived.
    await until(() => screen.state.totalCount === 130);
    return screen;
  }

  test("is selected whole, but for what the learner takes out again", async () => {
    // The first word is selected, then the whole book, then the first is taken out again. The edit
    // must reach the other 129 words, loaded or not, and leave that one as it was.
    const { bus, state, selection, ids, list } = await openLong();
    const [first = ""] = ids();
    selection.toggleSelection(first);
    await selection.selectAll();
    selection.toggleSelection(first);
    await new VocabularyBulkEditDelegate(bus).editTerms(
      state.selectedTerms,
      { type: "changeStatus", newVocabularyStatus: ARCHIVED },
      false,
    );
    expect(await list({ categoryNames: ["Long"] })).toEqual([first]);
  });

  test("can be leafed through to its end", async () => {
    const { state } = await openLong();
    const navigator = createFakeNavigator({
      // Takes the place of opening the detail screen: it builds that screen's model from the
      // params and connects loadMore, so leafing can fetch further pages.
      push: (_, { vocabulary, vocabularyList, index, loadMore }: TermDetailParams) => {
        detail = new ObservableTermDetailScreen(vocabulary, vocabularyList, index);
        loadWhileLeafing(new Observer(), detail, loadMore!);
      },
    });
    // Assigned inside push, so openTerm has to call push before it returns, or the loop below
    // would find no model.
    let detail!: ObservableTermDetailScreen;
    openTerm(state.terms.at(-1)!, state, navigator);
    // Starts at the last loaded term and goes on one by one to index 129, the last of 130. hasNext
    // is awaited because at the end of a page the next one must be loaded first.
    while (detail.indexVocabulary < 129) {
      await until(() => detail.hasNext);
      runInAction(() => detail.indexVocabulary++);
    }
    expect(detail.vocabularyListState.terms).toHaveLength(130);
  });
});

test("a clip book lists its own clips", async () => {
  // The id picks the clips here; the name plays no part in the query of a clip book.
  const { ids } = await open("Travel clips", { clipBook: "travel" });
  expect(ids().sort()).toEqual(["airport", "hotel"]);
});

test("a word that is put away leaves the list, and comes back to its place when that is undone", async () => {
  const { termMenu, state, ids, getTerm } = await open("Fruit");
  const before = ids();
  // The middle one of three, so that a word coming back at the end of the list would be noticed.
  const term = state.terms[1]!;
  termMenu.changeStatus(term, ARCHIVED);
  // The undo action belongs to the snack bar, so that has to be shown before undo can call it.
  await snackBar();
  expect(ids()).toEqual([before[0], before[2]]);
  expect(state.totalCount).toBe(2);
  undo();
  await when(() => state.totalCount === 3);
  expect(ids()).toEqual(before);
  expect((await getTerm(term.vocabularyId))?.vocabularyStatus).toBe(ACTIVE);
});

test("a starred word stays among the active ones; one that moves to another word book goes", async () => {
  const { termMenu, state, ids, ask } = await open("Fruit");
  termMenu.changeStatus(state.vocabularyList!.get("apple")!, STARED);
  // Without this wait the final check could pass merely because the new status had not arrived
  // yet.
  await when(() => state.vocabularyList!.get("apple")?.vocabularyStatus === STARED);
  const category = { categoryName: "Study", categoryImage: null };
  await ask(ActionType.VOCABULARY__EDIT_CATEGORY, { vocabulary: { vocabularyId: "plum", category } });
  expect(ids().sort()).toEqual(["apple", "pear"]);
});

test("undoing the deletion of a word book gives every word the status that it had", async () => {
  const { bus, list, settled, ids } = await open("Fruit");
  const deleted = { statuses: [DELETED], categoryNames: ["Fruit"] };
  // Names a group and not its words: the active ones of Fruit. The word typo is deleted already
  // and lies outside it.
  const books = { vocabularyStatus: ACTIVE, setId: ENGLISH, categoryNames: ["Fruit"] };
  new VocabularyBulkEditDelegate(bus).bulkEdit(
    [{ ...books, filterBy: "VocabularyStatus" }],
    { type: "changeStatus", newVocabularyStatus: DELETED },
    false,
  );
  await snackBar();
  // Three and not four, though four deleted words are listed next, as typo was no part of this
  // edit.
  expect(shownMessage.get()).toMatchObject({ text: "Words deleted: 3" });
  expect(await list(deleted)).toEqual(["apple", "pear", "plum", "typo"]);
  await settled();
  expect(ids()).toEqual([]);
  undo();
  await when(() => ids().length === 3);
  // It had been deleted before.
  expect(await list(deleted)).toEqual(["typo"]);
  // An ignored word of another book must come through the deletion and its undoing unchanged.
  expect(await list({ statuses: [IGNORED] })).toEqual(["the"]);
});
