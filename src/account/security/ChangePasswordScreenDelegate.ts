/*
 * Holds the state of the change-of-password form and carries out its saving. changePassword sends
 * the three texts as one request and ends in a success dialog that closes the screen, or in
 * showFailure, which leaves the form open with its contents.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { FormField } from "@/ui-framework/forms/FormField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { WRONG_CREDENTIALS } from "@/ui-framework/forms/rejectField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { accountStrings } from "../accountStrings";

export class ObservableChangePasswordScreen extends ObservableScreen {
  /**
   * Has no value here because its starting text comes through the constructor; the other two
   * fields always start empty.
   */
  readonly currentPassword: FormField;
  readonly newPassword = new FormField("", () => accountStrings.newPasswordMissing);
  readonly confirmNewPassword = new FormField("", () => accountStrings.repeatMissing);

  constructor(currentPassword: string) {
    super();
    this.currentPassword = new FormField(currentPassword, () => accountStrings.passwordMissing);
  }
}

export class ChangePasswordScreenDelegate {
  private readonly dialogs: RequestDialogs;

  constructor(private readonly screen: OpenScreen<object, ObservableChangePasswordScreen>) {
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  changePassword = async (): Promise<void> => {
    const { eventBus, navigatorDelegate, observableScreen } = this.screen;
    const { currentPassword, newPassword, confirmNewPassword } = observableScreen;
    // The texts go out exactly as typed: unlike an address, a password may begin or end with a
    // blank, so nothing is trimmed.
    const payload = {
      currentPassword: currentPassword.get(),
      newPassword: newPassword.get(),
      confirmPassword: confirmNewPassword.get(),
    };
    // The waiting dialog opens on progress and not on the press itself.
    const onProgress = () => this.dialogs.showWaiting(strings.Changing_password_wait);
    try {
      await eventBus.request(ActionType.USER__CHANGE_PASSWORD, payload, { onProgress });
    } catch (caught) {
      return this.showFailure(toFailure(caught));
    }
    // No edit of the stored user follows, as it does after a change of address. The screen closes
    // only once the learner has closed this dialog.
    this.dialogs.showSuccess(strings.Changing_password_success, () => navigatorDelegate.dismissScreen());
  };

  private readonly showFailure = (failure: Failure): void => {
    const { currentPassword, newPassword, confirmNewPassword } = this.screen.observableScreen;
    // Sends each failure to the field that can cure it: refused credentials to the current
    // password, a weak one to the new, a mismatch to the repetition.
    const fields = {
      [WRONG_CREDENTIALS]: currentPassword,
      [ErrorCode.USER__WEAK_PASSWORD]: newPassword,
      [ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED]: confirmNewPassword,
    };
    this.dialogs.showFormFailure(failure, fields, strings.SAVE_FAILED);
  };
}
