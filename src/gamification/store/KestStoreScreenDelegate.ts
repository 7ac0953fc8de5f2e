import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { get } from "@/core/config/remoteSettings";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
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
  constructor(private readonly screen: OpenScreen<object, ObservableKestStoreScreen>) {}

  readonly loadPrice = async (): Promise<void> => {
    const history = await this.screen.eventBus.request(ActionType.COIN__GET_HISTORY).catch(() => undefined);
    if (history) this.change({ price: history.freezePrice });
  };

  readonly buyFreezeStreak = async (): Promise<void> => {
    const { eventBus, observableScreen, rootStore } = this.screen;
    if (observableScreen.loading) return;
    this.change({ loading: true });
    const answer = await eventBus.request(ActionType.COIN__BUY_FREEZE_STREAK).catch(() => undefined);
    this.change({ loading: false });
    if (!answer) {
      showToast(coinStrings.notBought);
      return;
    }
    const { currentGem } = answer;
    runInAction(() => {
      observableScreen.numFreezeStreak = currentGem;
      rootStore.learningInfoStore.learningState.frozenGem = currentGem;
    });
    soundEffects.playSoundBuyIn();
    showToast(coinStrings.bought);
  };

  readonly clickHelpFreezeStreak = (): void => {
    const isVietnamese = getLanguage() === DisplayLanguage.VI;
    createShowLink(this.screen.navigatorDelegate)(
      get(isVietnamese ? "learnMoreAboutStreakVi" : "learnMoreAboutStreakEn"),
      strings.learnMoreStreak,
    );
  };

  /** A freeze has nothing to protect before there is a streak. */
  readonly showPopup = (): void => {
    const { dialogDelegate } = this.screen;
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

  private change(changes: Partial<Pick<ObservableKestStoreScreen, "loading" | "price">>) {
    runInAction(() => Object.assign(this.screen.observableScreen, changes));
  }
}
