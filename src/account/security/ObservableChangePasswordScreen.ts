
/*
 * Holds the three texts of the change-of-password form, each with a message for when it is
 * missing. Only the current password can start filled in, from the constructor's argument.
 */
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { accountStrings } from "../accountStrings";

export class ObservableChangePasswordScreen extends ObservableScreen {
  readonly currentPassword: FormField;
  readonly newPassword = new FormField("", () => accountStrings.newPasswordMissing);
  readonly confirmNewPassword = new FormField("", () => accountStrings.repeatMissing);

  constructor(currentPassword: string) {
    super();
    this.currentPassword = new FormField(currentPassword, () => accountStrings.passwordMissing);
  }
}
