import { observable, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import type { CoinDelegate } from "../coins/CoinDelegate";
import { coinStrings } from "../coins/coinStrings";

export class ObservableKestStoreScreen extends ObservableScreen {
  @observable accessor numFreezeStreak: number;
  /** A purchase is under way. */
  @observable accessor loading = false;
  /** What a freeze costs; unknown until the coin service has told. */
  @observable accessor price: number | undefined;

  constructor(numFreezeStreak: number) {
    super();
    this.numFreezeStreak = numFreezeStreak;
  }
}

export class KestStoreScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableKestStoreScreen,
    private readonly rootStore: Pick<RootStores, "learningInfoStore">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly coinDelegate: CoinDelegate,
    private readonly showLink: (link: string, title: string) => void,
  ) {}

  readonly loadPrice = (): void =>
    this.coinDelegate.fetchCoinHistory({
      onSucceeded: ({ freezePrice }) => this.change({ price: freezePrice }),
    });

  readonly buyFreezeStreak = (): void => {
    if (this.observableScreen.loading) return;
    this.coinDelegate.buyFreezeStreak({
      onBuying: () => this.change({ loading: true }),
      onBuySucceeded: ({ currentGem }) => {
        this.change({ loading: false, numFreezeStreak: currentGem });
        runInAction(() => {
          this.rootStore.learningInfoStore.learningState.frozenGem = currentGem;
        });
        soundEffects.playSoundBuyIn();
        showToast(coinStrings.bought);
      },
      onBuyFailed: () => {
        this.change({ loading: false });
        showToast(coinStrings.notBought);
      },
    });
  };

  readonly clickHelpFreezeStreak = (): void => {
    const isVietnamese = getLanguage() === DisplayLanguage.VI;
    this.showLink(
      get(isVietnamese ? "learnMoreAboutStreakVi" : "learnMoreAboutStreakEn"),
      strings.learnMoreStreak,
    );
  };

  /** A freeze has nothing to protect before there is a streak. */
  readonly showPopup = (): void => {
    const { dialogDelegate } = this;
    dialogDelegate.showCustomDialog({
      title: strings.cantBuyStreakFreezeNow,
      titleFirst: true,
      message: strings.zeroStreakDesc,
      icon: Images.ZERO_STREAK,
      verticalBtn: true,
      buttonList: [
        { text: strings.okGotIt, type: "save", onPress: () => dialogDelegate.dismiss() },
        {
          text: strings.howToEarnAStreak,
          type: "text",
          onPress: () => {
            dialogDelegate.dismiss();
            this.clickHelpFreezeStreak();
          },
        },
      ],
    });
  };

  private change(changes: Partial<Pick<ObservableKestStoreScreen, "loading" | "numFreezeStreak" | "price">>) {
    runInAction(() => Object.assign(this.observableScreen, changes));
  }
}
