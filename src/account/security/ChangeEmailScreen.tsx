import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField, passwordInput } from "@/ui-framework/forms/InputField";
import { GuestNote } from "../forms/GuestNote";
import { ChangeEmailScreenIds as Ids } from "./ChangeEmailScreenIds";
import type { ObservableChangeEmailScreen } from "./ObservableChangeEmailScreen";

interface Props {
  theme: Theme;
  userStore: ObservableUserStore;
  observableScreen: ObservableChangeEmailScreen;
  onSave(): void;
}

export const ChangeEmailScreen = observer(function ChangeEmailScreen(props: Props) {
  const { theme, userStore, observableScreen, onSave } = props;
  const { email, password } = observableScreen;
  return (
    <FormPage testID={Ids.SCREEN} theme={theme} observableScreen={observableScreen}>
      <GuestNote theme={theme} email={userStore.currentUser?.email ?? ""} field={password} />
      <InputField
        {...emailInput}
        testID={Ids.NEW_EMAIL_INPUT}
        theme={theme}
        label={strings.Enter_new_email}
        value={email}
        next={password}
      />
      <InputField
        {...passwordInput}
        testID={Ids.CURRENT_PASSWORD_INPUT}
        theme={theme}
        label={strings.Enter_current_password}
        value={password}
        onSubmitEditing={onSave}
      />
    </FormPage>
  );
});
