import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField, passwordInput } from "@/ui-framework/forms/InputField";
import { GuestNote } from "../forms/GuestNote";
import { ChangeEmailScreenIds as Ids } from "./ChangeEmailScreenIds";
import type { ObservableChangeEmailScreen } from "./ObservableChangeEmailScreen";

interface Props {
  userStore: ObservableUserStore;
  observableScreen: ObservableChangeEmailScreen;
  onSave(): void;
}

export const ChangeEmailScreen = observer(function ChangeEmailScreen(props: Props) {
  const { userStore, observableScreen, onSave } = props;
  const { email, password } = observableScreen;
  return (
    <FormPage testID={Ids.SCREEN} observableScreen={observableScreen}>
      <GuestNote email={userStore.currentUser?.email ?? ""} field={password} />
      <InputField
        {...emailInput}
        testID={Ids.NEW_EMAIL_INPUT}
        label={strings.Enter_new_email}
        value={email}
        next={password}
      />
      <InputField
        {...passwordInput}
        testID={Ids.CURRENT_PASSWORD_INPUT}
        label={strings.Enter_current_password}
        value={password}
        onSubmitEditing={onSave}
      />
    </FormPage>
  );
});
