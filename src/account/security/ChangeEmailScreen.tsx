/*
 * Shows the form for a new e-mail address and wires it to its state and its delegate. The two
 * fields live in the observable screen; the inputs edit them, and the delegate reads them when the
 * learner saves. Saving starts from the top bar or from the keyboard in the last input, and both
 * call the same changeEmail.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField, passwordInput } from "@/ui-framework/forms/InputField";
import { GuestNote } from "../forms/GuestNote";
import { ChangeEmailScreenDelegate, ObservableChangeEmailScreen } from "./ChangeEmailScreenDelegate";

export const ChangeEmailScreenContainer = defineScreen({
  name: ScreenName.CHANGE_EMAIL_SCREEN,
  topBarID: "CHANGE_EMAIL_TOP_BAR",
  model: () => new ObservableChangeEmailScreen(),
  delegate: (screen) => new ChangeEmailScreenDelegate(screen),
  topBar: ({ navigatorDelegate, observableScreen, screenDelegate }) =>
    createSaveBar({
      title: () => strings.Change_Email,
      // Looks at the new address alone, so a password typed without an address is not a change
      // worth saving.
      hasChanges: () => observableScreen.email.get() !== "",
      onBack: () => navigatorDelegate.dismissScreen(),
      onSave: screenDelegate.changeEmail,
    }),
  view: ({ rootStore, observableScreen, screenDelegate }) => {
    // The password field is also given to GuestNote, along with the current address, or an empty
    // text while no user is loaded.
    const { email, password } = observableScreen;
    return (
      <FormPage testID="CHANGE_EMAIL_SCREEN" observableScreen={observableScreen}>
        <GuestNote email={rootStore.userStore.currentUser?.email ?? ""} field={password} />
        <InputField
          {...emailInput}
          testID="NEW_EMAIL_INPUT"
          label={strings.Enter_new_email}
          value={email}
          next={password}
        />
        <InputField
          {...passwordInput}
          testID="CURRENT_PASSWORD_INPUT"
          label={strings.Enter_current_password}
          value={password}
          onSubmitEditing={screenDelegate.changeEmail}
        />
      </FormPage>
    );
  },
});
