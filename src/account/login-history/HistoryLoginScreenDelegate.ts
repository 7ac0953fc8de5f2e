import type { LoginRecord } from "@/state/histories/ObservableHistoryLoginStore";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { getGuestPassword } from "../guestPasswords";
import { LoginProviderEnum } from "../LoginProviderEnum";

/** The sign-in screen's own ways of signing in. */
export interface SignInOperations {
  /** Without a password, the learner still has to type it. */
  loginEmail(email: string, password?: string): void;
  loginGoogle(): void;
  loginFacebook(): void;
  loginApple(): void;
}

export class HistoryLoginScreenDelegate {
  constructor(private readonly screen: OpenScreen<SignInOperations>) {}

  /** Back on the sign-in screen, which shows how it goes. */
  signInAgain = async ({ email, provider }: LoginRecord): Promise<void> => {
    const password = await getGuestPassword(email).catch(() => undefined);
    const { navigatorDelegate, passedProps } = this.screen;
    navigatorDelegate.dismissScreen();
    if (provider === LoginProviderEnum.GOOGLE) passedProps.loginGoogle();
    else if (provider === LoginProviderEnum.FACEBOOK) passedProps.loginFacebook();
    else if (provider === LoginProviderEnum.APPLE) passedProps.loginApple();
    else passedProps.loginEmail(email, password);
  };
}
