import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";
import { PreloadScreenContainer } from "./start-up/PreloadScreenContainer";

export const accountScreens: ScreenContainerTable = {
  // Every run starts with it.
  [ScreenName.PRELOAD_SCREEN]: () => PreloadScreenContainer,
  [ScreenName.WELCOME_SCREEN]: async () =>
    (await import("./welcome/WelcomeScreenContainer")).WelcomeScreenContainer,
  [ScreenName.SIGN_OUT_SCREEN]: async () =>
    (await import("./sign-out/SignOutScreenContainer")).SignOutScreenContainer,
  [ScreenName.HISTORY_LOGIN_SCREEN]: async () =>
    (await import("./login-history/HistoryLoginScreenContainer")).HistoryLoginScreenContainer,
  [ScreenName.AD_SCREEN]: async () => (await import("./ad/AdScreenContainer")).AdScreenContainer,
  [ScreenName.INTERSTITIAL_AD_SCREEN]: async () =>
    (await import("./ad/InterstitialAdContainer")).InterstitialAdContainer,
  [ScreenName.SIGN_IN_SCREEN]: async () =>
    (await import("./sign-in/SignInScreenContainer")).SignInScreenContainer,
  [ScreenName.SIGN_UP_SCREEN]: async () =>
    (await import("./sign-up/SignUpScreenContainer")).SignUpScreenContainer,
  [ScreenName.SIGN_UP_EMAIL_SCREEN]: async () =>
    (await import("./sign-up/SignUpEmailScreenContainer")).SignUpEmailScreenContainer,
  [ScreenName.FORGOT_PASSWORD_SCREEN]: async () =>
    (await import("./forgot-password/ForgotPasswordScreenContainer")).ForgotPasswordScreenContainer,
  [ScreenName.SECURITY_SCREEN]: async () =>
    (await import("./security/SecurityScreen")).SecurityScreenContainer,
  [ScreenName.CHANGE_EMAIL_SCREEN]: async () =>
    (await import("./security/ChangeEmailScreen")).ChangeEmailScreenContainer,
  [ScreenName.CHANGE_PASSWORD_SCREEN]: async () =>
    (await import("./security/ChangePasswordScreenContainer")).ChangePasswordScreenContainer,
  [ScreenName.SET_UP_ACCOUNT_SCREEN]: async () =>
    (await import("./set-up/SetUpAccountScreenContainer")).SetUpAccountScreenContainer,
};
