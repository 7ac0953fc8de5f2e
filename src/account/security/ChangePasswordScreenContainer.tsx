import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { ChangePasswordScreen } from "./ChangePasswordScreen";
import { ChangePasswordScreenDelegate } from "./ChangePasswordScreenDelegate";
import { ChangePasswordScreenIds } from "./ChangePasswordScreenIds";
import { ObservableChangePasswordScreen } from "./ObservableChangePasswordScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** The password, where it has just been typed. */
    [ScreenName.CHANGE_PASSWORD_SCREEN]: { currentPassword?: string };
  }
}

export const ChangePasswordScreenContainer = defineScreen({
  name: ScreenName.CHANGE_PASSWORD_SCREEN,
  factory: FormScreenFactory,
  styles: createScreenStyles(InnerFormScreenStyle, ScreenName.CHANGE_PASSWORD_SCREEN, {
    testID: ChangePasswordScreenIds.TOP_BAR,
  }),
  model: ({ componentId, passedProps }) =>
    new ObservableChangePasswordScreen(passedProps.currentPassword ?? "", componentId),
  delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate }) =>
    new ChangePasswordScreenDelegate(
      eventBus,
      observableScreen,
      screenFactory.createRequestDialogs(InnerFormScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    createSaveBar("Change_Password", navigatorDelegate, screenDelegate.changePassword),
  view: ({ props, observableScreen, screenDelegate }) => (
    <ChangePasswordScreen
      userStore={props.rootStore.userStore}
      observableScreen={observableScreen}
      onSave={screenDelegate.changePassword}
    />
  ),
});
