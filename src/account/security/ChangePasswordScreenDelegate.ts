import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { RequestDialogs } from "../forms/RequestDialogs";
import { rejectField, WRONG_CREDENTIALS } from "../forms/rejectField";
import type { ObservableChangePasswordScreen } from "./ObservableChangePasswordScreen";

export class ChangePasswordScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableChangePasswordScreen,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  changePassword = (): void => {
    const { currentPassword, newPassword, confirmNewPassword } = this.observableScreen;
    const payload = {
      currentPassword: currentPassword.get(),
      newPassword: newPassword.get(),
      confirmPassword: confirmNewPassword.get(),
    };
    this.eventBus.pubsub(
      createAction(ActionType.USER__CHANGE_PASSWORD, payload),
      group(
        on(ActionType.USER__CHANGING_PASSWORD, () =>
          this.dialogs.showWaiting(strings.Changing_password_wait),
        ),
        once(ActionType.USER__CHANGE_PASSWORD_SUCCEEDED, () =>
          this.dialogs.showSuccess(strings.Changing_password_success, () =>
            this.navigatorDelegate.dismissScreen(),
          ),
        ),
        once(ActionType.USER__CHANGE_PASSWORD_FAILED, this.showFailure),
      ),
    );
  };

  private readonly showFailure = (failure: Failure): void => {
    const { currentPassword, newPassword, confirmNewPassword } = this.observableScreen;
    const fields = {
      [WRONG_CREDENTIALS]: currentPassword,
      [ErrorCode.USER__WEAK_PASSWORD]: newPassword,
      [ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED]: confirmNewPassword,
    };
    this.dialogs.showFailure(rejectField(failure, fields) ?? failure, strings.SAVE_FAILED);
  };
}
