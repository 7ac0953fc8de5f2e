import type { LoginRecord } from "@/state/histories/ObservableHistoryLoginStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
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
  constructor(
    private readonly operations: SignInOperations,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Back on the sign-in screen, which shows how it goes. */
  signInAgain = async ({ email, provider }: LoginRecord): Promise<void> => {
    const password = await getGuestPassword(email).catch(() => undefined);
    this.navigatorDelegate.dismissScreen();
    if (provider === LoginProviderEnum.GOOGLE) this.operations.loginGoogle();
    else if (provider === LoginProviderEnum.FACEBOOK) this.operations.loginFacebook();
    else if (provider === LoginProviderEnum.APPLE) this.operations.loginApple();
    else this.operations.loginEmail(email, password);
  };
}
