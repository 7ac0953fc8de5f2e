/*
 * Defines the page that follows a submitted sign-up address and joins its model, delegate and
 * view. The address arrives as the `email` param and is kept in the model, from which a resend
 * reads it. The countdown runs while the page is on show: it starts when the page appears and
 * stops when it disappears.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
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
  kind: "page",
  model: ({ passedProps }) => new ObservableSignUpEmailScreen(passedProps.email),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, dialogDelegate }) =>
    new SignUpEmailScreenDelegate(
      eventBus,
      observableScreen,
      new RequestDialogs(dialogDelegate),
      navigatorDelegate,
    ),
  // Starting clears a running interval first, so a page that appears again does not count down
  // twice as fast.
  onAppear: ({ screenDelegate }) => screenDelegate.startCountDown(),
  onDisappear: ({ screenDelegate }) => screenDelegate.clearInterval(),
  view: ({ observableScreen, screenDelegate }) => (
    <SignUpEmailScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
