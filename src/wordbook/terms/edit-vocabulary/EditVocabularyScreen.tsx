/*
 * Defines the screen for changing a saved term, with its form, top bar and preview. The model is
 * made from the term in the params, and its form state feeds both the form and the check for
 * changes. Mounting starts keeping a draft and unmounting drops it, while both ways back go
 * through `leave`.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { allowSwipeWhileUnchanged } from "../form/allowSwipeWhileUnchanged";
import type { EditVocabularyParams } from "../form/EditVocabularyDelegate";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { termDraft } from "../form/termDraft";
import { VocabularyForm } from "../form/VocabularyForm";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { EditVocabularyScreenDelegate } from "./EditVocabularyScreenDelegate";

/**
 * Adds the params under this screen's name, which types `passedProps` below.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_VOCABULARY_SCREEN]: EditVocabularyParams;
  }
}

export const EditVocabularyScreenContainer = defineScreen({
  name: ScreenName.EDIT_VOCABULARY_SCREEN,
  topBarID: "EDIT_VOCABULARY_TOP_BAR",
  model: ({ passedProps }) => new ObservableAddEditVocabularyScreen(passedProps.originalVocabulary),
  delegate: (screen) => new EditVocabularyScreenDelegate(screen),
  topBar: ({ observableScreen, screenDelegate: { leave, saveEdit } }) =>
    createSaveBar({
      // A function, so the title can be read when the bar is drawn and not just when this
      // definition is loaded.
      title: () => strings.editCard,
      // The bar asks the form state anew with each call, so a change made after the bar was built
      // still counts.
      hasChanges: () => observableScreen.vocabularyFormState.isChanged,
      onBack: leave,
      onSave: saveEdit,
    }),
  // The draft is kept without waiting for it, so mounting isn't held up.
  onMount: (screen) => {
    allowSwipeWhileUnchanged(screen);
    void termDraft.keep(screen);
  },
  onUnmount: (screen) => termDraft.drop(screen),
  // `true` follows React Native's convention for a back press that has been dealt with: `leave`
  // alone decides what happens, as it does for the button in the bar.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <VocabularyFormScreen
      testID="EDIT_VOCABULARY_SCREEN"
      observableScreen={observableScreen}
      createPreview={screenDelegate.createPreview}
    >
      <VocabularyForm form={observableScreen.vocabularyFormState} screenDelegate={screenDelegate} />
    </VocabularyFormScreen>
  ),
});
