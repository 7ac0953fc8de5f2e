/*
 * Checks the sign-up address, asks for the mail and opens the page that waits for it. The model
 * extends the sign-in model, so one screen can serve this delegate and the sign-in delegate it
 * creates. The busy flag spans the request and is taken back on success and on failure alike.
 */
import { computed, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { rejectField } from "@/ui-framework/forms/rejectField";
import { accountStrings } from "../accountStrings";
import { isEmail } from "../forms/checkCredentials";
import { ObservableSignInScreen, SignInScreenDelegate } from "../sign-in/SignInScreenDelegate";

export class ObservableSignUpScreen extends ObservableSignInScreen {
  /** Keyboards like to add a blank after a completed address. */
  @computed get address(): string {
    return this.email.get().trim();
  }

  /**
   * Judges the trimmed address, the same text that `submit` sends, so a blank at the end does not
   * make it invalid.
   */
  @computed get isValid(): boolean {
    return isEmail(this.address);
  }
}

export class SignUpScreenDelegate {
  readonly signInScreenDelegate: SignInScreenDelegate;
  private readonly dialogs: RequestDialogs;

  /** `isBack`: opened from the sign-in screen, which still lies below. */
  constructor(private readonly screen: OpenScreen<{ isBack?: boolean }, ObservableSignUpScreen>) {
    this.signInScreenDelegate = new SignInScreenDelegate(screen);
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  submit = async (): Promise<void> => {
    const { eventBus, navigatorDelegate, observableScreen } = this.screen;
    // `address` is read once before the request, so the next page names the address the mail was
    // asked for, even if the field changes meanwhile.
    const { email, address, isValid, isBusy } = observableScreen;
    // A second press or the keyboard's submit key must not send a second request while one is
    // under way.
    if (isBusy) return;
    if (!isValid) {
      // Blanks alone trim to an empty address and count as missing, not as incomplete.
      email.reject(() => (address ? accountStrings.emailIncomplete : accountStrings.emailMissing));
      email.focus();
      return;
    }
    this.setBusy(true);
    try {
      await eventBus.request(ActionType.USER__SIGN_UP_SEND_EMAIL, { email: address });
    } catch (caught) {
      this.setBusy(false);
      const failure = toFailure(caught);
      // A failure that belongs to the address is shown at its field, and the dialog is left for
      // the others.
      const isOfField = rejectField(failure, {
        [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: email,
        [ErrorCode.USER__INVALID_EMAIL]: email,
      });
      if (!isOfField) this.dialogs.showFailure(failure);
      return;
    }
    this.setBusy(false);
    // Pushed, not reset to, so that the form stays below for a learner who wants to change the
    // address.
    navigatorDelegate.push(ScreenName.SIGN_UP_EMAIL_SCREEN, { email: address });
  };

  openSignIn = (): void => {
    const { navigatorDelegate, passedProps } = this.screen;
    // Going back to the sign-in screen below avoids stacking a second one on top.
    if (passedProps.isBack) navigatorDelegate.dismissScreen();
    else navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);
  };

  private setBusy(isBusy: boolean): void {
    runInAction(() => {
      this.screen.observableScreen.isBusy = isBusy;
    });
  }
}
