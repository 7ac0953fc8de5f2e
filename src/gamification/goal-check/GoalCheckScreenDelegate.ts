import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { findTimezone } from "@/state/settings/timezones";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { showGoalGift } from "../day/showGoalGift";
import { gamificationStrings } from "../gamificationStrings";
import { getDayLeft, getTimeNow } from "../learning/serverTime";
import { formatTimeToHour } from "../panels/formatTimeToHour";
import { GoalReplay } from "./GoalReplay";

export type GoalPage = "GOAL" | "DAILY_STREAK_COMPLETE" | "LEVEL_UP";

export class ObservableGoalCheckScreen extends ObservableScreen {
  /** In the order in which they are shown; chosen when the screen opens. */
  readonly pages: readonly GoalPage[];
  @observable accessor pageIndex = 0;
  /** Today as far as the replay has come. */
  @observableRef accessor day: Partial<DailyInfo>;

  constructor(pages: readonly GoalPage[], start: Partial<DailyInfo>) {
    super();
    this.pages = pages;
    this.day = start;
  }

  get page(): GoalPage {
    return this.pages[this.pageIndex] ?? "GOAL";
  }
}

const HOUR = 3_600_000;

/** What a clock shows at that moment, in the time zone that is set. */
function showClock(moment: number, timezone: string): string {
  const show = (time: number, timeZone?: string) =>
    new Intl.DateTimeFormat(getLanguage(), { hour: "numeric", minute: "2-digit", timeZone }).format(time);
  // The hours from UTC come first: "7:UTC+07:00 Hanoi". The device's own zone has none.
  const offset = Number.parseFloat(timezone);
  if (Number.isNaN(offset)) return show(moment);
  const rules = findTimezone(timezone)?.code;
  return rules ? show(moment, rules) : show(moment + offset * HOUR, "UTC");
}

/** Everybody's learning day ends at midnight UTC. Says when that is for the learner, and how long it is until then. */
export function describeDayEnd(timeServer: string, timezone: string): string {
  const left = getDayLeft(timeServer);
  const time = showClock(Date.now() + left, timezone);
  return formatString(gamificationStrings.dayEnds, time, formatTimeToHour(left / 1000));
}

export class GoalCheckScreenDelegate {
  private readonly replay: GoalReplay;
  private isLeft = false;

  constructor(private readonly screen: OpenScreen<{ onBack?(): void }, ObservableGoalCheckScreen>) {
    const { observableScreen, rootStore } = screen;
    const today = rootStore.learningInfoStore.learningState.getCurDailyInfo() ?? {};
    this.replay = new GoalReplay(observableScreen, today, getTodayGoal(rootStore)._id);
  }

  readonly start = async (): Promise<void> => {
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
    const { timeServer, timeLocal } = this.screen.rootStore.learningInfoStore.learningState;
    const { timezone } = this.screen.rootStore.userStore.settings;
    this.screen.dialogDelegate.show({
      title: gamificationStrings.whenDayEnds,
      message: describeDayEnd(getTimeNow(timeServer, timeLocal), timezone),
      showCloseButton: true,
      closeOnTouchOutside: true,
    });
  };

  /** To the next page that has something to tell, and from the last one back to the game or lesson. */
  readonly goOn = (): void => {
    this.replay.finish();
    const { page, pageIndex } = this.screen.observableScreen;
    const turn = () => this.turnTo(pageIndex + 1);
    if (page === "DAILY_STREAK_COMPLETE") showGoalGift(this.screen, turn);
    else turn();
  };

  readonly leave = (): void => {
    if (this.isLeft) return;
    this.replay.finish();
    this.setGoalLastView();
    this.isLeft = true;
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.onBack?.();
  };

  private turnTo(pageIndex: number): void {
    if (pageIndex >= this.screen.observableScreen.pages.length) {
      this.leave();
      return;
    }
    runInAction(() => {
      this.screen.observableScreen.pageIndex = pageIndex;
    });
  }
}
