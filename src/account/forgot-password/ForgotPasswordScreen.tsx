import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField } from "@/ui-framework/forms/InputField";
import type { ForgotPasswordScreenDelegate } from "./ForgotPasswordScreenDelegate";
import type { ObservableForgotPasswordScreen } from "./ObservableForgotPasswordScreen";

interface Props {
  observableScreen: ObservableForgotPasswordScreen;
  screenDelegate: ForgotPasswordScreenDelegate;
}

export const ForgotPasswordScreen = observer(function ForgotPasswordScreen(props: Props) {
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
