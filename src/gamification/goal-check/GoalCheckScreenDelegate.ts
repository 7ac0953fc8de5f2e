import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { getGoalBonus } from "@/core/tables/goals";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";
import { LearnerClock } from "@/state/learning-info/LearnerClock";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { openActivity } from "@/state/learning-info/openActivity";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { gamificationStrings } from "../gamificationStrings";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";
import { formatTimeToHour } from "../panels/formatTimeToHour";
import { GoalReplay } from "./GoalReplay";
import { getGoalNews } from "./getGoalNews";

export class ObservableGoalCheckScreen extends ObservableScreen {
  /** Today as far as the replay has come. */
  @observableRef accessor day: Partial<DailyInfo> = {};
  /** The points of the last look, from which the replay begins. */
  seenPoint = 0;
  /** Today's goal is reached: another day in a row. */
  @observable accessor hasStreak = false;
  /** What the goal has brought. */
  @observable accessor coin = 0;
  @observable accessor hasLevelUp = false;
  /** The new level has a page of its own, after that of the day. */
  @observable accessor showsLevel = false;
}

const MINUTE = 60_000;

/** When the learning day ends, as the learner's clock shows it, and how long it is until then. */
export function describeDayEnd({ dayLeft, getUtcOffset }: LearnerClock): string {
  const end = Date.now() + dayLeft;
  const time = new Intl.DateTimeFormat(getLanguage(), {
    hour: "numeric",
    minute: "2-digit",
    timeZone: "UTC",
  });
  return formatString(
    gamificationStrings.dayEnds,
    time.format(end + getUtcOffset(end) * MINUTE),
    formatTimeToHour(dayLeft / 1000),
  );
}

export class GoalCheckScreenDelegate {
  private replay: GoalReplay | undefined;
  private isLeft = false;

  constructor(private readonly screen: OpenScreen<{ onBack?(): void }, ObservableGoalCheckScreen>) {
    this.takeNews();
  }

  /** Also when the learner comes back from adding words, which may have reached the goal. */
  readonly start = async (): Promise<void> => {
    const { observableScreen, rootStore } = this.screen;
    this.takeNews();
    const today = rootStore.learningInfoStore.learningState.getCurDailyInfo() ?? {};
    // A reached goal is shown at once, without the way there.
    const bonuses = observableScreen.hasStreak ? [] : getGoalBonus(getTodayGoal(rootStore)._id);
    this.replay?.finish();
    this.replay = new GoalReplay(observableScreen, today, bonuses);
    await this.replay.run();
    this.setGoalLastView();
  };

  /** From here on, only what is reached later is news. */
  readonly setGoalLastView = (): void => {
    if (this.isLeft) return;
    this.screen.eventBus.publish(createAction(ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL));
  };

  readonly navigateToLevelBadgesScreen = (): void => {
    const { totalPoint } = this.screen.rootStore.learningInfoStore.learningState;
    this.screen.navigatorDelegate.push(ScreenName.LEVEL_BADGES_SCREEN, { userPoint: totalPoint });
  };

  readonly faqTimeLeft = (): void => {
    this.screen.dialogDelegate.show({
      title: gamificationStrings.whenDayEnds,
      message: describeDayEnd(new LearnerClock(this.screen.rootStore)),
      showCloseButton: true,
      closeOnTouchOutside: true,
    });
  };

  /** To what raises that counter. The game or lesson does not go on then. */
  readonly open = (counter: KeyLearningType): void => openActivity(this.screen, counter);

  /** To the new level, if there is one, and then back to the game or lesson. */
  readonly goOn = (): void => {
    this.replay?.finish();
    const { observableScreen } = this.screen;
    if (observableScreen.hasLevelUp && !observableScreen.showsLevel)
      runInAction(() => {
        observableScreen.showsLevel = true;
      });
    else this.leave();
  };

  readonly leave = (): void => {
    if (this.isLeft) return;
    this.close();
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.onBack?.();
  };

  /** The screen has gone, in whatever way. */
  readonly close = (): void => {
    if (this.isLeft) return;
    this.replay?.finish();
    this.setGoalLastView();
    this.isLeft = true;
  };

  /** They are told here, and not again when the app is closed with this page in view. */
  readonly takeCoins = (): void => {
    const { observableScreen: model, rootStore } = this.screen;
    const keeper = new LearningStateKeeper(rootStore);
    const { goalCoin } = keeper.state;
    if (!model.hasStreak || goalCoin <= 0) return;
    runInAction(() => {
      model.coin += goalCoin;
    });
    keeper.keep({ goalCoin: 0 });
  };

  private takeNews(): void {
    const { observableScreen: model, rootStore } = this.screen;
    const { hasStreak, hasLevelUp, lastView } = getGoalNews(rootStore.learningInfoStore);
    runInAction(() => {
      model.day = lastView;
      model.seenPoint = lastView.point ?? 0;
      model.hasStreak ||= hasStreak;
      model.hasLevelUp ||= hasLevelUp;
    });
  }
}
