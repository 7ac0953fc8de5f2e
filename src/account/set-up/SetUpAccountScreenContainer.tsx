import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { ObservableSetUpAccountScreen } from "./ObservableSetUpAccountScreen";
import { SetUpAccountScreen } from "./SetUpAccountScreen";
import { SetUpAccountScreenDelegate } from "./SetUpAccountScreenDelegate";

export const SetUpAccountScreenContainer = defineScreen({
  name: ScreenName.SET_UP_ACCOUNT_SCREEN,
  factory: FormScreenFactory,
  styles: createScreenStyles(InnerFormScreenStyle, ScreenName.SET_UP_ACCOUNT_SCREEN),
  model: ({ componentId, props }) =>
    new ObservableSetUpAccountScreen(props.rootStore.userStore.existingCurrentUser, componentId),
  delegate: ({ eventBus, observableScreen, props, screenFactory, navigatorDelegate }) =>
    new SetUpAccountScreenDelegate(
      eventBus,
      observableScreen,
      screenFactory.createRequestDialogs(InnerFormScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
      props.rootStore.userStore,
    ),
  topBar: ({ screenDelegate }) =>
    createSaveBar("myAccount", { dismissScreen: screenDelegate.saveInfo }, screenDelegate.saveInfo),
  onBack: ({ screenDelegate }) => {
    void screenDelegate.saveInfo();
    return true;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
    <SetUpAccountScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      onSecurity={() => navigatorDelegate.push(ScreenName.SECURITY_SCREEN)}
    />
  ),
});
