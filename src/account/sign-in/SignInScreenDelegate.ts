import { runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { LoginProviderEnum } from "@/core/enums/LoginProviderEnum";
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import type { ObservableOnboardingSettingStore } from "@/state/onboarding/ObservableOnboardingSettingStore";
import type { UserRecord } from "@/state/user/ObservableUser";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { WRONG_CREDENTIALS } from "@/ui-framework/forms/rejectField";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import type { AuthDelegate } from "../AuthDelegate";
import { accountStrings } from "../accountStrings";
import { openHome } from "../openHome";
import type { SetListDelegate } from "../SetListDelegate";
import type { UserSettingDelegate } from "../UserSettingDelegate";
import type { ObservableSignInScreen } from "./ObservableSignInScreen";
import { rememberedEmail } from "./rememberedEmail";

/** Each try draws a new address; that many taken ones in a row are no accident. */
const GUEST_TRIES = 5;

export class SignInScreenDelegate {
  /** The address comes from the history, on whose closing the screen would fill in the remembered one. */
  private isEmailPicked = false;

  constructor(
    private readonly observableScreen: ObservableSignInScreen,
    private readonly authDelegate: AuthDelegate,
    private readonly setListDelegate: SetListDelegate,
    private readonly userSettingDelegate: UserSettingDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogs: RequestDialogs,
    private readonly onboardingSettingStore: ObservableOnboardingSettingStore,
  ) {}

  getEmail = async (): Promise<void> => {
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
    if (observableScreen.isBusy) return;
    this.setBusy(true);
    this.authDelegate.signIn(email, password, LoginProviderEnum.JWT, {
      onSignInSucceeded: ({ user }) => this.enter(user),
      onSignInFailed: (failure) => {
        this.setBusy(false);
        if (failure.errorCode === WRONG_CREDENTIALS)
          this.reject("password", () => accountStrings.wrongSignIn);
        else this.showFailure(failure);
      },
    });
  };

  loginGoogle = (): void => this.loginSocial(LoginProviderEnum.GOOGLE);
  loginFacebook = (): void => this.loginSocial(LoginProviderEnum.FAEBOOK);
  loginApple = (): void => this.loginSocial(LoginProviderEnum.APPLE);

  signInAsGuest = (): void => {
    if (!this.observableScreen.isBusy) this.tryAsGuest(GUEST_TRIES);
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
    this.authDelegate.signIn("", "", type, {
      onSigningIn: () => this.dialogs.showWaiting(accountStrings.signingIn),
      onSignInSucceeded: ({ user }) => this.enter(user),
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

  private enter(user: UserRecord): void {
    void this.keepEmail();
    const answers = this.onboardingSettingStore.onboardingSetting;
    if (answers)
      this.userSettingDelegate.saveUserSetting({ ...answers, langNativeCode: answers.translationCode });
    this.setListDelegate.openLastSet(user, {
      onOpened: (hasNoSet) => {
        this.dialogs.dismiss();
        openHome(this.rootScreenDelegate, hasNoSet);
      },
      onNew: () => {
        this.dialogs.dismiss();
        this.navigatorDelegate.resetTo(ScreenName.SETTING_ONBOARDING_SCREEN);
      },
      // Signed in all the same: the start-up screen can try again.
      onFailed: () => {
        this.dialogs.dismiss();
        this.navigatorDelegate.resetTo(ScreenName.PRELOAD_SCREEN);
      },
    });
  }

  private readonly showFailure = (failure: Failure): void => this.dialogs.showFailure(failure);

  private reject(name: "email" | "password", getReason: () => string): void {
    const field = this.observableScreen[name];
    field.reject(getReason);
    field.focus();
  }

  private setBusy(isBusy: boolean): void {
    runInAction(() => {
      this.observableScreen.isBusy = isBusy;
    });
  }
}
