/*
 * Holds the state of the performance page and does the work behind it. A refresh starts two
 * independent requests: the coin history leads to the check-in tip, the learning info to the coins
 * for new levels. Those coins are tried for both on appearing and after loading, so either may
 * come first. The public methods are arrow fields because views and top bars pass them on as bare
 * functions, which would otherwise lose their object.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { get } from "@/core/config/remoteSettings";
import { CoinActivity } from "@/core/enums/CoinActivity";
import type { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getLevelByExp } from "@/core/tables/levelsExp";
import { openActivity } from "@/state/learning-info/openActivity";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { gamificationStrings } from "../gamificationStrings";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";
import { checkInTipDays } from "./checkInTipDays";

export class ObservablePerformanceScreen extends ObservableScreen {
  /** The note that today's coins are waiting. */
  @observable accessor toolTipVisible = false;
  /**
   * True from onAppear to onDisappear; refresh reads it so that data arriving for a hidden page
   * does not start a gift.
   */
  @observable accessor isAppeared = false;
}

const TIP_DELAY = 1000;

export class PerformanceScreenDelegate {
  private readonly learningInfoDelegate: LearningInfoDelegate;
  /** The check for the tip has run. */
  private showToday = false;
  /**
   * Held while level coins are being requested, so that an overlapping call cannot ask for the
   * same level twice.
   */
  private isPaying = false;

  constructor(private readonly screen: OpenScreen<object, ObservablePerformanceScreen>) {
    this.learningInfoDelegate = new LearningInfoDelegate(screen);
  }

  readonly refresh = (): void => {
    const { eventBus, observableScreen } = this.screen;
    // Without an answer the tip waits for the next look.
    eventBus.request(ActionType.COIN__GET_HISTORY).then(this.startShowTooltip, () => {});
    // A falsy result or a hidden page pays nothing now; the levels stay unpaid until a later call
    // finds them.
    void this.learningInfoDelegate.fetchLearningInfo().then((isCurrent) => {
      if (isCurrent && observableScreen.isAppeared) void this.updateCoinLevelUp();
    });
  };

  readonly onAppear = (): void => {
    runInAction(() => {
      this.screen.observableScreen.isAppeared = true;
    });
    void this.updateCoinLevelUp();
  };

  readonly onDisappear = (): void =>
    runInAction(() => {
      this.screen.observableScreen.isAppeared = false;
    });

  readonly startShowTooltip = async (): Promise<void> => {
    if (get("hideCheckDailyInPerformance")) return;
    // Only an explicit false goes on: without a user, or with checkedIn still undefined, the tip
    // is not considered and a later refresh may try again.
    if (this.showToday || this.screen.rootStore.userStore.currentUser?.checkedIn !== false) return;
    // Set before the wait below, so that two refreshes close together cannot both start a timer.
    // It stays set even when no tip is due.
    this.showToday = true;
    if (await checkInTipDays.isTipDue()) setTimeout(this.showTooltip, TIP_DELAY);
  };

  readonly showTooltip = (): void => this.setTooltip(true);

  readonly justHideTooltip = (): void => this.setTooltip(false);

  readonly hideTooltip = async (): Promise<void> => {
    // The tip goes at once, without waiting for storage. The record is made even if no tip was
    // showing, which is how the first day gets noted.
    this.justHideTooltip();
    await checkInTipDays.record();
  };

  readonly goToCheckin = (): void => {
    this.hideTooltip();
    this.screen.navigatorDelegate.push(ScreenName.CHECK_IN_SCREEN);
  };

  readonly goToBadges = (): void => {
    const { totalPoint } = this.screen.rootStore.learningInfoStore.learningState;
    this.screen.navigatorDelegate.push(ScreenName.LEVEL_BADGES_SCREEN, { userPoint: totalPoint });
  };

  /** To what raises that counter of the day. */
  readonly open = (counter: KeyLearningType): void => openActivity(this.screen, counter);

  readonly explainStudyTime = (): void =>
    this.screen.dialogDelegate.show({
      title: gamificationStrings.aboutStudyTime,
      message: gamificationStrings.studyTimeAbout,
      showCloseButton: true,
      closeOnTouchOutside: true,
    });

  /** Celebrates the levels whose coins the learner has not had yet, in one gift. */
  readonly updateCoinLevelUp = async (): Promise<void> => {
    if (this.isPaying) return;
    this.isPaying = true;
    const { eventBus, navigatorDelegate, rootStore } = this.screen;
    const keeper = new LearningStateKeeper(rootStore);
    const { state } = keeper;
    const coinActivity = CoinActivity.LEVEL_UP;
    let coin = 0;
    // Goes up one level per request. From paid level 3 with points for level 5, it asks for 4 and
    // then 5, and the gift shows the sum of both.
    while (state.paidLevel < getLevelByExp(state.totalPoint).id) {
      const level = state.paidLevel + 1;
      const answer = await eventBus
        .request(ActionType.COIN__ADD, { activity: coinActivity, level })
        .catch(() => undefined);
      // A failed request ends the loop, and so does a learning state replaced during the wait,
      // since the answer belongs to the old one. Levels kept before that remain paid, and their
      // coins are still shown.
      if (!answer || state !== keeper.state) break;
      coin += answer.point ?? 0;
      // Kept after each answer rather than at the end, so a later failure does not make a paid
      // level due again; it also moves the loop on.
      keeper.keep({ paidLevel: level });
    }
    this.isPaying = false;
    if (coin <= 0) return;
    const { youAreAwesome: title, hereIsYourGift: description } = strings;
    const gift = { coinActivity, title, description, coin, notCallApi: true };
    navigatorDelegate.showLightBox(ScreenName.GIFT_LIGHT_BOX_SCREEN, gift);
  };

  private setTooltip(isVisible: boolean): void {
    runInAction(() => {
      this.screen.observableScreen.toolTipVisible = isVisible;
    });
  }
}
