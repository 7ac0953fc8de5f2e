import { runInAction } from "mobx";
import { showToast } from "@/ui-framework/messages/messages";
import type { CoinDelegate } from "../coins/CoinDelegate";
import { coinStrings } from "../coins/coinStrings";
import { rewardSounds } from "../rewards/rewardSounds";
import type { ObservableCheckinScreen } from "./ObservableCheckinScreen";

export class CheckinScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCheckinScreen,
    private readonly coinDelegate: CoinDelegate,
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
    this.change({ isCheckingIn: true });
    this.coinDelegate.checkIn({
      onSucceeded: () => {
        rewardSounds.playGoodReward();
        const { currentDay: indexAnimation } = observableScreen;
        this.change({ isCheckingIn: false, isCheckedIn: true, indexAnimation });
        this.getCoinHistory();
      },
      onFailed: () => {
        this.change({ isCheckingIn: false });
        showToast(coinStrings.checkInFailed);
      },
    });
  };

  private change(changes: Partial<ObservableCheckinScreen>): void {
    runInAction(() => Object.assign(this.observableScreen, changes));
  }
}
