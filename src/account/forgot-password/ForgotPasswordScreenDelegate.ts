/*
 * Sends the request for a password reset email and shows how it went. The address comes from the
 * model's field, and the event bus carries the request. A waiting dialog appears on progress, and
 * then either a failure or a success dialog follows. Nothing is thrown to the caller.
 */
import { Keyboard } from "react-native";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { FormField } from "@/ui-framework/forms/FormField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableForgotPasswordScreen extends ObservableScreen {
  /**
   * The field object stays the same for the life of the screen; its content changes.
   */
  readonly email: FormField;

  constructor(email: string) {
    super();
    this.email = new FormField(email);
  }
}

export class ForgotPasswordScreenDelegate {
  private readonly dialogs: RequestDialogs;

  constructor(private readonly screen: OpenScreen<object, ObservableForgotPasswordScreen>) {
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  /**
   * An arrow function, so the view can pass it as a handler without losing "this".
   */
  requestResetPasswordEmail = async (): Promise<void> => {
    // Closes the keyboard first, so that it does not cover the dialogs.
    Keyboard.dismiss();
    const { eventBus, observableScreen } = this.screen;
    const { email } = observableScreen;
    // Called by the request, not here, so the waiting dialog appears when progress is reported.
    const onProgress = () => this.dialogs.showWaiting(strings.Requesting_reset_password_link_wait);
    try {
      await eventBus.request(
        ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL,
        { email: email.get().trim() },
        { onProgress },
      );
    } catch (caught) {
      // An invalid email is matched to its field through this map, so the failure can be shown
      // where it belongs.
      this.dialogs.showFormFailure(toFailure(caught), { [ErrorCode.USER__INVALID_EMAIL]: email });
      // Without this return, the success dialog would follow the failure.
      return;
    }
    this.dialogs.showEnd((dialogDelegate) =>
      dialogDelegate.showSuccessDialog({
        message: strings.Requesting_reset_password_link_desc,
        noText: strings.Close,
        // Where the dialog leads: there is nothing to learn yet.
        yesText: strings.Log_in,
      }),
    );
  };
}
