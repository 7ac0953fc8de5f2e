import { ScreenName } from "@/core/enums/ScreenName";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createSetTopBar } from "../form/createSetTopBar";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyForm } from "../form/VocabularyForm";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { AddVocabularyScreenFactory } from "./AddVocabularyScreenFactory";
import { AddVocabularyScreenIds } from "./AddVocabularyScreenIds";

interface Params {
  /** A term to start from. */
  vocabulary?: SavedTerm;
  /** False keeps the screen open for the next word. */
  closeOnSaveSucceeded?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_VOCABULARY_SCREEN]: Params;
  }
}

export const AddVocabularyScreenContainer = defineScreen({
  name: ScreenName.ADD_VOCABULARY_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.ADD_VOCABULARY_SCREEN, {
    testID: AddVocabularyScreenIds.TOP_BAR,
  }),
  factory: AddVocabularyScreenFactory<Params>,
  model: ({ componentId, passedProps, props }) => {
    const model = new ObservableAddEditVocabularyScreen(
      componentId,
      ScreenName.ADD_VOCABULARY_SCREEN,
      passedProps.vocabulary,
    );
    const { userStore, categoryStore } = props.rootStore;
    const form = model.vocabularyFormState;
    if (!form.categoryName) {
      const book = categoryStore.firstCategory(userStore.currentUser?.activeBook);
      form.categoryName = book?.categoryName ?? userStore.currentUser?.activeBook ?? "";
      form.categoryImage = book?.categoryImage ?? null;
    }
    return model;
  },
  delegate: ({ screenFactory, observableScreen, passedProps: { closeOnSaveSucceeded = true } }) =>
    screenFactory.createScreenDelegate(observableScreen, closeOnSaveSucceeded),
  topBar: (screen) => createSetTopBar(screen, screen.screenDelegate.saveAdd),
  view: ({ observableScreen, screenDelegate }) => (
    <VocabularyFormScreen
      testID={AddVocabularyScreenIds.SCREEN}
      observableScreen={observableScreen}
      createPreview={screenDelegate.createPreview}
    >
      <VocabularyForm form={observableScreen.vocabularyFormState} screenDelegate={screenDelegate} />
    </VocabularyFormScreen>
  ),
});
