import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showGoalGift } from "../day/showGoalGift";
import { gamificationStrings } from "../gamificationStrings";
import { getTimeNow } from "../learning/getTimeNow";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";
import { describeDayEnd } from "./describeDayEnd";
import type { GoalReplay } from "./GoalReplay";
import type { ObservableGoalCheckScreen } from "./ObservableGoalCheckScreen";

export class GoalCheckScreenDelegate {
  private isLeft = false;

  constructor(
    private readonly observableScreen: ObservableGoalCheckScreen,
    private readonly eventBus: EventBus,
    private readonly rootStore: Pick<RootStores, "learningInfoStore" | "userStore">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly replay: GoalReplay,
    private readonly onBack?: () => void,
  ) {}

  readonly start = async (): Promise<void> => {
    await this.replay.run();
    this.setGoalLastView();
  };

  /** From here on, only what is reached later is news. */
  readonly setGoalLastView = (): void => {
    if (this.isLeft) return;
    this.eventBus.publish(createAction(ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL));
  };

  readonly navigateToLevelBadgesScreen = (): void => {
    const { totalPoint } = this.rootStore.learningInfoStore.learningState;
    this.navigatorDelegate.push(ScreenName.LEVEL_BADGES_SCREEN, { userPoint: totalPoint });
  };

  readonly faqTimeLeft = (): void => {
    const { timeServer, timeLocal } = this.rootStore.learningInfoStore.learningState;
    const { timezone } = this.rootStore.userStore.settings;
    this.dialogDelegate.show({
      title: gamificationStrings.whenDayEnds,
      message: describeDayEnd(getTimeNow(timeServer, timeLocal), timezone),
      showCloseButton: true,
      closeOnTouchOutside: true,
    });
  };

  /** To the next page that has something to tell, and from the last one back to the game or lesson. */
  readonly goOn = (): void => {
    this.replay.finish();
    const { page, pageIndex } = this.observableScreen;
    const turn = () => this.turnTo(pageIndex + 1);
    if (page === "DAILY_STREAK_COMPLETE")
      showGoalGift(new LearningStateKeeper(this.rootStore), this.dialogDelegate, turn);
    else turn();
  };

  readonly leave = (): void => {
    if (this.isLeft) return;
    this.replay.finish();
    this.setGoalLastView();
    this.isLeft = true;
    this.navigatorDelegate.dismissScreen();
    this.onBack?.();
  };

  private turnTo(pageIndex: number): void {
    if (pageIndex >= this.observableScreen.pages.length) {
      this.leave();
      return;
    }
    runInAction(() => {
      this.observableScreen.pageIndex = pageIndex;
    });
  }
}
