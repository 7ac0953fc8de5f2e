/*
 * Defines the screen for adding a term, with its own model, factory, top bar and handling of the
 * way back. The model is filled from the passed term and, where that has no category, from the
 * active book of the user. The factory then makes the delegate for this model, and the top bar,
 * the back handler and the form all act through that delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { allowSwipeWhileUnchanged } from "../form/allowSwipeWhileUnchanged";
import { createSetTopBar } from "../form/createSetTopBar";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyForm } from "../form/VocabularyForm";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { AddVocabularyScreenFactory } from "./AddVocabularyScreenFactory";
import { AddVocabularyScreenIds } from "./AddVocabularyScreenIds";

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
    // A passed term keeps its category; only a form without one is filled in.
    if (!form.categoryName) {
      // If the store finds no category for the active book, its bare name is used without a
      // picture: "Travel" gives the name "Travel" and null. Without a user or an active book the
      // name stays empty.
      const book = categoryStore.firstCategory(userStore.currentUser?.activeBook);
      form.categoryName = book?.categoryName ?? userStore.currentUser?.activeBook ?? "";
      form.categoryImage = book?.categoryImage ?? null;
    }
    // Only an empty form asks for the focus; one that starts from a term is shown as it is.
    form.shouldFocusVocabularyInput = form.isEmpty;
    return model;
  },
  // Missing means false here, so a caller has to ask for closing; by default the screen is kept
  // for another word.
  delegate: ({ screenFactory, observableScreen, passedProps: { closeOnSaveSucceeded = false } }) =>
    screenFactory.createScreenDelegate(observableScreen, closeOnSaveSucceeded),
  topBar: (screen) => {
    const { leave, saveAdd } = screen.screenDelegate;
    return createSetTopBar(screen, { leave, save: saveAdd });
  },
  // Runs on mounting, when the model and its form already exist.
  onMount: (screen) => allowSwipeWhileUnchanged(screen),
  // Sends the way back through the same leave() as the button in the top bar, so that both behave
  // alike.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    // By React Native's convention true marks the press as handled, so the default way back
    // doesn't run as well.
    return true;
  },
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
