import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import type { AuthDelegate } from "../AuthDelegate";
import type { CheckUpdateDelegate } from "../CheckUpdateDelegate";
import type { DisplayLanguageDelegate } from "../DisplayLanguageDelegate";
import type { OpenSetDelegate } from "../OpenSetDelegate";
import type { ObservableWelcomeScreen } from "./ObservableWelcomeScreen";

export class WelcomeScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableWelcomeScreen,
    private readonly authDelegate: AuthDelegate,
    private readonly openSetDelegate: OpenSetDelegate,
    private readonly displayLanguageDelegate: DisplayLanguageDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly checkUpdateDelegate: CheckUpdateDelegate,
  ) {}

  /** One tap: the learner gets an account of their own, and may name it later. */
  start = (): void => {
    this.show(true);
    this.authDelegate.signInAsGuest({
      onSignInAsGuestSucceeded: ({ user }) => {
        this.displayLanguageDelegate.saveToAccount();
        this.openSetDelegate.openLastSet(user, {
          onOpened: () => this.rootScreenDelegate.setRootToTabBasedScreen(),
          onFailed: this.fail,
        });
      },
      onSignInAsGuestFailed: this.fail,
    });
  };

  checkUpdate = (): void => this.checkUpdateDelegate.checkUpdateNative();

  logIn = (): void => this.navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);

  chooseLanguage = (): void => this.displayLanguageDelegate.showMenu();

  private readonly fail = (failure: Failure): void => this.show(false, failure);

  private show(isStarting: boolean, failure?: Failure): void {
    runInAction(() => {
      this.observableScreen.isStarting = isStarting;
      this.observableScreen.failure = failure;
    });
  }
}
