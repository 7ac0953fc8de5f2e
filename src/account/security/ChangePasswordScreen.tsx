import { observer } from "mobx-react-lite";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { InputField, newPasswordInput, passwordInput } from "@/ui-framework/forms/InputField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { accountStrings } from "../accountStrings";
import { GuestNote } from "../forms/GuestNote";
import { ChangePasswordScreenDelegate, ObservableChangePasswordScreen } from "./ChangePasswordScreenDelegate";

interface Props {
  userStore: ObservableUserStore;
  observableScreen: ObservableChangePasswordScreen;
  onSave(): void;
}

const ChangePasswordScreen = observer(function ChangePasswordScreen(props: Props) {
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

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** The password, where it has just been typed. */
    [ScreenName.CHANGE_PASSWORD_SCREEN]: { currentPassword?: string };
  }
}

export const ChangePasswordScreenContainer = defineScreen({
  name: ScreenName.CHANGE_PASSWORD_SCREEN,
  factory: FormScreenFactory,
  kind: "page",
  topBarID: "CHANGE_PASSWORD_TOP_BAR",
  model: ({ passedProps }) => new ObservableChangePasswordScreen(passedProps.currentPassword ?? ""),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, dialogDelegate }) =>
    new ChangePasswordScreenDelegate(
      eventBus,
      observableScreen,
      new RequestDialogs(dialogDelegate),
      navigatorDelegate,
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    createSaveBar({
      title: () => strings.Change_Password,
      onBack: () => navigatorDelegate.dismissScreen(),
      onSave: screenDelegate.changePassword,
    }),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <ChangePasswordScreen
      userStore={rootStore.userStore}
      observableScreen={observableScreen}
      onSave={screenDelegate.changePassword}
    />
  ),
});
