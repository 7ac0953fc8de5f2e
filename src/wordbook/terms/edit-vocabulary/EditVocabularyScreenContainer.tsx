/*
 * Defines the screen for changing a saved term, with its delegates built by a factory. The model
 * is made from the params, the factory then builds the delegate around that model, and the top
 * bar, the form and the preview all use the result. Going back by the bar or by the device takes
 * the same path through `leave`.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { allowSwipeWhileUnchanged } from "../form/allowSwipeWhileUnchanged";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyForm } from "../form/VocabularyForm";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { type EditVocabularyParams, EditVocabularyScreenFactory } from "./EditVocabularyScreenFactory";
import { EditVocabularyScreenIds } from "./EditVocabularyScreenIds";

/**
 * Without this entry the shared interface would not know which params belong to the screen's name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_VOCABULARY_SCREEN]: EditVocabularyParams;
  }
}

export const EditVocabularyScreenContainer = defineScreen({
  name: ScreenName.EDIT_VOCABULARY_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.EDIT_VOCABULARY_SCREEN, {
    testID: EditVocabularyScreenIds.TOP_BAR,
  }),
  factory: EditVocabularyScreenFactory,
  // The model gets the id of this one component besides the screen's name, then the term from
  // which its form starts.
  model: ({ componentId, passedProps }) =>
    new ObservableAddEditVocabularyScreen(
      componentId,
      ScreenName.EDIT_VOCABULARY_SCREEN,
      passedProps.originalVocabulary,
    ),
  // The factory needs the finished model, since the delegate must save the same form state that
  // the view edits.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  // `leave` takes the place of the bar's plain dismissal, so the button in the bar and the back
  // press act alike.
  topBar: ({ screenDelegate: { leave, saveEdit } }) =>
    createSaveBar("editCard", { dismissScreen: leave }, saveEdit),
  onMount: (screen) => allowSwipeWhileUnchanged(screen),
  // The result tells the caller that the press is used up; `leave` has taken over whether and how
  // the screen closes.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <VocabularyFormScreen
      testID={EditVocabularyScreenIds.SCREEN}
      observableScreen={observableScreen}
      createPreview={screenDelegate.createPreview}
    >
      <VocabularyForm form={observableScreen.vocabularyFormState} screenDelegate={screenDelegate} />
    </VocabularyFormScreen>
  ),
});
