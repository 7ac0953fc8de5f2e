import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { FormField } from "@/ui-framework/forms/FormField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { WRONG_CREDENTIALS } from "@/ui-framework/forms/rejectField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { AuthDelegate } from "../AuthDelegate";
import { accountStrings } from "../accountStrings";
import { LoginProviderEnum } from "../LoginProviderEnum";
import { rememberedEmail } from "./rememberedEmail";

/** Each try draws a new address; that many taken ones in a row are no accident. */
const GUEST_TRIES = 5;

/** Also the model of the sign-up screen, from which one can sign in too. */
export class ObservableSignInScreen extends ObservableScreen {
  readonly email = new FormField();
  readonly password = new FormField();
  /** The form has been sent, and waits for its answer. */
  @observable accessor isBusy = false;
}

export class SignInScreenDelegate {
  /** The address comes from the history, on whose closing the screen would fill in the remembered one. */
  private isEmailPicked = false;
  private isSigningIn = false;
  private readonly authDelegate: AuthDelegate;
  private readonly dialogs: RequestDialogs;

  constructor(private readonly screen: OpenScreen<object, ObservableSignInScreen>) {
    this.authDelegate = new AuthDelegate(screen.eventBus);
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  loadEmail = async (): Promise<void> => {
    const email = await rememberedEmail.get();
    if (email && !this.isEmailPicked) this.screen.observableScreen.email.set(email);
  };

  keepEmail = (): Promise<void> => {
    this.isEmailPicked = false;
    return rememberedEmail.keep(this.screen.observableScreen.email.get().trim());
  };

  submit = (): void => {
    const { email, password } = this.screen.observableScreen;
    const address = email.get().trim();
    if (!address) this.reject("email", () => accountStrings.emailMissing);
    else if (!password.get()) this.reject("password", () => accountStrings.passwordMissing);
    else void this.loginEmail(address, password.get());
  };

  /** Of an account that was picked from a list, the learner still has to type the password. */
  loginEmail = async (email: string, password?: string): Promise<void> => {
    const { observableScreen } = this.screen;
    if (!password) {
      this.isEmailPicked = true;
      observableScreen.email.set(email);
      observableScreen.password.set("");
      observableScreen.password.focus();
      return;
    }
    if (!this.begin()) return;
    try {
      await this.authDelegate.signIn({ email, password, type: LoginProviderEnum.JWT });
    } catch (caught) {
      const failure = toFailure(caught);
      this.setSigningIn(false);
      if (failure.errorCode === WRONG_CREDENTIALS) this.reject("password", () => accountStrings.wrongSignIn);
      else this.showFailure(failure);
      return;
    }
    this.enter();
  };

  loginGoogle = (): Promise<void> => this.loginSocial(LoginProviderEnum.GOOGLE);
  loginFacebook = (): Promise<void> => this.loginSocial(LoginProviderEnum.FACEBOOK);
  loginApple = (): Promise<void> => this.loginSocial(LoginProviderEnum.APPLE);

  signInAsGuest = async (): Promise<void> => {
    if (!this.begin()) return;
    try {
      await this.tryAsGuest();
    } catch (caught) {
      const failure = toFailure(caught);
      // The learner has not chosen that address, and could do nothing about it.
      this.showFailure(isTaken(failure) ? {} : failure);
      return;
    }
    this.setSigningIn(false);
    this.dialogs.dismiss();
    this.screen.navigatorDelegate.resetTo(ScreenName.SETTING_ONBOARDING_SCREEN);
  };

  /** The screen has closed. An account that opens after that would be the next learner's. */
  leave = (): void => {
    if (this.isSigningIn) this.authDelegate.leaveSignIn();
  };

  openForgotPassword = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    navigatorDelegate.push(ScreenName.FORGOT_PASSWORD_SCREEN, { email: observableScreen.email.get().trim() });
  };

  openSignUp = (): void => this.screen.navigatorDelegate.push(ScreenName.SIGN_UP_SCREEN, { isBack: true });

  openHistory = (): void => {
    const { loginEmail, loginGoogle, loginFacebook, loginApple } = this;
    const operations = { loginEmail, loginGoogle, loginFacebook, loginApple };
    this.screen.navigatorDelegate.push(ScreenName.HISTORY_LOGIN_SCREEN, operations);
  };

  /** After a sign-up this screen stands alone, with nothing to go back to. */
  goBack = (): void => {
    if (Navigation.depth > 0) this.screen.navigatorDelegate.dismissScreen();
    else this.screen.navigatorDelegate.resetTo(ScreenName.WELCOME_SCREEN);
  };

  private async loginSocial(type: LoginProviderEnum): Promise<void> {
    if (!this.begin()) return;
    try {
      await this.authDelegate.signIn({ type }, (notice) => {
        if (notice.is(ActionType.USER__SIGNING_IN)) this.dialogs.showWaiting(accountStrings.signingIn);
      });
    } catch (caught) {
      this.showFailure(toFailure(caught));
      return;
    }
    this.enter();
  }

  private async tryAsGuest(tries = GUEST_TRIES): Promise<void> {
    RemoteLogger.logEvent("sign_in_as_guest");
    try {
      await this.authDelegate.signInAsGuest(() => {
        if (tries === GUEST_TRIES) this.dialogs.showWaiting(accountStrings.startingAsGuest);
      });
    } catch (caught) {
      if (!isTaken(toFailure(caught)) || tries === 1) throw caught;
      await this.tryAsGuest(tries - 1);
    }
  }

  /** The start-up screen opens the account, as after a restart. */
  private enter(): void {
    this.isSigningIn = false;
    void this.keepEmail();
    this.dialogs.dismiss();
    this.screen.navigatorDelegate.resetTo(ScreenName.PRELOAD_SCREEN);
  }

  private showFailure(failure: Failure): void {
    this.setSigningIn(false);
    this.dialogs.showFailure(failure);
  }

  private reject(name: "email" | "password", getReason: () => string): void {
    const field = this.screen.observableScreen[name];
    field.reject(getReason);
    field.focus();
  }

  /** One sign-in at a time, also when the dialog that waits for it was closed. */
  private begin(): boolean {
    if (this.screen.observableScreen.isBusy) return false;
    this.setSigningIn(true);
    return true;
  }

  private setSigningIn(isSigningIn: boolean): void {
    this.isSigningIn = isSigningIn;
    runInAction(() => {
      this.screen.observableScreen.isBusy = isSigningIn;
    });
  }
}

const isTaken = ({ errorCode }: Failure): boolean => errorCode === ErrorCode.USER__EMAIL_ALREADY_REGISTERED;
