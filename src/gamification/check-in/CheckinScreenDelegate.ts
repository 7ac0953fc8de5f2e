import { observable, observableRef, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import type { CoinDelegate } from "../coins/CoinDelegate";
import { coinStrings } from "../coins/coinStrings";
import type { CoinHistory } from "../service/learningAnswers";

export class ObservableCheckinScreen extends ObservableScreen {
  /** The days of one cycle. */
  readonly renderArray: readonly number[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
  /** Today's place in the cycle. */
  @observable accessor currentDay = 0;
  @observable accessor loading = true;
  @observable accessor hasFailed = false;
  /** Today's coins are being fetched. */
  @observable accessor isCheckingIn = false;
  @observable accessor isCheckedIn: boolean;
  @observableRef accessor latestTransactions: CoinHistory["transactions"] = [];
  /** What each day brings, where the coin service tells. */
  @observableRef accessor coins: readonly number[] = [];
  /** The day whose coins have just come in. */
  @observable accessor indexAnimation: number | undefined;

  constructor(isCheckedIn: boolean) {
    super();
    this.isCheckedIn = isCheckedIn;
  }

  get maxDay(): number {
    return this.renderArray.length;
  }

  isDone(day: number): boolean {
    return day < this.currentDay || (day === this.currentDay && this.isCheckedIn);
  }
}

export class CheckinScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCheckinScreen,
    private readonly coinDelegate: CoinDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly fetchCoinHistory = (): void => {
    const { observableScreen } = this;
    this.change({ hasFailed: false });
    this.coinDelegate.fetchCoinHistory({
      onSucceeded: ({ currentDay, checkedIn, transactions, checkInCoins = [] }) =>
        this.change({
          loading: false,
          currentDay: currentDay % observableScreen.maxDay,
          isCheckedIn: checkedIn,
          latestTransactions: transactions,
          coins: checkInCoins,
        }),
      onFailed: () => this.change({ loading: false, hasFailed: true }),
    });
  };

  readonly checkIn = (): void => {
    const { observableScreen } = this;
    if (observableScreen.isCheckingIn || observableScreen.isCheckedIn) return;
    const isFirst = !observableScreen.latestTransactions.some(({ activity }) => activity === "check_in");
    this.change({ isCheckingIn: true });
    this.coinDelegate.checkIn({
      onSucceeded: ({ point = 0 }) => {
        soundEffects.playGoodReward();
        const { currentDay: indexAnimation } = observableScreen;
        this.change({ isCheckingIn: false, isCheckedIn: true, indexAnimation });
        this.fetchCoinHistory();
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
    const earnCoin = () => navigatorDelegate.push(ScreenName.HOW_TO_GET_COIN);
    navigatorDelegate.showLightBox(ScreenName.LEARN_COIN_SCREEN, { point, learnMore, earnCoin });
  }

  private change(changes: Partial<ObservableCheckinScreen>): void {
    runInAction(() => Object.assign(this.observableScreen, changes));
  }
}
