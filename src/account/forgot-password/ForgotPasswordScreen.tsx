import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { emailInput, InputField } from "@/ui-framework/forms/InputField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ForgotPasswordScreenDelegate, ObservableForgotPasswordScreen } from "./ForgotPasswordScreenDelegate";

interface Props {
  observableScreen: ObservableForgotPasswordScreen;
  screenDelegate: ForgotPasswordScreenDelegate;
}

const ForgotPasswordScreen = observer(function ForgotPasswordScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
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
});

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
  model: ({ passedProps }) => new ObservableForgotPasswordScreen(passedProps.email ?? ""),
  delegate: ({ eventBus, observableScreen, dialogDelegate }) =>
    new ForgotPasswordScreenDelegate(eventBus, observableScreen, new RequestDialogs(dialogDelegate)),
  title: () => "",
  view: ({ observableScreen, screenDelegate }) => (
    <ForgotPasswordScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
