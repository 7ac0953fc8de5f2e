/*
 * Keeps the index of the page in view and carries out what the learner presses. The two page
 * methods meet in turnPage, which checks the new index before it writes it.
 */
import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { DisplayLanguageDelegate } from "@/state/display-language/DisplayLanguageDelegate";
import { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWelcomeScreen extends ObservableScreen {
  /** The pages in their order. */
  readonly screenArray: readonly number[] = [0, 1];
  /**
   * MobX needs the accessor keyword here to turn the field into an observed getter and setter.
   */
  @observable accessor currentScreenIndex = 0;
}

export class WelcomeScreenDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableWelcomeScreen>) {}

  start = (): void => this.screen.navigatorDelegate.push(ScreenName.CHAT_BOX_SCREEN);

  checkUpdate = (): void => new CheckUpdateDelegate(this.screen).checkUpdateNative();

  logIn = (): void => this.screen.navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);

  chooseLanguage = (): void => new DisplayLanguageDelegate(this.screen).showMenu();

  showNextPage = (): boolean => this.turnPage(1);

  showPreviousPage = (): boolean => this.turnPage(-1);

  /** Tells whether there is such a page. */
  private turnPage(step: number): boolean {
    const { observableScreen } = this.screen;
    // With two pages, 0 - 1 = -1 and 1 + 1 = 2 are no indexes of the array, so the page stays. The
    // in operator looks at the positions, not at the numbers stored there.
    const index = observableScreen.currentScreenIndex + step;
    if (!(index in observableScreen.screenArray)) return false;
    // MobX expects observed state to change within an action, and this method is none itself.
    runInAction(() => (observableScreen.currentScreenIndex = index));
    return true;
  }
}
