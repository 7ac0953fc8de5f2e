/*
 * Tests the delegate of the edit screen together with its form state and the real
 * `VocabularySaga`. `open` signs in a learner, puts a term into the form and replaces dialogs and
 * navigation with fakes. The tests then change the form as the inputs would, through `fields` or
 * the delegate, and save, reset or leave. What they check is the stored term, the form state, or
 * which dialog was asked for.
 */
import { Keyboard } from "react-native";
import { ActionType } from "@/core/actions/ActionType";
import { until } from "@/core/testing/until";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { VocabularySaga } from "../../sagas/VocabularySaga";
import { signInLearner } from "../../testing/signInLearner";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { type EditTermParams, EditTermScreenDelegate } from "./EditTermScreenDelegate";

/**
 * Each call gives a term "fig" with the same pronunciation and one definition for each meaning, in
 * the given order.
 */
const build = (categoryName: string, ...meanings: string[]) =>
  new VocabularyBuilder().build({
    vocabularyText: "fig\n[ipa: fɪg]",
    definitions: meanings.map((meaning) => ({ meaning })),
    category: { categoryName },
  });
/**
 * The first meaning carries an example and the second none, which the tests on emptied and
 * reordered meanings rely on.
 */
const original = build("Fruit", "quả sung\n[example: A ripe fig]", "hình vẽ");

/**
 * Leaving out the set id, or passing undefined, means `ENGLISH`. A test without a current set has
 * to pass an empty string.
 */
async function open(isAdd: boolean, currentSetId: string | undefined = ENGLISH, term = original) {
  const learner = await signInLearner((services) => new VocabularySaga(services));
  const observableScreen = new ObservableAddEditVocabularyScreen(term);
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  const delegate = new EditTermScreenDelegate(
    createFakeScreen<EditTermParams, ObservableAddEditVocabularyScreen>({
      eventBus: learner.bus,
      rootStore: { setStore: { currentSetId }, userStore: {} },
      observableScreen,
      dialogDelegate: dialogs,
      navigatorDelegate: navigator,
      passedProps: { originalVocabulary: term, isAdd },
    }),
  );
  // `form` and `fields` work on the same state: a change through `fields` can be read from `form`.
  const { vocabularyFormState: form } = observableScreen;
  return { ...learner, form, fields: delegate.fields, delegate, dialogs, navigator };
}

test.each([
  ["stays in its word book", "Fruit", "Garden"],
  ["moves to the word book that the learner chose", "Drawing", "Drawing"],
])(
  "a word that is there already gets only its new meanings and %s; another word may follow",
  async (_, chosen, expected) => {
    const { bus, getTerm, form, fields, delegate, dialogs, navigator } = await open(true);
    // Shares one meaning, "hình vẽ", with the term in the form, so saving may add just the other
    // one.
    const stored = build("Garden", "hình vẽ");
    await bus.request(ActionType.VOCABULARY__ADD, { vocabulary: stored, setId: ENGLISH });
    // "Fruit" is what the original proposes, so choosing it counts as no choice and the stored
    // word stays in "Garden". "Drawing" differs from the proposal and moves the word.
    form.categoryName = chosen;
    delegate.save();
    // The question about what to do next comes at the end of saving, so its arrival shows that the
    // term is stored.
    await until(() => dialogs.confirm.mock.calls.length > 0);
    expect(await getTerm(stored.vocabularyId)).toMatchObject({
      category: { categoryName: expected },
      definitions: [{ meaning: "hình vẽ" }, { meaning: "quả sung\n[example: A ripe fig]" }],
    });
    // Confirming starts the next term.
    dialogs.confirm.mock.lastCall?.[0].onConfirm();
    expect(dialogs.confirm.mock.lastCall?.[0].message).toContain("You already had “fig”.");
    // Gives the reset something to undo. It must go back to a blank form now and not to "fig",
    // while the chosen word book stays.
    fields.updateExtraFieldTerm("term", "dog");
    delegate.resetEditTerm();
    expect(form).toMatchObject({ vocabularyText: "", categoryName: chosen });
    expect(form.definitions.map(({ meaning }) => meaning)).toEqual([""]);
    // With the old id, the next word would be saved under the identity of the first.
    expect(form.vocabularyId).not.toBe(original.vocabularyId);
    expect(navigator.dismissScreen).not.toHaveBeenCalled();
  },
);

test.each([true, false])(
  "a blank word, a meaning that is only an example, and no meaning at all are refused (new word: %s)",
  async (isAdd) => {
    const { fields, delegate, dialogs } = await open(isAdd);
    // Spaces alone count as an empty term.
    fields.updateExtraFieldTerm("term", "   ");
    await delegate.save();
    fields.updateExtraFieldTerm("term", "fig");
    // Empties the plain text of both meanings. The first still has its example, so it is refused
    // by name as "Meaning 1" and not dropped in silence.
    for (const index of [0, 1]) fields.updateExtraFieldDefinition("definition", "", index);
    await delegate.save();
    // Without the example nothing is left in either meaning, and the complaint changes to having
    // no definitions at all.
    fields.deleteExtraFieldDefinition("example", 0, 0);
    await delegate.save();
    expect(dialogs.showSaveFailedDialog.mock.calls).toMatchObject([
      [{ errorCode: "VOCABULARY__EMPTY_VOCABULARY_TEXT" }],
      [{ error: { message: expect.stringContaining("Meaning 1") } }],
      [{ errorCode: "VOCABULARY__NO_DEFINITIONS" }],
    ]);
  },
);

test("without a current set the learner is told that nothing was saved", async () => {
  const { delegate, dialogs } = await open(true, "");
  await delegate.save();
  expect(dialogs.showSaveFailedDialog).toHaveBeenCalled();
});

test("an emptied term or meaning keeps its details, and changes can be taken back but for the word book", async () => {
  const { form, fields, delegate } = await open(false);
  // Goes through the empty text and then types again, as a learner would. The pronunciation and
  // the example must survive the moment in which their text is gone.
  for (const text of ["", "d", "date"]) {
    fields.updateExtraFieldTerm("term", text);
    fields.updateExtraFieldDefinition("definition", text, 0);
  }
  expect(form.vocabularyText).toBe("date\n[ipa: fɪg]");
  expect(form.definitions[0]?.meaning).toBe("date\n[example: A ripe fig]");
  // Moves the second meaning up, so that the reset has an order to restore as well as texts.
  delegate.moveDefinition(1, -1);
  expect(form.definitions[0]?.plainMeaning).toBe("hình vẽ");
  form.categoryName = "Drawing";
  delegate.resetEditTerm();
  // The reset brings back the term but leaves the word book at "Drawing".
  expect(form).toMatchObject({ vocabularyTerm: "fig", categoryName: "Drawing" });
  expect(form.definitions.map(({ plainMeaning }) => plainMeaning)).toEqual(["quả sung", "hình vẽ"]);
});

// Each row has a name, a change to make on the open screen, and whether leaving must then ask.
test.each<[string, (screen: Awaited<ReturnType<typeof open>>) => void, boolean]>([
  ["nothing", () => {}, false],
  ["a meaning", ({ fields }) => fields.updateExtraFieldDefinition("definition", "trái sung", 0), true],
  ["a detail", ({ fields }) => fields.deleteExtraFieldTerm("ipa", 0), true],
  ["the order", ({ delegate }) => delegate.moveDefinition(0, 1), true],
  [
    "the word book",
    ({ form }) => {
      form.categoryName = "Drawing";
    },
    true,
  ],
])("who has changed %s and goes back loses nothing without a question", async (_, change, asks) => {
  const screen = await open(false);
  const { delegate, dialogs, navigator } = screen;
  // Replaced by a mock that does nothing, so no real keyboard is needed.
  jest.spyOn(Keyboard, "dismiss").mockImplementation();
  change(screen);
  delegate.leave();
  // Exactly one of the two happens: the question, or leaving at once.
  expect(dialogs.confirm).toHaveBeenCalledTimes(asks ? 1 : 0);
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(asks ? 0 : 1);
});

// The expected text is the first line of the saved meaning. A word class is written in front of
// it, so "verb" gives "[verb] bánh mì", and a deleted one leaves nothing behind.
test.each<[string, (fields: EditTermScreenDelegate["fields"]) => void, string]>([
  ["changed", (fields) => fields.updateExtraFieldDefinition("wordClass", "verb", 0), "[verb] bánh mì"],
  ["deleted", (fields) => fields.deleteExtraFieldDefinition("wordClass", 0, 0), "bánh mì"],
])("the word class of a looked-up word can be %s", async (_, change, expected) => {
  // Here the word class stands in a field of its own, `[pos: noun]`, which must be read as
  // `wordClass` and be gone after saving. The blank example is kept.
  const term = build("Food", "bánh mì\n[example: ]\n[pos: noun]");
  const { bus, getTerm, fields, form, delegate } = await open(false, ENGLISH, term);
  // An edit saves over a stored term, so the term has to be stored first.
  await bus.request(ActionType.VOCABULARY__ADD, { vocabulary: term, setId: ENGLISH });
  expect(fields.getDefinition(form.definitions[0]!).values.wordClass).toEqual(["noun"]);
  change(fields);
  await delegate.save();
  expect((await getTerm(term.vocabularyId))?.definitions).toMatchObject([
    { meaning: `${expected}\n[example: ]` },
  ]);
});

test("only a field that was opened a moment ago takes the focus, also one that was empty before", async () => {
  const { fields, form } = await open(false, ENGLISH, build("Food", "bánh mì\n[example: ]"));
  const [definition] = form.definitions;
  // The field exists but nobody opened it, so it may not take the focus.
  expect(fields.takeOpened("example", "", definition)).toBe(false);
  fields.openExtraFieldDefinition("example", 0);
  // Without a definition the question is about a field of the term, which does not match the one
  // opened in the meaning.
  expect(fields.takeOpened("example", "")).toBe(false);
  // The first call uses up the wish, and the second finds none.
  expect([1, 2].map(() => fields.takeOpened("example", "", definition))).toEqual([true, false]);
});
