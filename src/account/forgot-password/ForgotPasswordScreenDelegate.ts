import { Keyboard } from "react-native";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { strings } from "@/core/strings/strings";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { RequestDialogs } from "../forms/RequestDialogs";
import { rejectField } from "../forms/rejectField";
import type { ObservableForgotPasswordScreen } from "./ObservableForgotPasswordScreen";

export class ForgotPasswordScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableForgotPasswordScreen,
    private readonly dialogs: RequestDialogs,
  ) {}

  requestResetPasswordEmail = (): void => {
    Keyboard.dismiss();
    const email = this.observableScreen.email.get();
    this.eventBus.pubsub(
      createAction(ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL, { email }),
      group(
        on(ActionType.USER__REQUESTING_PASSWORD_RESET_EMAIL, this.showRequestingDialog),
        once(ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL_SUCCEEDED, this.showRequestSucceededDialog),
        once(ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL_FAILED, this.showRequestFailedDialog),
      ),
    );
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
    const shown = rejectField(failure, { [ErrorCode.USER__INVALID_EMAIL]: email }) ?? failure;
    this.dialogs.showFailure(shown);
  };
}
