/*
 * Connects the form for editing a set to its model, its delegate and its save bar, and leaves the
 * drawing to `EditSetScreen`. The form state is created once in the model and then shared.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { EditSetScreen } from "./EditSetScreen";
import { EditSetScreenDelegate } from "./EditSetScreenDelegate";
import { ObservableAddEditSetScreen } from "./ObservableAddEditSetScreen";
import { ObservableSetFormState } from "./ObservableSetFormState";

/**
 * Types the parameters under this screen's name, so that `originalSet` is known in the functions
 * below.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_SET_SCREEN]: { originalSet: ObservableSet };
  }
}

export const EditSetScreenContainer = defineScreen({
  name: ScreenName.EDIT_SET_SCREEN,
  topBarID: "EDIT_SET_TOP_BAR",
  // Copies the name and the language code out of the set, so the form state is given these values
  // and not the set itself.
  model: ({ rootStore, passedProps: { originalSet: set } }) =>
    new ObservableAddEditSetScreen(
      new ObservableSetFormState(set.setName, set.learningLanguageCode, getMeaningLanguage(rootStore, set)),
    ),
  // The delegate gets the very form state that the model holds, so both work on the same values.
  // The original set goes along separately.
  delegate: ({ eventBus, passedProps, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) =>
    new EditSetScreenDelegate(
      eventBus,
      observableScreen.setFormState,
      passedProps.originalSet,
      rootStore.remoteConfigStore.existingRemoteConfig,
      dialogDelegate,
      navigatorDelegate,
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    createSaveBar({
      title: () => strings.editLanguage,
      // Leaving by the back button does not call `saveEdit`.
      onBack: () => navigatorDelegate.dismissScreen(),
      onSave: screenDelegate.saveEdit,
    }),
  view: ({ observableScreen, screenDelegate }) => (
    <EditSetScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
