import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { showToast } from "@/ui-framework/messages/messages";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { CoinDelegate } from "../coins/CoinDelegate";
import { coinStrings } from "../coins/coinStrings";
import type { ObservableCheckinScreen } from "./ObservableCheckinScreen";

export class CheckinScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCheckinScreen,
    private readonly coinDelegate: CoinDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly getCoinHistory = (): void => {
    const { observableScreen } = this;
    this.change({ hasFailed: false });
    this.coinDelegate.getCoinHistory({
      onSucceeded: ({ currentDay, checkedIn, transactions, checkInCoins = [] }) =>
        this.change({
          loading: false,
          currentDay: currentDay % observableScreen.maxDay,
          isCheckedIn: checkedIn,
          lastestTransactions: transactions,
          coins: checkInCoins,
        }),
      onFailed: () => this.change({ loading: false, hasFailed: true }),
    });
  };

  readonly checkIn = (): void => {
    const { observableScreen } = this;
    if (observableScreen.isCheckingIn || observableScreen.isCheckedIn) return;
    const isFirst = !observableScreen.lastestTransactions.some(({ activity }) => activity === "check_in");
    this.change({ isCheckingIn: true });
    this.coinDelegate.checkIn({
      onSucceeded: ({ point = 0 }) => {
        soundEffects.playGoodReward();
        const { currentDay: indexAnimation } = observableScreen;
        this.change({ isCheckingIn: false, isCheckedIn: true, indexAnimation });
        this.getCoinHistory();
        if (isFirst && point > 0) this.explainCoins(point);
      },
      onFailed: () => {
        this.change({ isCheckingIn: false });
        showToast(coinStrings.checkInFailed);
      },
    });
  };

  private explainCoins(point: number): void {
    const { navigatorDelegate } = this;
    const learnMore = () => navigatorDelegate.push(ScreenName.HOW_TO_USE_COIN);
    const getCoin = () => navigatorDelegate.push(ScreenName.HOW_TO_GET_COIN);
    navigatorDelegate.showLightBox(
      ScreenName.LEARN_COIN_SCREEN,
      { point, learnMore, getCoin },
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
  }

  private change(changes: Partial<ObservableCheckinScreen>): void {
    runInAction(() => Object.assign(this.observableScreen, changes));
  }
}
