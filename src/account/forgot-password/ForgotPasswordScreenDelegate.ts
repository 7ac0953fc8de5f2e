import { Keyboard } from "react-native";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import { FormField } from "@/ui-framework/forms/FormField";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableForgotPasswordScreen extends ObservableScreen {
  readonly email: FormField;

  constructor(email: string) {
    super();
    this.email = new FormField(email);
  }
}

export class ForgotPasswordScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableForgotPasswordScreen,
    private readonly dialogs: RequestDialogs,
  ) {}

  requestResetPasswordEmail = async (): Promise<void> => {
    Keyboard.dismiss();
    const email = this.observableScreen.email.get();
    try {
      await this.eventBus.request(
        ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL,
        { email },
        { onProgress: this.showRequestingDialog },
      );
    } catch (caught) {
      return this.showRequestFailedDialog(toFailure(caught));
    }
    this.showRequestSucceededDialog();
  };

  private readonly showRequestingDialog = (): void =>
    this.dialogs.showWaiting(strings.Requesting_reset_password_link_wait);

  private readonly showRequestSucceededDialog = (): void =>
    this.dialogs.showEnd((dialogDelegate) =>
      dialogDelegate.showSuccessDialog({
        message: strings.Requesting_reset_password_link_desc,
        noText: strings.Close,
        // Where the dialog leads: there is nothing to learn yet.
        yesText: strings.Log_in,
      }),
    );

  private readonly showRequestFailedDialog = (failure: Failure): void => {
    const { email } = this.observableScreen;
    this.dialogs.showFormFailure(failure, { [ErrorCode.USER__INVALID_EMAIL]: email });
  };
}
