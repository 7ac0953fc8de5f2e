/*
 * Checks which terms a book lists and how the list follows changes and their undoing. Each test
 * signs in a learner with stored words, opens the real model and screen delegate without drawing
 * anything, and waits for the first load. Changes then go through the term menu, the bulk edit or
 * the event bus, and the tests compare the listed ids with what is stored. Undo is taken from the
 * snack bar message, which is state shared between tests.
 */
import { runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { Observer } from "@/core/observer/Observer";
import { ENGLISH } from "@/database/testing/createLearner";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { VocabularySaga } from "../../sagas/VocabularySaga";
import { signInLearner } from "../../testing/signInLearner";
import { VocabularyBulkEditDelegate } from "../menus/VocabularyBulkEditDelegate";
import { toFilterCondition } from "../menus/WordBooks";
import { VocabularyActionMenuDelegate } from "../terms/VocabularyActionMenuDelegate";
import type { VocabularyFilter } from "../terms/vocabularyFilters";
import { CategoryDetailScreenDelegate } from "./CategoryDetailScreenDelegate";
import { ObservableCategoryDetailScreen } from "./ObservableCategoryDetailScreen";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;

// The shown message outlives a test. A snack bar left over from the test before would let the wait
// for a new one end too early.
beforeEach(hideMessage);

type Collaborators = ConstructorParameters<typeof CategoryDetailScreenDelegate>;

/**
 * Opens a book as the container would and returns once its list is loaded. A clipBook id makes the
 * category a clip book.
 */
async function open(
  categoryName: string,
  { filter, clipBook }: { filter?: VocabularyFilter; clipBook?: string } = {},
) {
  const learner = await signInLearner((services) => new VocabularySaga(services));
  const { bus } = learner;
  const category = new ObservableCategory({ categoryName });
  // A clip book is looked up by the id of its category, so the id must be set before the delegate
  // starts.
  if (clipBook) runInAction(() => Object.assign(category, { id: clipBook }));
  const model = new ObservableCategoryDetailScreen("screen", category, clipBook !== undefined, filter);
  const termMenu = new VocabularyActionMenuDelegate(bus, {} as never, {} as never);
  // Only the bus, the model, the current set id and the term menu are real here. The selection
  // delegate is an empty object, so a test that searches, filters or sorts through this delegate
  // would fail until it gets a working one.
  const delegate = new CategoryDetailScreenDelegate(
    ...([bus, model, { currentSetId: ENGLISH }, {}, termMenu, {}] as unknown as Collaborators),
  );
  const { vocabularyListState: state } = model;
  const ids = () => state.terms.map(({ vocabularyId }) => vocabularyId);
  // Both parts count: a state that is idle but has no list yet is not settled.
  const settled = () => when(() => state.vocabularyList !== null && state.fetchState === "INACTIVE");
  delegate.start(new Observer());
  delegate.onAppear();
  await settled();
  return { ...learner, model, state, delegate, termMenu, ids, settled };
}

/**
 * Plays a tap on the snack bar's action. The message is read first, then hidden, then acted on, so
 * a message that the undo itself shows is not hidden by this helper.
 */
const undo = () => {
  const message = shownMessage.get();
  hideMessage();
  if (message?.kind === "snackBar") message.onAction?.();
};
/**
 * Resolves at once when a snack bar is already up, and otherwise when the next one appears.
 */
const snackBar = () => when(() => shownMessage.get()?.kind === "snackBar");

// The same book gives different lists by filter: Fruit shows three active words by default, only
// typo among the deleted, and leaves plum out of those due. The ids are sorted before comparing,
// so the order of the list is not tested here.
test.each<[string, VocabularyFilter | undefined, string[]]>([
  ["Fruit", undefined, ["apple", "pear", "plum"]],
  ["Fruit", DELETED, ["typo"]],
  ["Fruit", VocabularyFilterEnum.DUE_LISTEN_READ, ["apple", "pear"]],
  ["Study", VocabularyFilterEnum.MASTER_ALL, ["library"]],
  ["Default wordbook", VocabularyFilterEnum.ALL, ["cat", "run", "star", "the"]],
])("the list of %s for %s", async (book, filter, expected) => {
  const { ids } = await open(book, { filter });
  expect(ids().sort()).toEqual(expected);
});

test("a clip book lists its own clips", async () => {
  const { ids } = await open("Travel clips", { clipBook: "travel" });
  expect(ids().sort()).toEqual(["airport", "hotel"]);
});

// Here the ids are compared unsorted, because the place matters. The middle one of three is
// archived, which leaves the first and third and a total of 2; undo brings the total to 3 and the
// old order back.
test("a word that is put away leaves the list, and comes back to its place when that is undone", async () => {
  const { termMenu, state, ids, getTerm } = await open("Fruit");
  const before = ids();
  const term = state.terms[1]!;
  termMenu.changeStatus(term, ARCHIVED);
  await snackBar();
  expect(ids()).toEqual([before[0], before[2]]);
  expect(state.totalCount).toBe(2);
  undo();
  await when(() => state.totalCount === 3);
  expect(ids()).toEqual(before);
  // The list alone could look right while the store does not, so the stored status is checked too.
  expect((await getTerm(term.vocabularyId))?.vocabularyStatus).toBe(ACTIVE);
});

test("a starred word stays among the active ones; one that moves to another word book goes", async () => {
  const { termMenu, state, ids, ask } = await open("Fruit");
  termMenu.changeStatus(state.vocabularyList!.get("apple")!, STARED);
  await when(() => state.vocabularyList!.get("apple")?.vocabularyStatus === STARED);
  const category = { categoryName: "Study", categoryImage: null };
  // Sent over the bus, not through the screen's own menu, so the list has to notice the change by
  // itself.
  await ask(ActionType.VOCABULARY__EDIT_CATEGORY, { vocabulary: { vocabularyId: "plum", category } });
  expect(ids().sort()).toEqual(["apple", "pear"]);
});

// Deleting Fruit touches its three active words, while typo was deleted already. The deleted list
// therefore holds four, and undo must bring back three without reviving typo.
test("undoing the deletion of a word book gives every word the status that it had", async () => {
  const { bus, list, settled, ids } = await open("Fruit");
  const deleted = { statuses: [DELETED], categoryNames: ["Fruit"] };
  const books = { vocabularyStatus: ACTIVE, setId: ENGLISH, categoryNames: ["Fruit"] };
  new VocabularyBulkEditDelegate(bus).bulkEdit(
    toFilterCondition(books),
    { type: "changeStatus", newVocabularyStatus: DELETED },
    "{0} deleted",
  );
  await snackBar();
  expect(shownMessage.get()).toMatchObject({ text: "3 deleted" });
  expect(await list(deleted)).toEqual(["apple", "pear", "plum", "typo"]);
  // The list may be loading again after the bulk edit, so its ids are read only once it is idle.
  await settled();
  expect(ids()).toEqual([]);
  undo();
  await when(() => ids().length === 3);
  // It had been deleted before.
  expect(await list(deleted)).toEqual(["typo"]);
  // The ignored word belongs to another book and must come through both the deletion and the undo
  // unchanged.
  expect(await list({ statuses: [IGNORED] })).toEqual(["the"]);
});
