/*
 * Holds the state of the change-of-address form and carries out its saving. changeEmail sends the
 * typed values as a request, then publishes an edit that brings the stored user into line, and
 * ends with a success dialog. A failure goes to showFailure instead, and the form stays open.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { joinSentences } from "@/core/strings/joinSentences";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { FormField } from "@/ui-framework/forms/FormField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { WRONG_CREDENTIALS } from "@/ui-framework/forms/rejectField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { accountStrings } from "../accountStrings";
import { isGuestEmail } from "../guestPasswords";

export class ObservableChangeEmailScreen extends ObservableScreen {
  /**
   * The message is a function, so its text is looked up when it is needed and not when the field
   * is made.
   */
  readonly email = new FormField("", () => accountStrings.emailMissing);
  /** The current one. */
  readonly password = new FormField("", () => accountStrings.passwordMissing);
}

export class ChangeEmailScreenDelegate {
  private readonly dialogs: RequestDialogs;

  constructor(private readonly screen: OpenScreen<object, ObservableChangeEmailScreen>) {
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  changeEmail = async (): Promise<void> => {
    const { eventBus, navigatorDelegate, observableScreen, rootStore } = this.screen;
    const { email, password } = observableScreen;
    // Taken before the request, because afterwards the stored address may already be the new one
    // and no longer show that this was a guest.
    const wasGuest = isGuestEmail(rootStore.userStore.existingCurrentUser.email);
    const payload = {
      // Keyboards add a blank after an address that they suggest.
      newEmail: email.get().trim(),
      currentPassword: password.get(),
    };
    const onProgress = () => this.dialogs.showWaiting(strings.Changing_email_wait);
    try {
      await eventBus.request(ActionType.USER__CHANGE_EMAIL, payload, { onProgress });
    } catch (caught) {
      // Returning here keeps a refused address from being published as an edit.
      return this.showFailure(toFailure(caught));
    }
    // The server already has the address, so the local copy is not marked as a change still to be
    // sent.
    const edit = { user: { email: payload.newEmail }, doNotMarkDirty: true };
    eventBus.publish(createAction(ActionType.USER__EDIT, edit));
    if (wasGuest) this.askForPassword(payload.currentPassword);
    else this.dialogs.showSuccess(strings.Changing_email_success, () => navigatorDelegate.dismissScreen());
  };

  /** A former guest still has the password that the app made up, and will not remember it. */
  private askForPassword(currentPassword: string): void {
    // One dialog tells of both things. Closing it leaves this screen before the password screen
    // opens, and hands over the current password so that it need not be typed.
    const message = joinSentences(strings.Changing_email_success, accountStrings.stillGuest);
    const { navigatorDelegate } = this.screen;
    this.dialogs.showSuccess(message, () => {
      navigatorDelegate.dismissScreen();
      navigatorDelegate.push(ScreenName.CHANGE_PASSWORD_SCREEN, { currentPassword });
    });
  }

  private readonly showFailure = (failure: Failure): void => {
    const { email, password } = this.screen.observableScreen;
    // Ties each error code to the field at fault: both address errors point to email, refused
    // credentials to password.
    const fields = {
      [ErrorCode.USER__INVALID_EMAIL]: email,
      [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: email,
      [WRONG_CREDENTIALS]: password,
    };
    this.dialogs.showFormFailure(failure, fields, strings.SAVE_FAILED);
  };
}
