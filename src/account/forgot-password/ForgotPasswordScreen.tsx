/*
 * Defines the page on which a learner asks for an email to reset the password. The model holds one
 * form field, the view binds it to the input, and the delegate sends it. The keyboard's submit key
 * and the button call the same delegate method, so both take the same path. Progress and results
 * appear in dialogs that the delegate opens, which is why the view has no state for them.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField } from "@/ui-framework/forms/InputField";
import { ForgotPasswordScreenDelegate, ObservableForgotPasswordScreen } from "./ForgotPasswordScreenDelegate";

/**
 * Adds this screen's parameters to the shared ScreenParams type, so callers that open it are
 * checked against them.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** What the learner has already typed on the sign-in screen. */
    [ScreenName.FORGOT_PASSWORD_SCREEN]: { email?: string };
  }
}

export const ForgotPasswordScreenContainer = defineScreen({
  name: ScreenName.FORGOT_PASSWORD_SCREEN,
  // The parameter is optional, and the fallback makes sure that the field starts with a string.
  model: ({ passedProps }) => new ObservableForgotPasswordScreen(passedProps.email ?? ""),
  // The delegate gets the whole open screen and takes the event bus, the model and the dialogs
  // from it.
  delegate: (screen) => new ForgotPasswordScreenDelegate(screen),
  title: () => "",
  view: ({ observableScreen, screenDelegate }) => {
    // This is the field object, not its text: the input needs the object to write into it, while
    // the button reads the current text through get().
    const { email } = observableScreen;
    return (
      <FormPage
        testID="FORGOT_PASSWORD_SCREEN"
        observableScreen={observableScreen}
        picture={<Picture source={tovi.look} width={88} />}
        title={strings.Forgot_password}
        description={strings.Forgot_password_desc}
      >
        <InputField
          {...emailInput}
          testID="EMAIL_INPUT"
          label={strings.Email}
          value={email}
          onSubmitEditing={screenDelegate.requestResetPasswordEmail}
        />
        <Button
          testID="SUBMIT_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.Reset_my_password}
          disabled={!email.get()}
          onPress={screenDelegate.requestResetPasswordEmail}
        />
      </FormPage>
    );
  },
});
