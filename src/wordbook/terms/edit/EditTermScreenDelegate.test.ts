/*
 * Checks adding, resetting and rearranging a term through the screen's delegate, with a real form
 * state and fake dialogs and navigation. Saving is replaced by a spy, so a test plays the other
 * side: it picks the outcome through the callbacks that the delegate passed, then confirms the
 * question that follows.
 */
import { createFakeRequestDialogs } from "@/account/testing/createFakeRequestDialogs";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { AddVocabularyDelegate } from "../form/AddVocabularyDelegate";
import { ExtraFieldDelegate } from "../form/ExtraFieldDelegate";
import { ObservableVocabularyFormState } from "../form/ObservableVocabularyFormState";
import { EditTermScreenDelegate } from "./EditTermScreenDelegate";

/**
 * Two meanings, the first with an example on a line of its own, so that order and extra fields can
 * both be checked. The category shows what outlasts a new term or a reset.
 */
const original = new VocabularyBuilder().build({
  vocabularyText: "fig",
  definitions: [{ meaning: "quả sung\n[example: A ripe fig]" }, { meaning: "hình vẽ" }],
  category: { categoryName: "Fruit" },
});

function open(isAdd: boolean) {
  const form = new ObservableVocabularyFormState(original);
  const addVocabularyDelegate = new AddVocabularyDelegate({} as never, { currentSetId: "en" }, form);
  // Does nothing when called, so each save stays open until the test answers it.
  const saveAdd = jest.spyOn(addVocabularyDelegate, "saveAdd").mockImplementation();
  const dialogs = createFakeDialogs();
  const requestDialogs = createFakeRequestDialogs({}, dialogs);
  const navigator = createFakeNavigator();
  const fields = new ExtraFieldDelegate(form);
  // Form, fields and saving delegate all share one form state; otherwise the checks on `form`
  // would miss what the delegate does.
  const own = { params: { originalVocabulary: original, isAdd }, form, fields, addVocabularyDelegate };
  const delegate = new EditTermScreenDelegate(own as never, {} as never, requestDialogs, navigator);
  // Looks up the latest question at the time of the call, so the same helper confirms first the
  // duplicate and later the next term.
  const agree = () => dialogs.confirm.mock.lastCall?.[0].onConfirm();
  // The second argument of the latest save holds its callbacks; after a second save, these are the
  // new ones.
  const answer = () => saveAdd.mock.lastCall?.[1] as SaveCallbacks<SavedTerm>;
  return { form, delegate, navigator, saveAdd, agree, answer };
}

test("a word that is there already is added again only if the learner says so, and another one may follow", () => {
  const { form, delegate, navigator, saveAdd, agree, answer } = open(true);
  delegate.save();
  // The failure leads to a question rather than an end: agreeing saves again, this time with
  // `false` for the duplicate check.
  answer().onSaveFailed({ errorCode: "VOCABULARY__DUPLICATE_TERM" });
  agree();
  expect(saveAdd.mock.calls.map(([checkDuplicate]) => checkDuplicate)).toEqual([true, false]);
  answer().onSaveSucceeded(original);
  // This time the question is whether another term follows, and agreeing empties the form for it.
  agree();
  expect(form).toMatchObject({ vocabularyText: "", categoryName: "Fruit" });
  // A new id keeps the next term from being taken for the one just saved.
  expect(form.vocabularyId).not.toBe(original.vocabularyId);
  expect(form.definitions).toHaveLength(1);
  // The screen stays open for the next term.
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
});

test("an emptied meaning keeps its example, and changes can be taken back but for the word book", () => {
  const { form, delegate } = open(false);
  // Only the plain meaning is replaced, so the example from the same text must still be there.
  delegate.updateDefinition(0, "");
  expect(form.definitions[0]?.extraFields.example).toEqual([["A ripe fig"]]);
  // Moves the second meaning up by one place, from 1 to 0.
  delegate.moveDefinition(1, -1);
  expect(form.definitions[0]?.plainMeaning).toBe("hình vẽ");
  form.categoryName = "Drawing";
  // Brings back the text, the meanings and their order, but leaves "Drawing" in place of the
  // original "Fruit".
  delegate.resetEditTerm();
  expect(form).toMatchObject({ vocabularyText: "fig", categoryName: "Drawing" });
  expect(form.definitions.map(({ plainMeaning }) => plainMeaning)).toEqual(["quả sung", "hình vẽ"]);
});
