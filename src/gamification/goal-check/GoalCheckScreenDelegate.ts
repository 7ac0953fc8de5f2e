import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { findTimezone } from "@/state/settings/timezones";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showGoalGift } from "../day/showGoalGift";
import { gamificationStrings } from "../gamificationStrings";
import { getDayLeft } from "../learning/getDayLeft";
import { getTimeNow } from "../learning/getTimeNow";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";
import { formatTimeToHour } from "../panels/formatTimeToHour";
import type { GoalReplay } from "./GoalReplay";
import type { ObservableGoalCheckScreen } from "./ObservableGoalCheckScreen";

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
