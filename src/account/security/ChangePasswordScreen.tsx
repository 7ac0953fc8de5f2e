/*
 * Shows the form for a new password, with fields for the current one, the new one and its
 * repetition. The fields belong to the observable screen, which may start with the current
 * password filled in by the screen that opened this one. The top bar and the keyboard of the last
 * input both save through the delegate's changePassword.
 */
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { InputField, newPasswordInput, passwordInput } from "@/ui-framework/forms/InputField";
import { accountStrings } from "../accountStrings";
import { GuestNote } from "../forms/GuestNote";
import { ChangePasswordScreenDelegate, ObservableChangePasswordScreen } from "./ChangePasswordScreenDelegate";

/**
 * Optional, because the security screen opens this one without parameters, while a guest's change
 * of address passes the password on.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** The password, where it has just been typed. */
    [ScreenName.CHANGE_PASSWORD_SCREEN]: { currentPassword?: string };
  }
}

export const ChangePasswordScreenContainer = defineScreen({
  name: ScreenName.CHANGE_PASSWORD_SCREEN,
  topBarID: "CHANGE_PASSWORD_TOP_BAR",
  // A missing password becomes an empty text, so the field starts blank and the learner types it.
  model: ({ passedProps }) => new ObservableChangePasswordScreen(passedProps.currentPassword ?? ""),
  delegate: (screen) => new ChangePasswordScreenDelegate(screen),
  topBar: ({ navigatorDelegate, observableScreen, screenDelegate }) =>
    createSaveBar({
      title: () => strings.Change_Password,
      // Only the new password counts. A current one filled in beforehand would otherwise make an
      // untouched form look changed.
      hasChanges: () => observableScreen.newPassword.get() !== "",
      onBack: () => navigatorDelegate.dismissScreen(),
      onSave: screenDelegate.changePassword,
    }),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    // The hint under newPassword names config.user.passwordMinLength, the same setting from which
    // createCredentialRules makes its rule, so the two agree.
    const { currentPassword, newPassword, confirmNewPassword } = observableScreen;
    return (
      <FormPage testID="CHANGE_PASSWORD_SCREEN" observableScreen={observableScreen}>
        <GuestNote email={rootStore.userStore.currentUser?.email ?? ""} field={currentPassword} />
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
          onSubmitEditing={screenDelegate.changePassword}
        />
      </FormPage>
    );
  },
});
