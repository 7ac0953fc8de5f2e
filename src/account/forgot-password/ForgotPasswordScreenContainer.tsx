import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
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
  styles: createScreenStyles(FormScreenStyle, ScreenName.FORGOT_PASSWORD_SCREEN),
  model: ({ componentId, passedProps }) =>
    new ObservableForgotPasswordScreen(passedProps.email ?? "", componentId),
  delegate: ({ eventBus, observableScreen, screenFactory }) =>
    new ForgotPasswordScreenDelegate(
      eventBus,
      observableScreen,
      screenFactory.createRequestDialogs(FormScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    ),
  title: () => "",
  view: ({ observableScreen, screenDelegate }) => (
    <ForgotPasswordScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
