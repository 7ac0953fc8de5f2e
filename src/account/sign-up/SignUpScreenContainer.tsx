import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SignInScreenFactory } from "../sign-in/SignInScreenFactory";
import { ObservableSignUpScreen } from "./ObservableSignUpScreen";
import { SignUpScreen } from "./SignUpScreen";
import { SignUpScreenDelegate } from "./SignUpScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SIGN_UP_SCREEN]: { isBack?: boolean };
  }
}

export const SignUpScreenContainer = defineScreen({
  name: ScreenName.SIGN_UP_SCREEN,
  factory: SignInScreenFactory,
  styles: createScreenStyles(FormScreenStyle, ScreenName.SIGN_UP_SCREEN),
  title: "Sign_up",
  model: ({ componentId }) => new ObservableSignUpScreen(componentId, ScreenName.SIGN_UP_SCREEN),
  delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate, passedProps }) =>
    new SignUpScreenDelegate(
      eventBus,
      observableScreen,
      screenFactory.createRequestDialogs(FormScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
      screenFactory.createSignInScreenDelegate(observableScreen),
      passedProps.isBack ?? false,
    ),
  onUnmount: ({ screenDelegate }) => screenDelegate.signInScreenDelegate.leave(),
  view: ({ observableScreen, screenDelegate }) => (
    <SignUpScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
