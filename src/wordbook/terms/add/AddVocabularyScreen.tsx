import { ScreenName } from "@/core/enums/ScreenName";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { AddVocabularyFormDelegate } from "../form/AddVocabularyFormDelegate";
import { allowSwipeWhileUnchanged } from "../form/allowSwipeWhileUnchanged";
import { createSetTopBar } from "../form/createSetTopBar";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyForm } from "../form/VocabularyForm";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { VocabularyFormScreenFactory } from "../form/VocabularyFormScreenFactory";
import { AddVocabularyScreenDelegate } from "./AddVocabularyScreenDelegate";

class AddVocabularyScreenFactory<Passed = object> extends VocabularyFormScreenFactory<Passed> {
  createScreenDelegate(
    { vocabularyFormState }: ObservableAddEditVocabularyScreen,
    closeOnSaveSucceeded: boolean,
  ): AddVocabularyScreenDelegate {
    const { vocabularyFormDelegate, requestDialogs, navigatorDelegate } =
      this.createFormDelegates(vocabularyFormState);
    return new AddVocabularyScreenDelegate(
      new AddVocabularyFormDelegate(this.eventBus, this.props.rootStore.setStore, vocabularyFormState),
      closeOnSaveSucceeded ? undefined : () => vocabularyFormDelegate.startNextTerm(),
      vocabularyFormDelegate,
      requestDialogs,
      navigatorDelegate,
    );
  }
}

interface Params {
  /** A term to start from. */
  vocabulary?: SavedTerm;
  /** Otherwise the screen stays open for the next word. */
  closeOnSaveSucceeded?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_VOCABULARY_SCREEN]: Params;
  }
}

export const AddVocabularyScreenContainer = defineScreen({
  name: ScreenName.ADD_VOCABULARY_SCREEN,
  topBarID: "ADD_VOCABULARY_TOP_BAR",
  factory: AddVocabularyScreenFactory<Params>,
  model: ({ passedProps, rootStore }) => {
    const model = new ObservableAddEditVocabularyScreen(passedProps.vocabulary);
    const { userStore, categoryStore } = rootStore;
    const form = model.vocabularyFormState;
    if (!form.categoryName) {
      const book = categoryStore.firstCategory(userStore.settings.activeBook);
      form.categoryName = book?.categoryName ?? userStore.settings.activeBook ?? "";
      form.categoryImage = book?.categoryImage ?? null;
    }
    form.shouldFocusVocabularyInput = form.isEmpty;
    return model;
  },
  delegate: ({ screenFactory, observableScreen, passedProps: { closeOnSaveSucceeded = false } }) =>
    screenFactory.createScreenDelegate(observableScreen, closeOnSaveSucceeded),
  topBar: (screen) => {
    const { leave, saveAdd } = screen.screenDelegate;
    return createSetTopBar(screen, { leave, save: saveAdd });
  },
  onMount: (screen) => allowSwipeWhileUnchanged(screen),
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
