/*
 * Maps the names of the account screens to functions that give their containers. The preload
 * screen is imported together with this table, while the others are fetched by a dynamic import
 * when their function is called, so their modules need not be evaluated at start-up.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";
import { PreloadScreenContainer } from "./start-up/PreloadScreen";

/**
 * A static import of one of the lazy screens here would pull its module into start-up again.
 */
export const accountScreens: ScreenContainerTable = {
  // Every run starts with it.
  [ScreenName.PRELOAD_SCREEN]: () => PreloadScreenContainer,
  // Calling it again gives the same container, since a module is evaluated once and import() then
  // answers from the loaded one. The property read after the import must match the export name of
  // the screen module.
  [ScreenName.WELCOME_SCREEN]: async () => (await import("./welcome/WelcomeScreen")).WelcomeScreenContainer,
  [ScreenName.SIGN_OUT_SCREEN]: async () => (await import("./sign-out/SignOutScreen")).SignOutScreenContainer,
  [ScreenName.HISTORY_LOGIN_SCREEN]: async () =>
    (await import("./login-history/HistoryLoginScreen")).HistoryLoginScreenContainer,
  [ScreenName.AD_SCREEN]: async () => (await import("./ad/AdScreen")).AdScreenContainer,
  [ScreenName.INTERSTITIAL_AD_SCREEN]: async () =>
    (await import("./ad/InterstitialAd")).InterstitialAdContainer,
  [ScreenName.SIGN_IN_SCREEN]: async () => (await import("./sign-in/SignInScreen")).SignInScreenContainer,
  [ScreenName.SIGN_UP_SCREEN]: async () => (await import("./sign-up/SignUpScreen")).SignUpScreenContainer,
  [ScreenName.SIGN_UP_EMAIL_SCREEN]: async () =>
    (await import("./sign-up/SignUpEmailScreen")).SignUpEmailScreenContainer,
  [ScreenName.FORGOT_PASSWORD_SCREEN]: async () =>
    (await import("./forgot-password/ForgotPasswordScreen")).ForgotPasswordScreenContainer,
  [ScreenName.SECURITY_SCREEN]: async () =>
    (await import("./security/SecurityScreen")).SecurityScreenContainer,
  [ScreenName.CHANGE_EMAIL_SCREEN]: async () =>
    (await import("./security/ChangeEmailScreen")).ChangeEmailScreenContainer,
  [ScreenName.CHANGE_PASSWORD_SCREEN]: async () =>
    (await import("./security/ChangePasswordScreen")).ChangePasswordScreenContainer,
  [ScreenName.SET_UP_ACCOUNT_SCREEN]: async () =>
    (await import("./set-up/SetUpAccountScreen")).SetUpAccountScreenContainer,
};
