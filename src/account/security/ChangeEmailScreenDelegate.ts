import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { WRONG_CREDENTIALS } from "@/ui-framework/forms/rejectField";
import { accountStrings } from "../accountStrings";
import { isGuestEmail } from "../guestPasswords";
import type { ObservableChangeEmailScreen } from "./ObservableChangeEmailScreen";

export class ChangeEmailScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableChangeEmailScreen,
    private readonly userStore: ObservableUserStore,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  changeEmail = async (): Promise<void> => {
    const { email, password } = this.observableScreen;
    const wasGuest = isGuestEmail(this.userStore.existingCurrentUser.email);
    const payload = { newEmail: email.get(), currentPassword: password.get() };
    const onProgress = () => this.dialogs.showWaiting(strings.Changing_email_wait);
    try {
      await this.eventBus.request(ActionType.USER__CHANGE_EMAIL, payload, { onProgress });
    } catch (caught) {
      return this.showFailure(toFailure(caught));
    }
    const edit = { user: { email: payload.newEmail }, doNotMarkDirty: true };
    this.eventBus.publish(createAction(ActionType.USER__EDIT, edit));
    if (wasGuest) this.askForPassword(payload.currentPassword);
    else
      this.dialogs.showSuccess(strings.Changing_email_success, () => this.navigatorDelegate.dismissScreen());
  };

  /** A former guest still has the password that the app made up, and will not remember it. */
  private askForPassword(currentPassword: string): void {
    const message = `${strings.Changing_email_success} ${accountStrings.stillGuest}`;
    this.dialogs.showSuccess(message, () => {
      this.navigatorDelegate.dismissScreen();
      this.navigatorDelegate.push(ScreenName.CHANGE_PASSWORD_SCREEN, { currentPassword });
    });
  }

  private readonly showFailure = (failure: Failure): void => {
    const { email, password } = this.observableScreen;
    const fields = {
      [ErrorCode.USER__INVALID_EMAIL]: email,
      [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: email,
      [WRONG_CREDENTIALS]: password,
    };
    this.dialogs.showFormFailure(failure, fields, strings.SAVE_FAILED);
  };
}
