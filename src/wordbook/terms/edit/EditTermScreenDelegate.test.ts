import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { AddVocabularyDelegate } from "../form/AddVocabularyDelegate";
import { ExtraFieldDelegate } from "../form/ExtraFieldDelegate";
import { ObservableVocabularyFormState } from "../form/ObservableVocabularyFormState";
import type { SaveCallbacks } from "../form/SaveCallbacks";
import { EditTermScreenDelegate } from "./EditTermScreenDelegate";

const original = new VocabularyBuilder().build({
  vocabularyText: "fig",
  definitions: [{ meaning: "quả sung\n[example: A ripe fig]" }, { meaning: "hình vẽ" }],
  category: { categoryName: "Fruit" },
});

function open(isAdd: boolean) {
  const form = new ObservableVocabularyFormState(original);
  const addVocabularyDelegate = new AddVocabularyDelegate({} as never, { currentSetId: "en" }, form);
  const saveAdd = jest.spyOn(addVocabularyDelegate, "saveAdd").mockImplementation();
  const shown: DialogRecord[] = [];
  const dialogs = { show: (dialog: DialogRecord) => shown.push(dialog), dismiss: () => {} };
  const requestDialogs = {
    dismiss: () => {},
    showEnd: (show: (to: typeof dialogs) => void) => show(dialogs),
  };
  const navigator = { dismissScreen: jest.fn() };
  const fields = new ExtraFieldDelegate(form);
  const own = { params: { originalVocabulary: original, isAdd }, form, fields, addVocabularyDelegate };
  const delegate = new EditTermScreenDelegate(
    own as never,
    {} as never,
    requestDialogs as never,
    navigator as never,
  );
  const press = (testID: string) =>
    shown
      .at(-1)
      ?.buttonList?.find((button) => button.testID === testID)
      ?.onPress?.();
  const answer = () => saveAdd.mock.lastCall?.[1] as SaveCallbacks;
  return { form, delegate, navigator, saveAdd, press, answer };
}

test("a word that is there already is added again only if the learner says so, and another one may follow", () => {
  const { form, delegate, navigator, saveAdd, press, answer } = open(true);
  delegate.save();
  answer().onSaveFailed({ errorCode: "VOCABULARY__DUPLICATE_TERM" });
  press("OKAY_BTN");
  expect(saveAdd.mock.calls.map(([checkDuplicate]) => checkDuplicate)).toEqual([true, false]);
  answer().onSaveSucceeded(original);
  press("ADD_MORE_BTN");
  expect(form).toMatchObject({ vocabularyText: "", categoryName: "Fruit" });
  expect(form.vocabularyId).not.toBe(original.vocabularyId);
  expect(form.definitions).toHaveLength(1);
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  press("CLOSE_DIALOG_BTN");
});

test("an emptied meaning keeps its example, and changes can be taken back but for the word book", () => {
  const { form, delegate } = open(false);
  delegate.updateDefinition(0, "");
  expect(form.definitions[0]?.extraFields.example).toEqual([["A ripe fig"]]);
  delegate.moveDefinition(1, -1);
  expect(form.definitions[0]?.plainMeaning).toBe("hình vẽ");
  form.categoryName = "Drawing";
  delegate.resetEditTerm();
  expect(form).toMatchObject({ vocabularyText: "fig", categoryName: "Drawing" });
  expect(form.definitions.map(({ plainMeaning }) => plainMeaning)).toEqual(["quả sung", "hình vẽ"]);
});
