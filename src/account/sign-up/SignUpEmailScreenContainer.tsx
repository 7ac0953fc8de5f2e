import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { ObservableSignUpEmailScreen } from "./ObservableSignUpEmailScreen";
import { SignUpEmailScreen } from "./SignUpEmailScreen";
import { SignUpEmailScreenDelegate } from "./SignUpEmailScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SIGN_UP_EMAIL_SCREEN]: { email: string };
  }
}

export const SignUpEmailScreenContainer = defineScreen({
  name: ScreenName.SIGN_UP_EMAIL_SCREEN,
  factory: FormScreenFactory,
  styles: createScreenStyles(FormScreenStyle, ScreenName.SIGN_UP_EMAIL_SCREEN, { visible: false }),
  model: ({ componentId, passedProps }) => new ObservableSignUpEmailScreen(passedProps.email, componentId),
  delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate }) =>
    new SignUpEmailScreenDelegate(
      eventBus,
      observableScreen,
      screenFactory.createRequestDialogs(FormScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  onAppear: ({ screenDelegate }) => screenDelegate.startCountDown(),
  onDisappear: ({ screenDelegate }) => screenDelegate.clearInterval(),
  view: ({ observableScreen, screenDelegate }) => (
    <SignUpEmailScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
