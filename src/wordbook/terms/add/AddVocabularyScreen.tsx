/*
 * Defines the screen for adding a term by giving defineTermForm() a model, a delegate, a top bar
 * and a form. The model starts from the passed term, if there is one, and gets a category proposed
 * before it is returned. Saving and leaving are left to the delegate, which the top bar and the
 * form share.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { getActiveBook, listChosenBooks } from "@/state/user/activeBook";
import { createSetTopBar } from "../form/createSetTopBar";
import { defineTermForm } from "../form/defineTermForm";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyForm } from "../form/VocabularyForm";
import { type AddVocabularyParams, AddVocabularyScreenDelegate } from "./AddVocabularyScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_VOCABULARY_SCREEN]: AddVocabularyParams;
  }
}

export const AddVocabularyScreenContainer = defineTermForm({
  name: ScreenName.ADD_VOCABULARY_SCREEN,
  topBarID: "ADD_VOCABULARY_TOP_BAR",
  testID: "ADD_VOCABULARY_SCREEN",
  model: ({ passedProps, rootStore }) => {
    const model = new ObservableAddEditVocabularyScreen(passedProps.vocabulary);
    const form = model.vocabularyFormState;
    // A category that came with the term is kept. Otherwise the active book is proposed, then the
    // first chosen book, then an empty name; only the active book brings a picture.
    if (!form.categoryName) {
      const book = getActiveBook(rootStore.categoryStore.bookList, rootStore);
      const name = book?.categoryName ?? listChosenBooks(rootStore)[0] ?? "";
      form.proposeCategory(name, book?.categoryImage ?? null);
    }
    // A form that was filled from a passed term doesn't ask for the focus.
    form.shouldFocusVocabularyInput = form.isEmpty;
    return model;
  },
  delegate: (screen) => new AddVocabularyScreenDelegate(screen),
  topBar: (screen) => {
    const { leave, saveAdd } = screen.screenDelegate;
    return createSetTopBar(screen, { leave, save: saveAdd });
  },
  form: (form, screenDelegate) => <VocabularyForm form={form} screenDelegate={screenDelegate} />,
});
