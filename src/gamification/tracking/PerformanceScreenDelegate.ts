import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { getLevelByExp } from "@/core/tables/levelsExp";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { CoinDelegate } from "../coins/CoinDelegate";
import { gamificationStrings } from "../gamificationStrings";
import type { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";
import type { CoinAnswer } from "../service/learningAnswers";
import { checkInTipDays } from "./checkInTipDays";
import type { ObservablePerformanceScreen } from "./ObservablePerformanceScreen";

const TIP_DELAY = 1000;

export class PerformanceScreenDelegate {
  /** The check for the tip has run. */
  private showToday = false;
  private isPaying = false;

  constructor(
    private readonly observableScreen: ObservablePerformanceScreen,
    private readonly rootStore: Pick<RootStores, "userStore" | "learningInfoStore">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly learningInfoDelegate: LearningInfoDelegate,
    private readonly coinDelegate: CoinDelegate,
  ) {}

  readonly refresh = (): void => {
    this.coinDelegate.fetchCoinHistory({ onSucceeded: () => this.startShowTooltip() });
    this.learningInfoDelegate.fetchLearningInfo(() => {
      if (this.observableScreen.isAppeared) void this.updateCoinLevelUp();
    });
  };

  readonly onAppear = (): void => {
    runInAction(() => {
      this.observableScreen.isAppeared = true;
    });
    void this.updateCoinLevelUp();
  };

  readonly onDisappear = (): void =>
    runInAction(() => {
      this.observableScreen.isAppeared = false;
    });

  readonly startShowTooltip = async (): Promise<void> => {
    if (get("hideCheckDailyInPerformance")) return;
    if (this.showToday || this.rootStore.userStore.currentUser?.checkedIn !== false) return;
    this.showToday = true;
    if (await checkInTipDays.isTipDue()) setTimeout(this.showTooltip, TIP_DELAY);
  };

  readonly showTooltip = (): void => this.setTooltip(true);

  readonly justHideTooltip = (): void => this.setTooltip(false);

  readonly hideTooltip = async (): Promise<void> => {
    this.justHideTooltip();
    await checkInTipDays.record();
  };

  readonly goToCheckin = (): void => {
    this.hideTooltip();
    this.navigatorDelegate.push(ScreenName.CHECK_IN_SCREEN);
  };

  readonly goToBadges = (): void => {
    const { totalPoint } = this.rootStore.learningInfoStore.learningState;
    this.navigatorDelegate.push(ScreenName.LEVEL_BADGES_SCREEN, { userPoint: totalPoint });
  };

  readonly explainStudyTime = (): void =>
    this.dialogDelegate.show({
      title: gamificationStrings.aboutStudyTime,
      message: gamificationStrings.studyTimeAbout,
      showCloseButton: true,
      closeOnTouchOutside: true,
    });

  /** Celebrates the levels whose coins the learner has not had yet, in one gift. */
  readonly updateCoinLevelUp = async (): Promise<void> => {
    if (this.isPaying) return;
    this.isPaying = true;
    const keeper = new LearningStateKeeper(this.rootStore);
    const { state } = keeper;
    let coin = 0;
    while (state.paidLevel < getLevelByExp(state.totalPoint).id) {
      const level = state.paidLevel + 1;
      const answer = await new Promise<CoinAnswer | undefined>((resolve) =>
        this.coinDelegate.levelUp({
          level,
          addCoinSucceeded: resolve,
          addCoinFailed: () => resolve(undefined),
        }),
      );
      if (!answer || state !== keeper.state) break;
      coin += answer.point ?? 0;
      keeper.keep({ paidLevel: level });
    }
    this.isPaying = false;
    if (coin <= 0) return;
    const { youAreAwesome, hereIsYourGift } = strings;
    this.dialogDelegate.showGiftLightBox(
      CoinActivity.LEVEL_UP,
      youAreAwesome,
      hereIsYourGift,
      undefined,
      coin,
      true,
    );
  };

  private setTooltip(isVisible: boolean): void {
    runInAction(() => {
      this.observableScreen.toolTipVisible = isVisible;
    });
  }
}
