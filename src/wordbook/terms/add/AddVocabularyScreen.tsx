import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { allowSwipeWhileUnchanged } from "../form/allowSwipeWhileUnchanged";
import { createSetTopBar } from "../form/createSetTopBar";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { termDraft } from "../form/termDraft";
import { VocabularyForm } from "../form/VocabularyForm";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { type AddVocabularyParams, AddVocabularyScreenDelegate } from "./AddVocabularyScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_VOCABULARY_SCREEN]: AddVocabularyParams;
  }
}

export const AddVocabularyScreenContainer = defineScreen({
  name: ScreenName.ADD_VOCABULARY_SCREEN,
  topBarID: "ADD_VOCABULARY_TOP_BAR",
  model: ({ passedProps, rootStore }) => {
    const model = new ObservableAddEditVocabularyScreen(passedProps.vocabulary);
    const { userStore, categoryStore } = rootStore;
    const form = model.vocabularyFormState;
    if (!form.categoryName) {
      const book = categoryStore.firstCategory(userStore.settings.activeBook);
      const name = book?.categoryName ?? userStore.settings.activeBook ?? "";
      form.proposeCategory(name, book?.categoryImage ?? null);
    }
    form.shouldFocusVocabularyInput = form.isEmpty;
    return model;
  },
  delegate: (screen) => new AddVocabularyScreenDelegate(screen),
  topBar: (screen) => {
    const { leave, saveAdd } = screen.screenDelegate;
    return createSetTopBar(screen, { leave, save: saveAdd });
  },
  onMount: (screen) => {
    allowSwipeWhileUnchanged(screen);
    void termDraft.keep(screen);
  },
  onUnmount: (screen) => termDraft.drop(screen),
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <VocabularyFormScreen
      testID="ADD_VOCABULARY_SCREEN"
      observableScreen={observableScreen}
      createPreview={screenDelegate.createPreview}
    >
      <VocabularyForm form={observableScreen.vocabularyFormState} screenDelegate={screenDelegate} />
    </VocabularyFormScreen>
  ),
});
