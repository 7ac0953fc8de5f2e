/*
 * Registers the password reset page as a form screen and puts its parts together. The model is
 * created from the passed email, and the delegate works on that same model, so what the view edits
 * is what gets sent. The view is a separate component that receives both.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ForgotPasswordScreen } from "./ForgotPasswordScreen";
import { ForgotPasswordScreenDelegate } from "./ForgotPasswordScreenDelegate";
import { ObservableForgotPasswordScreen } from "./ObservableForgotPasswordScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** What the learner has already typed on the sign-in screen. */
    [ScreenName.FORGOT_PASSWORD_SCREEN]: { email?: string };
  }
}

export const ForgotPasswordScreenContainer = defineScreen({
  name: ScreenName.FORGOT_PASSWORD_SCREEN,
  factory: FormScreenFactory,
  kind: "page",
  // Read once, when the model is made; later edits live in the field and do not flow back to the
  // parameters.
  model: ({ passedProps }) => new ObservableForgotPasswordScreen(passedProps.email ?? ""),
  // RequestDialogs wraps this screen's dialog delegate, so waiting, failure and success share one
  // set of dialogs.
  delegate: ({ eventBus, observableScreen, dialogDelegate }) =>
    new ForgotPasswordScreenDelegate(eventBus, observableScreen, new RequestDialogs(dialogDelegate)),
  title: () => "",
  view: ({ observableScreen, screenDelegate }) => (
    <ForgotPasswordScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
