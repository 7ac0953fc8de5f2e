import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableLearningInfoStore } from "@/state/learningInfo/ObservableLearningInfoStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { GoalReplay } from "./GoalReplay";
import type { ObservableGoalCheckScreen } from "./ObservableGoalCheckScreen";

export class GoalCheckScreenDelegate {
  private isLeft = false;

  constructor(
    private readonly observableScreen: ObservableGoalCheckScreen,
    private readonly eventBus: EventBus,
    private readonly learningInfoStore: ObservableLearningInfoStore,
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
    const { totalPoint } = this.learningInfoStore.learningState;
    this.navigatorDelegate.push(ScreenName.LEVEL_BADGES_SCREEN, { userPoint: totalPoint });
  };

  /** To the next page that has something to tell, and from the last one back to the game or lesson. */
  readonly goOn = (): void => {
    const { observableScreen } = this;
    this.replay.finish();
    if (observableScreen.pageIndex + 1 >= observableScreen.pages.length) {
      this.leave();
      return;
    }
    runInAction(() => {
      observableScreen.pageIndex += 1;
    });
  };

  readonly leave = (): void => {
    if (this.isLeft) return;
    this.replay.finish();
    this.setGoalLastView();
    this.isLeft = true;
    this.navigatorDelegate.dismissScreen();
    this.onBack?.();
  };
}
