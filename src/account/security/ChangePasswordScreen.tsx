import { observer } from "mobx-react-lite";
import { config } from "@/core/config/config";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { InputField, newPasswordInput, passwordInput } from "@/ui-framework/forms/InputField";
import { accountStrings } from "../accountStrings";
import { GuestNote } from "../forms/GuestNote";
import type { ObservableChangePasswordScreen } from "./ObservableChangePasswordScreen";

interface Props {
  userStore: ObservableUserStore;
  observableScreen: ObservableChangePasswordScreen;
  onSave(): void;
}

export const ChangePasswordScreen = observer(function ChangePasswordScreen(props: Props) {
  const { userStore, observableScreen, onSave } = props;
  const { currentPassword, newPassword, confirmNewPassword } = observableScreen;
  return (
    <FormPage testID="CHANGE_PASSWORD_SCREEN" observableScreen={observableScreen}>
      <GuestNote email={userStore.currentUser?.email ?? ""} field={currentPassword} />
      <InputField
        {...passwordInput}
        testID="CURRENT_PASSWORD_INPUT"
        label={strings.Enter_current_password}
        value={currentPassword}
        next={newPassword}
      />
      <InputField
        {...newPasswordInput}
        testID="NEW_PASSWORD_INPUT"
        label={accountStrings.newPassword}
        placeholder={formatString(accountStrings.atLeast, config.user.passwordMinLength)}
        value={newPassword}
        next={confirmNewPassword}
      />
      <InputField
        {...newPasswordInput}
        testID="CONFIRM_NEW_PASSWORD_INPUT"
        label={accountStrings.repeatPassword}
        value={confirmNewPassword}
        onSubmitEditing={onSave}
      />
    </FormPage>
  );
});
