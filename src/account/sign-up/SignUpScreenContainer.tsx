/*
 * Defines the sign-up page and builds what its delegate needs. The screen's factory makes a
 * sign-in delegate on the sign-up model, so both delegates read and change one state. That inner
 * delegate is told to leave when the page unmounts.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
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
  kind: "page",
  title: () => strings.Sign_up,
  model: () => new ObservableSignUpScreen(),
  // `isBack` is optional in the params, and a page opened without it counts as not coming from the
  // sign-in screen.
  delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate, passedProps, dialogDelegate }) =>
    new SignUpScreenDelegate(
      eventBus,
      observableScreen,
      new RequestDialogs(dialogDelegate),
      navigatorDelegate,
      screenFactory.createSignInScreenDelegate(observableScreen),
      passedProps.isBack ?? false,
    ),
  // Reached through the sign-up delegate, which holds the sign-in delegate.
  onUnmount: ({ screenDelegate }) => screenDelegate.signInScreenDelegate.leave(),
  view: ({ observableScreen, screenDelegate }) => (
    <SignUpScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
