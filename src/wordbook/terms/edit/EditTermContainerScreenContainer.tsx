import { ScreenName } from "@/core/enums/ScreenName";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { allowSwipeWhileUnchanged } from "../form/allowSwipeWhileUnchanged";
import { createSetTopBar } from "../form/createSetTopBar";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { EditTermContainerScreenIds } from "./EditTermContainerScreenIds";
import { EditTermForm } from "./EditTermForm";
import type { EditTermParams } from "./EditTermScreenDelegate";
import { EditTermScreenFactory } from "./EditTermScreenFactory";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_TERM_SCREEN]: EditTermParams;
  }
}

export const EditTermContainerScreenContainer = defineScreen({
  name: ScreenName.EDIT_TERM_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.EDIT_TERM_SCREEN, {
    testID: EditTermContainerScreenIds.TOP_BAR,
  }),
  factory: EditTermScreenFactory,
  model: ({ componentId, passedProps }) =>
    new ObservableAddEditVocabularyScreen(
      componentId,
      ScreenName.EDIT_TERM_SCREEN,
      passedProps.originalVocabulary,
    ),
  delegate: ({ props, eventBus, screenFactory, observableScreen }) => ({
    term: screenFactory.createScreenDelegate(observableScreen),
    speaker: createTermSpeaker(props, eventBus, screenFactory),
  }),
  topBar: (screen) => {
    const { leave, save } = screen.screenDelegate.term;
    return screen.passedProps.isAdd
      ? createSetTopBar(screen, { leave, save })
      : createSaveBar("editCard", { dismissScreen: leave }, save);
  },
  onMount: (screen) => allowSwipeWhileUnchanged(screen),
  onBack: ({ screenDelegate }) => {
    screenDelegate.term.leave();
    return true;
  },
  view: ({ props, observableScreen, screenDelegate }) => (
    <VocabularyFormScreen
      testID={EditTermContainerScreenIds.SCREEN}
      observableScreen={observableScreen}
      createPreview={screenDelegate.term.createPreview}
    >
      <EditTermForm
        form={observableScreen.vocabularyFormState}
        screenDelegate={screenDelegate.term}
        speaker={screenDelegate.speaker}
        learningLanguageCode={props.rootStore.setStore.currentSet?.learningLanguageCode ?? ""}
      />
    </VocabularyFormScreen>
  ),
});
