import { ScreenName } from "@/core/enums/ScreenName";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { EditSetScreen } from "./EditSetScreen";
import { EditSetScreenDelegate } from "./EditSetScreenDelegate";
import { EditSetScreenIds } from "./EditSetScreenIds";
import { ObservableAddEditSetScreen } from "./ObservableAddEditSetScreen";
import { ObservableSetFormState } from "./ObservableSetFormState";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_SET_SCREEN]: { originalSet: ObservableSet };
  }
}

export const EditSetScreenContainer = defineScreen({
  name: ScreenName.EDIT_SET_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.EDIT_SET_SCREEN, {
    testID: EditSetScreenIds.TOP_BAR,
  }),
  model: ({ componentId, props, passedProps: { originalSet: set } }) =>
    new ObservableAddEditSetScreen(
      componentId,
      new ObservableSetFormState(
        set.setName,
        set.learningLanguageCode,
        getMeaningLanguage(props.rootStore, set),
      ),
    ),
  delegate: ({ eventBus, props, passedProps, observableScreen, screenFactory, navigatorDelegate }) =>
    new EditSetScreenDelegate(
      eventBus,
      observableScreen.setFormState,
      passedProps.originalSet,
      props.rootStore.remoteConfigStore.existingRemoteConfig,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    createSaveBar("editLanguage", navigatorDelegate, screenDelegate.saveEdit),
  view: ({ observableScreen, screenDelegate }) => (
    <EditSetScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
