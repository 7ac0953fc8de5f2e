import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { on } from "@/core/events/on";
import type { Observer } from "@/core/observer/Observer";
import { makeSetCourseReview } from "@/core/text/makeCourseReviewIds";
import { reportFailure } from "@/core/utils/reportFailure";
import { lifecycle } from "@/platform/lifecycle";
import { Navigation } from "@/platform/navigation";
import { isDayReached } from "@/state/learning-info/isDayKept";
import type { ObservableUser } from "@/state/user/ObservableUser";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";
import { showGoalGift } from "./showGoalGift";
import { noteFirstStreak, showStreakNews } from "./showStreakNews";

/** The coin service may be slow or out of reach: until it answers, what it said last is shown. */
function followCoins(observer: Observer, keeper: LearningStateKeeper, user: ObservableUser): void {
  const { state } = keeper;
  const wasCheckedIn = () => state.checkInDay !== "" && state.checkInDay === state.today;
  const keep = (changes: Parameters<LearningStateKeeper["keep"]>[0]) => {
    // Signing out empties the state.
    if (state === keeper.state) keeper.keep(changes);
  };
  runInAction(() => {
    user.coin ??= state.coin;
    user.checkedIn ??= wasCheckedIn();
  });
  const keepCheckIn = () => keep({ checkInDay: user.checkedIn ? state.today : "" });
  keepCheckIn();
  keep({ coin: user.coin });
  observer.reaction(
    () => user.coin,
    (coin) => keep({ coin }),
  );
  observer.reaction(() => user.checkedIn, keepCheckIn);
  observer.reaction(
    () => state.today,
    () => {
      user.checkedIn = wasCheckedIn();
    },
  );
}

/** A menu closes before the screen that it leads to opens: the tabs between the two are no pause. */
const PAUSE = 500;
/** The server tells its time in whole seconds: a moment later, the new day has begun for certain. */
const DAY_TURN = 2000;

/**
 * Accompanies the learner through the days for as long as the app runs: it turns the day, follows the chosen goal
 * and has a reached one paid. What there is to tell waits until nothing lies over the tabs.
 */
export class LearningDayDelegate {
  readonly learningInfoDelegate: LearningInfoDelegate;
  private readonly keeper: LearningStateKeeper;
  private subscriptions: (() => void)[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;
  private midnight: ReturnType<typeof setTimeout> | undefined;
  private isDayNew = false;

  constructor(
    private readonly screen: Pick<
      ScreenTools,
      "dialogDelegate" | "eventBus" | "navigatorDelegate" | "observer" | "rootStore"
    >,
  ) {
    this.learningInfoDelegate = new LearningInfoDelegate(screen);
    this.keeper = new LearningStateKeeper(screen.rootStore);
  }

  /** Begins the day, and ends when the learner has been told what became of the streak. */
  async start(): Promise<void> {
    const { learningInfoDelegate } = this;
    const { observer, rootStore } = this.screen;
    const { setStore, networkStore, userStore } = rootStore;
    const user = userStore.existingCurrentUser;
    const isCurrent = await learningInfoDelegate.init(
      setStore.currentSet?.setId,
      makeSetCourseReview(user.userId),
      () => followCoins(observer, this.keeper, user),
    );
    // Nothing may follow once the learner has left: this never ends then, like the request of a closed screen.
    if (!isCurrent) return new Promise(() => {});
    // Who has no network knows why today's record did not come.
    if (networkStore.isConnected) learningInfoDelegate.onShowCheckMatchDayFalse();
    this.watch();
    // The server may answer when the learner is in a lesson already.
    if (Navigation.depth > 0) this.isDayNew = true;
    else await this.showStreakNews();
  }

  stop(): void {
    clearTimeout(this.timer);
    clearTimeout(this.midnight);
    for (const end of this.subscriptions.splice(0)) end();
  }

  private watch(): void {
    const { keeper, learningInfoDelegate } = this;
    const { eventBus, observer, rootStore } = this.screen;
    this.subscriptions = [
      Navigation.subscribe(this.waitForPause),
      lifecycle.subscribe((state) => {
        if (state === "foreground") this.checkDay();
      }),
    ];
    observer.autorun(() => {
      clearTimeout(this.midnight);
      this.midnight = setTimeout(this.checkDay, keeper.clock.dayLeft + DAY_TURN);
    });
    observer.reaction(() => rootStore.userStore.settings.timezone, this.checkDay);
    observer.reaction(() => rootStore.userStore.settings.goalId, learningInfoDelegate.applyGoal);
    observer.reaction(() => keeper.state.checkedDay, this.onNewDay);
    observer.reaction(() => keeper.state.goalCoin, this.waitForPause);
    observer.when(
      () => keeper.state.isGoalReached,
      () => void noteFirstStreak().catch((failure) => reportFailure(failure, "First streak")),
    );
    observer.reaction(() => keeper.state.isGoalReached, this.payGoal);
    observer.reaction(() => keeper.state.localNeedUpdate, this.payGoal);
    eventBus.subscribe(on(ActionType.NETWORK__CONNECTION_CHANGED, this.payGoal));
    this.payGoal();
    this.waitForPause();
  }

  private readonly checkDay = (): void => void this.learningInfoDelegate.checkDay().then(this.payGoal);

  private readonly onNewDay = (checkedDay: string): void => {
    // Signing out empties the state.
    if (!checkedDay) return;
    this.screen.eventBus.publish(createAction(ActionType.COIN__GET_HISTORY));
    this.isDayNew = true;
    this.waitForPause();
  };

  /**
   * The coin service pays a goal that it knows of, once. The claim is kept, for the connection may come back on
   * another day; after a failure the next occasion asks again.
   */
  private readonly payGoal = (): void => {
    const { keeper } = this;
    const { state } = keeper;
    const { isGoalReached, paidDay, today, localNeedUpdate } = state;
    const claims = new Set(
      isGoalReached && paidDay !== today ? [...state.unpaidDays, today] : state.unpaidDays,
    );
    if (claims.size === 0) return;
    // A day that the server would not take is gone, and its claim with it.
    keeper.keep({ unpaidDays: [...claims].filter((day) => isDayReached(state.getDailyInfo(day))) });
    if (localNeedUpdate || !this.screen.rootStore.networkStore.isConnected) return;
    for (const dayNum of state.unpaidDays) void this.claim(dayNum);
  };

  private async claim(dayNum: string): Promise<void> {
    const { keeper } = this;
    const { state } = keeper;
    const answer = await this.screen.eventBus
      .request(ActionType.COIN__ADD, { activity: CoinActivity.GET_STREAK, dayNum })
      .catch(() => undefined);
    if (!answer || state !== keeper.state) return;
    keeper.keep({
      paidDay: dayNum,
      unpaidDays: state.unpaidDays.filter((day) => day !== dayNum),
      goalCoin: state.goalCoin + (answer.point ?? 0),
    });
  }

  private readonly waitForPause = (): void => {
    clearTimeout(this.timer);
    if (this.isDayNew || this.keeper.state.goalCoin > 0) this.timer = setTimeout(this.tell, PAUSE);
  };

  private readonly tell = async (): Promise<void> => {
    if (Navigation.depth > 0) return;
    if (this.isDayNew) {
      this.isDayNew = false;
      await this.showStreakNews();
      this.waitForPause();
    } else showGoalGift(this.screen);
  };

  private showStreakNews(): Promise<void> {
    return showStreakNews(this.learningInfoDelegate, this.keeper, this.screen.navigatorDelegate).catch(
      (failure) => reportFailure(failure, "Streak news"),
    );
  }
}
