import { runInAction } from "mobx";
import { CoinActivity } from "@/core/enums/CoinActivity";
import type { RootStores } from "@/core/store/RootStores";
import { getLevelByExp } from "@/core/tables/levelsExp";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { AddCoinCallbacks, CoinDelegate } from "../coins/CoinDelegate";
import type { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";
import type { ObservableGiftLightBox } from "./ObservableGiftLightBox";

export class GiftLightBoxScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableGiftLightBox,
    private readonly rootStore: Pick<RootStores, "learningInfoStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly coinDelegate: CoinDelegate,
    private readonly learningInfoDelegate: LearningInfoDelegate,
    private readonly onClose?: () => void,
  ) {}

  /** Asks for the coins of the activity. After a failure it can be asked again. */
  readonly addCoin = (): void => {
    const { coinDelegate } = this;
    if (this.observableScreen.isAdding) return;
    this.change({ isAdding: true });
    const callbacks: AddCoinCallbacks = {
      addCoinSucceeded: ({ point = 0 }) => this.showCoin(point),
      addCoinFailed: () => this.change({ isAdding: false, hasFailed: true }),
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
      case CoinActivity.RATE_APP: {
        // Nobody reviews twice, so the claim must outlast this gift.
        const keeper = new LearningStateKeeper(this.rootStore);
        keeper.keep({ isReviewUnpaid: true });
        coinDelegate.rateApp({
          ...callbacks,
          addCoinSucceeded: (answer) => {
            keeper.keep({ isReviewUnpaid: false });
            callbacks.addCoinSucceeded?.(answer);
          },
        });
        break;
      }
      case CoinActivity.VIEW_ADS:
        coinDelegate.viewAds(callbacks);
        break;
      default:
        this.showCoin();
    }
  };

  readonly closePopup = (): void => this.navigatorDelegate.dismissLightBox(this.onClose);

  private showCoin(coin = this.observableScreen.coin): void {
    this.change({ coin, startAnimation: true, isAdding: false, hasFailed: false });
  }

  private change(changes: Partial<ObservableGiftLightBox>): void {
    runInAction(() => Object.assign(this.observableScreen, changes));
  }
}
