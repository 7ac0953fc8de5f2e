/*
 * Opens the menu of one book over fake dialogs, navigator and screen, presses its entries, and
 * reads the terms back from the learner's database. Each test calls open for a fresh setting; show
 * puts a menu on the fake navigator and getItem finds an entry of the latest one. A press does not
 * wait for its change, so states are read after told has seen the closing message. The undo test
 * goes straight to the bulk edit instead.
 */
import { isDeepStrictEqual } from "node:util";
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { until } from "@/core/testing/until";
import { selectTerms } from "@/database/queries/terms";
import { CHINESE, ENGLISH } from "@/database/testing/createLearner";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import type { BulkEdit } from "../../sagas/BulkEditor";
import { openWordBook } from "../../testing/openWordBook";
import { CategoryActionMenuDelegate } from "./CategoryActionMenuDelegate";
import { VocabularyBulkEditDelegate } from "./VocabularyBulkEditDelegate";

const { ACTIVE, ARCHIVED, DELETED } = VocabularyStatus;

// The shown message is shared between tests: one left over could end the wait in told before the
// new edit is done.
beforeEach(hideMessage);

type Shown = Parameters<CategoryActionMenuDelegate["show"]>[1];

async function open() {
  const learner = await openWordBook();
  const { bus, rootStore, models, userDb } = learner;
  const navigatorDelegate = createFakeNavigator();
  // Agrees to each question at once, so one press on delete runs through to the change.
  const dialogs = createFakeDialogs({ confirm: ({ onConfirm }) => onConfirm() });
  const delegate = new CategoryActionMenuDelegate(
    createFakeScreen({
      eventBus: bus,
      rootStore,
      dialogDelegate: dialogs,
      navigatorDelegate,
    }),
  );
  // Reads the latest call, so that the same helpers see the second menu once an entry has opened
  // one.
  const getItems = () => navigatorDelegate.showActionMenu.mock.lastCall?.[0].items ?? [];
  return {
    ...learner,
    dialogs,
    show: (category: ObservableCategory, shown: Partial<Shown> = {}) =>
      delegate.show(category, { vocabularyStatus: ACTIVE, isClipBank: false, hasWords: true, ...shown }),
    getItems,
    getItem: (testID: string) => getItems().find((item) => item.testID === testID),
    // Selects by every status, so that a term is still found after it was archived or deleted.
    getStates: (...vocabularyIds: string[]) =>
      models.vocabularyModel.getVocabularyStates(
        userDb,
        selectTerms({ statuses: Object.values(VocabularyStatus), vocabularyIds }),
      ),
  };
}
const told = (text: RegExp) => until(() => text.test(shownMessage.get()?.text ?? ""));

// Each row gives the entries to press in turn, then the status, the set and the message that
// follow. Moving takes two presses, the second in the list of other clip books.
test.each([
  [["ARCHIVE_TERMS_BTN"], ARCHIVED, "travel", "Clips archived: 2"],
  [["DELETE_TERMS_BTN"], DELETED, "travel", "Clips deleted: 2"],
  [["RECATEGORIZE_TERMS_BTN", "MOVE_TO_CLIP_BOOK_songs"], ACTIVE, "songs", "Clips moved: 2"],
])(
  "%s of a clip book changes its clips, and leaves the word book of the same name alone",
  async (presses, status, setId, message) => {
    const { bus, show, getItem, getStates } = await open();
    // Gives the clip book the name of a word book, so that a change that went by name would reach
    // apple too.
    await bus.request(ActionType.SET__EDIT, { set: { setId: "travel", setName: "Fruit" } });
    show(Object.assign(new ObservableCategory({ categoryName: "Fruit" }), { id: "travel" }), {
      isClipBank: true,
    });
    for (const pressed of presses) {
      // The list of clip books comes after a request, so the second entry is not there right after
      // the first press.
      await until(() => getItem(pressed));
      getItem(pressed)?.onPress();
    }
    await told(new RegExp(message));
    // The rows come back with apple first, though hotel was asked for first.
    expect(await getStates("hotel", "apple")).toMatchObject([
      { vocabularyId: "apple", setId: ENGLISH, vocabularyStatus: ACTIVE },
      { vocabularyId: "hotel", setId, vocabularyStatus: status },
    ]);
  },
);

// Under ARCHIVED there is no practice, so adding a word moves up to first place. Both lists in
// OFFERED end with DELETED, which keeps that entry last.
test("the menu begins with practice where there is something to practise, and ends with what deletes", async () => {
  const { show, getItems } = await open();
  const ends = [ACTIVE, ARCHIVED].map((vocabularyStatus) => {
    show(new ObservableCategory({ categoryName: "Fruit" }), { vocabularyStatus });
    return [getItems()[0]?.testID, getItems().at(-1)];
  });
  const last = expect.objectContaining({ testID: "DELETE_TERMS_BTN", textColor: "red" });
  expect(ends).toEqual([
    ["LEARN_WITH_SPACED_REPPETITION_BTN", last],
    ["ADD_TERMS_BTN", last],
  ]);
});

test("where only some words are listed, the entries say how many, and change no others", async () => {
  const { show, getItem, getStates } = await open();
  const terms = ["apple", "pear"].map((vocabularyId) => ({ vocabularyId, vocabularyStatus: ACTIVE }));
  show(new ObservableCategory({ categoryName: "Fruit" }), { terms });
  expect(getItem("RECATEGORIZE_TERMS_BTN")?.text).toMatch(/ \(2\)$/);
  // None of them is put away.
  expect(getItem("RESTORE_TERMS_BTN")).toBeUndefined();
  expect(getItem("ARCHIVE_TERMS_BTN")?.text).toBe("Archive (2)");
  getItem("ARCHIVE_TERMS_BTN")?.onPress();
  await told(/^Words archived: 2$/);
  expect(await getStates("apple", "pear", "plum")).toMatchObject([
    { vocabularyId: "apple", vocabularyStatus: ARCHIVED },
    { vocabularyId: "pear", vocabularyStatus: ARCHIVED },
    { vocabularyId: "plum", vocabularyStatus: ACTIVE },
  ]);
});

test.each<BulkEdit>([
  { type: "recategorize", newCategoryName: "Study" },
  { type: "moveToSet", newSetId: CHINESE },
  { type: "changeStatus", newVocabularyStatus: ARCHIVED },
])("what was done to many words can be undone: $type", async (edit) => {
  const { bus, getStates } = await open();
  // The word run is read but not edited, to show that the edit and its undo leave other terms as
  // they were.
  const ids = ["apple", "pear", "plum", "run"];
  const before = await getStates(...ids);
  const terms = before.filter(({ vocabularyId }) => vocabularyId !== "run");
  await new VocabularyBulkEditDelegate(bus).editTerms(terms, edit, false);
  const after = await getStates(...ids);
  // Compared place by place with the states before: exactly three of the four must differ, or the
  // undo below would prove nothing.
  expect(after.filter((state, place) => !isDeepStrictEqual(state, before[place]))).toHaveLength(3);
  const message = shownMessage.get();
  if (message?.kind === "snackBar") await message.onAction?.();
  expect(await getStates(...ids)).toEqual(before);
});

// For Study and Poems the question is about the whole book; Poems has no words, so the message
// counts the book. Fruit has two active words and one archived, so the question names just the
// status shown.
test.each([
  ["Study", ACTIVE, { title: "Delete this word book?" }, "Words deleted: 2"],
  ["Poems", ACTIVE, { title: "Delete this word book?" }, "Word books deleted: 1"],
  [
    "Fruit",
    ACTIVE,
    { title: "Delete 2 words", message: "Only those under “Learning” in Fruit." },
    "Words deleted: 2",
  ],
  [
    "Fruit",
    ARCHIVED,
    { title: "Delete 1 word", message: "Only those under “Archived” in Fruit." },
    "Words deleted: 1",
  ],
])(
  "who deletes %s under %s is asked about what will go",
  async (name, vocabularyStatus, question, message) => {
    const { bus, show, getItem, dialogs } = await open();
    const vocabulary = { vocabularyId: "plum", vocabularyStatus: ARCHIVED };
    await bus.request(ActionType.VOCABULARY__EDIT, { vocabulary });
    show(new ObservableCategory({ categoryName: name }), { vocabularyStatus });
    getItem("DELETE_TERMS_BTN")?.onPress();
    // The pattern spans the whole text, so that 1 does not pass for 12.
    await told(new RegExp(`^${message}$`));
    expect(dialogs.confirm).toHaveBeenCalledWith(expect.objectContaining(question));
  },
);
