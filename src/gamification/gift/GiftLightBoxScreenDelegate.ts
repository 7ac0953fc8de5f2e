import { runInAction } from "mobx";
import { CoinActivity } from "@/core/enums/CoinActivity";
import type { RootStores } from "@/core/store/RootStores";
import { getLevelByExp } from "@/core/tables/levelsExp";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { AddCoinCallbacks, CoinDelegate } from "../coins/CoinDelegate";
import type { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import type { ObservableGiftLightBox } from "./ObservableGiftLightBox";

export class GiftLightBoxScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableGiftLightBox,
    private readonly rootStore: Pick<RootStores, "learningInfoStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly coinDelegate: CoinDelegate,
    private readonly learningInfoDelegate: LearningInfoDelegate,
    private readonly onClose?: () => void,
  ) {}

  /** Asks for the coins of the activity. Without them the gift still appears, with what it was opened with. */
  readonly addCoin = (): void => {
    const { coinDelegate } = this;
    const callbacks: AddCoinCallbacks = {
      addCoinSucceeded: ({ point = 0 }) => this.showCoin(point),
      addCoinFailed: () => this.showCoin(),
    };
    switch (this.observableScreen.coinActivity) {
      case CoinActivity.FILL_UP_PROFILE:
        coinDelegate.fillUpProfile({
          ...callbacks,
          addCoinSucceeded: (answer) => {
            this.learningInfoDelegate.updateCompletedProfile();
            callbacks.addCoinSucceeded?.(answer);
          },
        });
        break;
      case CoinActivity.GET_STREAK:
        coinDelegate.addStreak(callbacks);
        break;
      case CoinActivity.LEVEL_UP: {
        const { totalPoint } = this.rootStore.learningInfoStore.learningState;
        coinDelegate.levelUp({ ...callbacks, level: getLevelByExp(totalPoint).id });
        break;
      }
      case CoinActivity.RATE_APP:
        coinDelegate.rateApp(callbacks);
        break;
      case CoinActivity.VIEW_ADS:
        coinDelegate.viewAds(callbacks);
        break;
      default:
        this.showCoin();
    }
  };

  readonly closePopup = (): void => this.navigatorDelegate.dismissLightBox(this.onClose);

  private showCoin(coin = this.observableScreen.coin): void {
    runInAction(() => {
      this.observableScreen.coin = coin;
      this.observableScreen.startAnimation = true;
    });
  }
}
