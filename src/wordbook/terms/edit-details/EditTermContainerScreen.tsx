/*
 * Defines the screen that edits a term field by field, for new terms as well as stored ones. The
 * form model is built from the term passed in; the top bar and the form then work on one delegate,
 * so leaving and saving take the same path from either.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { createSetTopBar } from "../form/createSetTopBar";
import { defineTermForm } from "../form/defineTermForm";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { EditTermForm } from "./EditTermForm";
import { type EditTermParams, EditTermScreenDelegate } from "./EditTermScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_TERM_SCREEN]: EditTermParams;
  }
}

export const EditTermContainerScreenContainer = defineTermForm({
  name: ScreenName.EDIT_TERM_SCREEN,
  topBarID: "ADD_VOCABULARY_TOP_BAR",
  testID: "ADD_VOCABULARY_SCREEN",
  model: ({ passedProps }) => new ObservableAddEditVocabularyScreen(passedProps.originalVocabulary),
  delegate: (screen) => new EditTermScreenDelegate(screen),
  topBar: (screen) => {
    const { leave, save } = screen.screenDelegate;
    // A new term gets the bar for choosing a set, a stored one a plain save bar.
    return screen.passedProps.isAdd
      ? createSetTopBar(screen, { leave, save })
      : createSaveBar({
          title: () => strings.editCard,
          // Passed as a function, so the bar can ask for the current state of the form whenever it
          // needs it.
          hasChanges: () => screen.observableScreen.vocabularyFormState.isChanged,
          onBack: leave,
          onSave: save,
        });
  },
  form: (form, screenDelegate) => <EditTermForm form={form} screenDelegate={screenDelegate} />,
});
