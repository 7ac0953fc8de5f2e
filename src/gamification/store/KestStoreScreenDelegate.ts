import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { get } from "@/core/config/remoteSettings";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { on } from "@/core/events/on";
import { isRefused } from "@/core/request/getStatus";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { random } from "@/platform/random";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { coinStrings } from "../coins/coinStrings";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";

export class ObservableKestStoreScreen extends ObservableScreen {
  /** A purchase is under way. */
  @observable accessor loading = false;
  /** What a freeze costs; unknown until the coin service has told. */
  @observable accessor price: number | undefined;
}

export class KestStoreScreenDelegate {
  private readonly keeper: LearningStateKeeper;
  private readonly learningInfoDelegate: LearningInfoDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableKestStoreScreen>) {
    this.keeper = new LearningStateKeeper(screen.rootStore);
    this.learningInfoDelegate = new LearningInfoDelegate(screen);
  }

  /** Shows what the learner has, now and when the connection is back. */
  readonly start = async (): Promise<void> => {
    const { eventBus, observableScreen } = this.screen;
    // A purchase that was asked for here stays open meanwhile: whoever was told to try again doesn't pay twice.
    eventBus.subscribe(on(ActionType.NETWORK__CONNECTION_CHANGED, () => void this.load()));
    // On a later visit the learner sees first what has become of it.
    if ((await this.load()) && !observableScreen.loading) this.keeper.keep({ purchaseId: "" });
  };

  readonly buyFreezeStreak = async (): Promise<void> => {
    const { keeper } = this;
    const { eventBus, observableScreen } = this.screen;
    if (observableScreen.loading) return;
    this.change({ loading: true });
    const { frozenGem, purchaseId = "" } = keeper.state;
    // Whoever tries again, as no answer came, asks for the same purchase.
    keeper.keep({ purchaseId: purchaseId || random.uuid() });
    try {
      const { currentGem } = await eventBus.request(ActionType.COIN__BUY_FREEZE_STREAK, {
        purchaseId: keeper.state.purchaseId,
      });
      this.finish(currentGem);
    } catch (caught) {
      if (isRefused(toFailure(caught).error)) this.finish();
      else if (!(await this.load())) showToast(coinStrings.outcomeUnknown);
      // The answer was lost, but the freeze is there.
      else if (keeper.state.frozenGem > frozenGem) this.finish(keeper.state.frozenGem);
      else showToast(coinStrings.notBought);
    }
    this.change({ loading: false });
  };

  /** Without freezes, the purchase was refused. */
  private finish(frozenGem?: number): void {
    this.keeper.keep({ purchaseId: "", ...(frozenGem !== undefined && { frozenGem }) });
    if (frozenGem !== undefined) soundEffects.playSoundBuyIn();
    showToast(frozenGem === undefined ? coinStrings.notBought : coinStrings.bought);
  }

  /** Asks for the price, the coins and the freezes. Answers whether all could be had. */
  private async load(): Promise<boolean> {
    const [history, hasFreezes] = await Promise.all([
      this.screen.eventBus.request(ActionType.COIN__GET_HISTORY).catch(() => undefined),
      this.learningInfoDelegate.refreshFreezes(),
    ]);
    if (history) this.change({ price: history.freezePrice });
    return history !== undefined && hasFreezes;
  }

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
