import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { CheckUpdateDelegate } from "../CheckUpdateDelegate";
import type { DisplayLanguageDelegate } from "../DisplayLanguageDelegate";

export class WelcomeScreenDelegate {
  constructor(
    private readonly displayLanguageDelegate: DisplayLanguageDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly checkUpdateDelegate: CheckUpdateDelegate,
  ) {}

  start = (): void => this.navigatorDelegate.push(ScreenName.CHAT_BOX_SCREEN);

  checkUpdate = (): void => this.checkUpdateDelegate.checkUpdateNative();

  logIn = (): void => this.navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);

  chooseLanguage = (): void => this.displayLanguageDelegate.showMenu();
}
