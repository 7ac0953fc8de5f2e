/*
 * Defines one screen for both adding a term and editing one, told apart by `isAdd` in the params.
 * The model starts from the passed term in either case. The delegate is a pair: `term` leaves,
 * saves and makes the preview, and `speaker` is handed to the form for speech.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { allowSwipeWhileUnchanged } from "../form/allowSwipeWhileUnchanged";
import { createSetTopBar } from "../form/createSetTopBar";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { EditTermForm } from "./EditTermForm";
import type { EditTermParams } from "./EditTermScreenDelegate";
import { EditTermScreenFactory } from "./EditTermScreenFactory";

/**
 * Types the params by the screen's name, which is how `originalVocabulary` and `isAdd` are known
 * below.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_TERM_SCREEN]: EditTermParams;
  }
}

export const EditTermContainerScreenContainer = defineScreen({
  name: ScreenName.EDIT_TERM_SCREEN,
  topBarID: "ADD_VOCABULARY_TOP_BAR",
  factory: EditTermScreenFactory,
  model: ({ passedProps }) => new ObservableAddEditVocabularyScreen(passedProps.originalVocabulary),
  // Everything that deals with the form has to go through `.term`, since this object itself has no
  // `leave` or `save`.
  delegate: ({ props, screenFactory, observableScreen }) => ({
    term: screenFactory.createScreenDelegate(observableScreen),
    speaker: createTermSpeaker(props, screenFactory),
  }),
  // Adding gets the bar in which the set can be dealt with, editing a plain save bar with a title.
  // Both call the same `save`, so the delegate has to tell the two cases apart itself.
  topBar: (screen) => {
    const { leave, save } = screen.screenDelegate.term;
    return screen.passedProps.isAdd
      ? createSetTopBar(screen, { leave, save })
      : createSaveBar({ title: () => strings.editCard, onBack: leave, onSave: save });
  },
  onMount: (screen) => allowSwipeWhileUnchanged(screen),
  // Goes through the same `leave` as the bar; `true` reports the press as handled.
  onBack: ({ screenDelegate }) => {
    screenDelegate.term.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <VocabularyFormScreen
      testID="ADD_VOCABULARY_SCREEN"
      observableScreen={observableScreen}
      createPreview={screenDelegate.term.createPreview}
    >
      <EditTermForm
        form={observableScreen.vocabularyFormState}
        screenDelegate={screenDelegate.term}
        speaker={screenDelegate.speaker}
      />
    </VocabularyFormScreen>
  ),
});
