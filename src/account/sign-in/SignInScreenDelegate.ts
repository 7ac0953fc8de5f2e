import { runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { WRONG_CREDENTIALS } from "@/ui-framework/forms/rejectField";
import type { AuthDelegate } from "../AuthDelegate";
import { accountStrings } from "../accountStrings";
import { LoginProviderEnum } from "../LoginProviderEnum";
import type { ObservableSignInScreen } from "./ObservableSignInScreen";
import { rememberedEmail } from "./rememberedEmail";

/** Each try draws a new address; that many taken ones in a row are no accident. */
const GUEST_TRIES = 5;

export class SignInScreenDelegate {
  /** The address comes from the history, on whose closing the screen would fill in the remembered one. */
  private isEmailPicked = false;
  private isSigningIn = false;

  constructor(
    private readonly observableScreen: ObservableSignInScreen,
    private readonly authDelegate: AuthDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogs: RequestDialogs,
  ) {}

  loadEmail = async (): Promise<void> => {
    const email = await rememberedEmail.get();
    if (email && !this.isEmailPicked) this.observableScreen.email.set(email);
  };

  keepEmail = (): Promise<void> => {
    this.isEmailPicked = false;
    return rememberedEmail.keep(this.observableScreen.email.get().trim());
  };

  submit = (): void => {
    const { email, password } = this.observableScreen;
    const address = email.get().trim();
    if (!address) this.reject("email", () => accountStrings.emailMissing);
    else if (!password.get()) this.reject("password", () => accountStrings.passwordMissing);
    else this.loginEmail(address, password.get());
  };

  /** Of an account that was picked from a list, the learner still has to type the password. */
  loginEmail = (email: string, password?: string): void => {
    const { observableScreen } = this;
    if (!password) {
      this.isEmailPicked = true;
      observableScreen.email.set(email);
      observableScreen.password.set("");
      observableScreen.password.focus();
      return;
    }
    if (!this.begin()) return;
    this.authDelegate.signIn(email, password, LoginProviderEnum.JWT, {
      onSignInSucceeded: this.enter,
      onSignInFailed: (failure) => {
        this.setSigningIn(false);
        if (failure.errorCode === WRONG_CREDENTIALS)
          this.reject("password", () => accountStrings.wrongSignIn);
        else this.showFailure(failure);
      },
    });
  };

  loginGoogle = (): void => this.loginSocial(LoginProviderEnum.GOOGLE);
  loginFacebook = (): void => this.loginSocial(LoginProviderEnum.FACEBOOK);
  loginApple = (): void => this.loginSocial(LoginProviderEnum.APPLE);

  signInAsGuest = (): void => {
    if (this.begin()) this.tryAsGuest(GUEST_TRIES);
  };

  /** The screen has closed. An account that opens after that would be the next learner's. */
  leave = (): void => {
    if (this.isSigningIn) this.authDelegate.leaveSignIn();
  };

  openForgotPassword = (): void => {
    const email = this.observableScreen.email.get().trim();
    this.navigatorDelegate.push(ScreenName.FORGOT_PASSWORD_SCREEN, { email });
  };

  openSignUp = (): void => this.navigatorDelegate.push(ScreenName.SIGN_UP_SCREEN, { isBack: true });

  openHistory = (): void => {
    const { loginEmail, loginGoogle, loginFacebook, loginApple } = this;
    const operations = { loginEmail, loginGoogle, loginFacebook, loginApple };
    this.navigatorDelegate.push(ScreenName.HISTORY_LOGIN_SCREEN, operations);
  };

  /** After a sign-up this screen stands alone, with nothing to go back to. */
  goBack = (): void => {
    if (Navigation.depth > 0) this.navigatorDelegate.dismissScreen();
    else this.navigatorDelegate.resetTo(ScreenName.WELCOME_SCREEN);
  };

  private loginSocial(type: LoginProviderEnum): void {
    if (!this.begin()) return;
    this.authDelegate.signIn("", "", type, {
      onSigningIn: () => this.dialogs.showWaiting(accountStrings.signingIn),
      onSignInSucceeded: this.enter,
      onSignInFailed: this.showFailure,
    });
  }

  private tryAsGuest(tries: number): void {
    RemoteLogger.logEvent("sign_in_as_guest");
    this.authDelegate.signInAsGuest({
      onSigningInAsGuest: () => {
        if (tries === GUEST_TRIES) this.dialogs.showWaiting(accountStrings.startingAsGuest);
      },
      onSignInAsGuestSucceeded: () => {
        this.setSigningIn(false);
        this.dialogs.dismiss();
        this.navigatorDelegate.resetTo(ScreenName.SETTING_ONBOARDING_SCREEN);
      },
      onSignInAsGuestFailed: (failure) => {
        const isTaken = failure.errorCode === ErrorCode.USER__EMAIL_ALREADY_REGISTERED;
        if (isTaken && tries > 1) this.tryAsGuest(tries - 1);
        // The learner has not chosen that address, and could do nothing about it.
        else this.showFailure(isTaken ? {} : failure);
      },
    });
  }

  /** The start-up screen opens the account, as after a restart. */
  private readonly enter = (): void => {
    this.isSigningIn = false;
    void this.keepEmail();
    this.dialogs.dismiss();
    this.navigatorDelegate.resetTo(ScreenName.PRELOAD_SCREEN);
  };

  private readonly showFailure = (failure: Failure): void => {
    this.setSigningIn(false);
    this.dialogs.showFailure(failure);
  };

  private reject(name: "email" | "password", getReason: () => string): void {
    const field = this.observableScreen[name];
    field.reject(getReason);
    field.focus();
  }

  /** One sign-in at a time, also when the dialog that waits for it was closed. */
  private begin(): boolean {
    if (this.observableScreen.isBusy) return false;
    this.setSigningIn(true);
    return true;
  }

  private setSigningIn(isSigningIn: boolean): void {
    this.isSigningIn = isSigningIn;
    runInAction(() => {
      this.observableScreen.isBusy = isSigningIn;
    });
  }
}
