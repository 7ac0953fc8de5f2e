import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { DisplayLanguageDelegate } from "@/state/display-language/DisplayLanguageDelegate";
import type { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWelcomeScreen extends ObservableScreen {
  /** The pages in their order. */
  readonly screenArray: readonly number[] = [0, 1];
  @observable accessor currentScreenIndex = 0;
}

export class WelcomeScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableWelcomeScreen,
    private readonly displayLanguageDelegate: DisplayLanguageDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly checkUpdateDelegate: CheckUpdateDelegate,
  ) {}

  start = (): void => this.navigatorDelegate.push(ScreenName.CHAT_BOX_SCREEN);

  checkUpdate = (): void => this.checkUpdateDelegate.checkUpdateNative();

  logIn = (): void => this.navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);

  chooseLanguage = (): void => this.displayLanguageDelegate.showMenu();

  showNextPage = (): boolean => this.turnPage(1);

  showPreviousPage = (): boolean => this.turnPage(-1);

  /** Tells whether there is such a page. */
  private turnPage(step: number): boolean {
    const { observableScreen } = this;
    const index = observableScreen.currentScreenIndex + step;
    if (!(index in observableScreen.screenArray)) return false;
    runInAction(() => (observableScreen.currentScreenIndex = index));
    return true;
  }
}
