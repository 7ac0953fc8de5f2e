import { runInAction } from "mobx";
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
import { checkInTipDays } from "./checkInTipDays";
import type { ObservablePerformanceScreen } from "./ObservablePerformanceScreen";

const TIP_DELAY = 1000;

export class PerformanceScreenDelegate {
  private isTipChecked = false;
  /** Each level is asked for once, at most: the coin service pays it only once anyhow. */
  private rewardedLevel = 1;

  constructor(
    private readonly observableScreen: ObservablePerformanceScreen,
    private readonly rootStore: Pick<RootStores, "userStore" | "learningInfoStore">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly learningInfoDelegate: LearningInfoDelegate,
    private readonly coinDelegate: CoinDelegate,
  ) {}

  readonly refresh = (): void => {
    this.coinDelegate.getCoinHistory({ onSucceeded: () => this.startShowTooltip() });
    this.learningInfoDelegate.getLearningInfo(() => {
      if (this.observableScreen.isAppeared) this.updateCoinLevelUp();
    });
  };

  readonly onAppear = (): void => {
    runInAction(() => {
      this.observableScreen.isAppeared = true;
    });
    this.updateCoinLevelUp();
  };

  readonly onDisappear = (): void =>
    runInAction(() => {
      this.observableScreen.isAppeared = false;
    });

  readonly startShowTooltip = async (): Promise<void> => {
    if (this.isTipChecked || this.rootStore.userStore.currentUser?.checkedIn !== false) return;
    this.isTipChecked = true;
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

  /** Celebrates a level whose coins the learner has not had yet. */
  readonly updateCoinLevelUp = (): void => {
    const level = getLevelByExp(this.rootStore.learningInfoStore.learningState.totalPoint).id;
    if (level <= this.rewardedLevel) return;
    const before = this.rewardedLevel;
    this.rewardedLevel = level;
    this.coinDelegate.levelUp({
      level,
      addCoinSucceeded: ({ point = 0 }) => {
        if (point <= 0) return;
        const { youAreAwesome, hereIsYourGift } = strings;
        this.dialogDelegate.showGiftLightBox(
          CoinActivity.LEVEL_UP,
          youAreAwesome,
          hereIsYourGift,
          undefined,
          point,
          true,
        );
      },
      addCoinFailed: () => {
        this.rewardedLevel = before;
      },
    });
  };

  private setTooltip(isVisible: boolean): void {
    runInAction(() => {
      this.observableScreen.toolTipVisible = isVisible;
    });
  }
}
