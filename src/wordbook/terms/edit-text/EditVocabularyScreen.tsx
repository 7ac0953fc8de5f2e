/*
 * Defines the screen for changing a saved term from the parts that `defineTermForm` puts together.
 * The model starts from the term in the params, the delegate works on the screen with that model,
 * and the top bar saves through the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { defineTermForm } from "../form/defineTermForm";
import type { EditVocabularyParams } from "../form/EditVocabularyDelegate";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyForm } from "../form/VocabularyForm";
import { EditVocabularyScreenDelegate } from "./EditVocabularyScreenDelegate";

/**
 * Merges this screen's params into the shared interface, so that they are typed under its name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_VOCABULARY_SCREEN]: EditVocabularyParams;
  }
}

export const EditVocabularyScreenContainer = defineTermForm({
  name: ScreenName.EDIT_VOCABULARY_SCREEN,
  topBarID: "EDIT_VOCABULARY_TOP_BAR",
  testID: "EDIT_VOCABULARY_SCREEN",
  model: ({ passedProps }) => new ObservableAddEditVocabularyScreen(passedProps.originalVocabulary),
  delegate: (screen) => new EditVocabularyScreenDelegate(screen),
  // Both are taken off the delegate and called without it, so they must keep `this` themselves, as
  // `saveEdit` does by being an arrow function.
  topBar: ({ observableScreen, screenDelegate: { leave, saveEdit } }) =>
    createSaveBar({
      title: () => strings.editCard,
      // Handed over as a function, so that the bar can read the present state rather than the one
      // at its creation.
      hasChanges: () => observableScreen.vocabularyFormState.isChanged,
      onBack: leave,
      onSave: saveEdit,
    }),
  form: (form, screenDelegate) => <VocabularyForm form={form} screenDelegate={screenDelegate} />,
});
