import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { get } from "@/core/config/remoteSettings";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";
import type { DailyInfo, UsedFreezes } from "@/state/learning-info/LearningInfo";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { LearningInfoAnswer } from "../service/learningAnswers";
import { addToDay, type LearningItem } from "./addToDay";
import { getAllowedPoint, isPlausible } from "./getAllowedPoint";
import { LearningAnswerDelegate } from "./LearningAnswerDelegate";
import { LearningDialogs } from "./LearningDialogs";
import { LearningStateKeeper } from "./LearningStateKeeper";
import { getStreakNews, receiveLearningInfo } from "./receiveLearningInfo";
import { apiGetTimeServer } from "./serverTime";
import { type LearnedWordStatistics, WordStatisticsDelegate } from "./WordStatisticsDelegate";

/**
 * The one door through which learning reaches the day's record. Every screen that records activity has an instance
 * of its own; all work on the one learning state.
 */
export class LearningInfoDelegate {
  /** Study time, in seconds, that goes into the record with the next update. */
  temInput = 0;
  temSpeak = 0;
  temWriting = 0;
  private readonly keeper: LearningStateKeeper;
  private readonly dialogs: LearningDialogs;
  private readonly answers: LearningAnswerDelegate;
  private readonly words: WordStatisticsDelegate;

  constructor(private readonly screen: Pick<ScreenTools, "dialogDelegate" | "eventBus" | "rootStore">) {
    const { dialogDelegate, eventBus, rootStore } = screen;
    this.keeper = new LearningStateKeeper(rootStore);
    this.dialogs = new LearningDialogs(dialogDelegate);
    this.answers = new LearningAnswerDelegate(
      this.keeper,
      this.dialogs,
      this.updateLearningDailyInfo,
      this.fetchLearningInfo,
    );
    this.words = new WordStatisticsDelegate(eventBus, this.keeper, rootStore, (value) => {
      this.updateDailyInfo([{ key: KeyLearningType.numWords, value }], { replaces: true });
    });
  }

  private get state() {
    return this.keeper.state;
  }

  /**
   * Starts the day, once for each run of the app: what it subscribes to lasts as long as the screen. `onLoaded` runs
   * when the device's own record is there. Ends with the server's, as `fetchLearningInfo` does.
   */
  readonly init = async (
    setId: string | undefined,
    setIdCourse: string,
    onLoaded?: () => void,
  ): Promise<boolean> => {
    this.words.follow(setId, setIdCourse);
    this.screen.eventBus.subscribe(
      group(
        on(ActionType.LEARNING__UPDATE_LEARNING_SUCCEEDED, this.answers.onAnswer),
        on(ActionType.NETWORK__CONNECTION_CHANGED, ({ isConnected }) => {
          if (!isConnected) return;
          this.answers.allowResends();
          // What was learned without a connection is waiting.
          void (this.state.localNeedUpdate ? this.fetchLearningInfo() : this.checkDay());
        }),
        // Whichever screen adds them: of all instances, only the one that starts the day listens.
        on(ActionType.VOCABULARY__ADD_SUCCEEDED, ({ isNew }) => {
          if (isNew) this.countWords(1);
        }),
        on(ActionType.VOCABULARY__ADD_MULTIPLE_SUCCEEDED, (answer) =>
          this.countWords(answer.vocabularyList.length),
        ),
      ),
    );
    // Before the first check has answered, nothing speaks against a connection.
    const isOffline = this.screen.rootStore.networkStore.isConnected === false;
    await this.loadLocalAndSetLearningState(isOffline);
    onLoaded?.();
    return isOffline || this.fetchLearningInfo();
  };

  /** Moves on to the server's time, and takes the server's state when another day has begun. */
  readonly checkDay = async (): Promise<void> => {
    const { keeper, state } = this;
    const { networkStore } = this.screen.rootStore;
    await keeper.load();
    const time = networkStore.isConnected ? await apiGetTimeServer(keeper.clock.utcOffset) : "";
    if (state !== this.state) return;
    keeper.setTime(time || undefined);
    if (networkStore.isConnected && !this.isDayChecked) await this.fetchLearningInfo();
  };

  /** Adds to today's record, or replaces its values. A local-only change reaches the server with a later one. */
  readonly updateDailyInfo = async (
    items: readonly LearningItem[],
    { replaces = false, isLocalOnly = false } = {},
  ): Promise<void> => {
    const { keeper, state } = this;
    await this.checkDay();
    // What somebody learned before signing out is not the next learner's.
    if (state !== this.state) return;

    const { today } = state;
    const goal = getTodayGoal(this.screen.rootStore);
    const studyTime = this.getStudyTime();
    const start = addStudyTime(this.getDay(today), studyTime);
    const { day, hasBonus, ...totals } = addToDay({ today: start, totals: state, goal, items, replaces });
    if (!this.checkMatchPointInDay(day)) {
      this.showOverPoint(false);
      return;
    }
    this.clearStudyTime();
    runInAction(() => {
      keeper.change({
        ...totals,
        localNeedUpdate: today,
        curStreak: day.curStreak ?? 0,
        goal: goal.target.energy,
        day: today,
        totalLearningTime: state.totalLearningTime + sum(studyTime),
      });
      if (state.getDailyInfo(today)) keeper.replaceDay(day);
      else keeper.change({ dailyInfos: [day, ...state.dailyInfos] });
    });
    keeper.save();
    const isSent = !isLocalOnly || hasBonus || get("forceSaveDailyToServer");
    // The total of an unchecked day may hold points that the check would add once more.
    if (this.screen.rootStore.networkStore.isConnected && isSent && this.isDayChecked)
      this.updateLearningDailyInfo(day);
  };

  /** Brings a newly chosen goal into today's record. */
  readonly applyGoal = async (): Promise<void> => {
    const day = this.state.getCurDailyInfo();
    if (day && day.goalPoint !== getTodayGoal(this.screen.rootStore).target.energy)
      await this.updateDailyInfo([]);
  };

  readonly updateDailyInfoType = (key: KeyLearningType, value: number): Promise<void> =>
    this.updateDailyInfo([{ key, value }]);

  readonly updateLearningDailyInfo = (record: DailyInfo): void => {
    this.screen.eventBus.publish(createAction(ActionType.LEARNING__UPDATE_LEARNING, { data: record }));
  };

  /** Whether the day's points can have been earned with what was done. */
  checkMatchPointInDay(record?: DailyInfo): boolean {
    if (!record || isPlausible(record)) return true;
    const { point = 0, numLessions, numGames } = record;
    const maxPoint = getAllowedPoint(record);
    const event = { source: "all", point, maxPoint, numLessions, numGames };
    RemoteLogger.logEvent("kest_game_not_match_point", event);
    return false;
  }

  /** Tells that the day can bring no more: of time, or of points. */
  showOverPoint(isTime: boolean): void {
    this.dialogs.showOverPoint(isTime);
  }

  /** Tells that today's record could not be had from the server, if so. */
  readonly onShowCheckMatchDayFalse = (): void => {
    const { isTokenExpired } = this.screen.rootStore.globalVarStore.data;
    if (isTokenExpired || this.state.checkMatchDay || !get("checkMatchDay")) return;
    this.dialogs.showMissingDay(async () => {
      if ((await this.fetchLearningInfo()) && get("checkForceMatchDay")) this.onShowCheckMatchDayFalse();
    });
  };

  /**
   * Takes the server's state, and tells the server of the days that it does not know yet. False when the screen has
   * closed or the learner has signed out meanwhile.
   */
  readonly fetchLearningInfo = async (): Promise<boolean> => {
    const { state } = this;
    await this.keeper.load();
    const answer = await this.requestInfo();
    if (state !== this.state) return false;
    runInAction(() => {
      if (answer) {
        this.takeLearningInfo(answer.info);
      } else {
        this.keeper.change({ checkMatchDay: false });
        this.takeFirstView();
      }
    });
    return !this.screen.eventBus.isClosed;
  };

  /**
   * The day goes on by the learner's clock, so that yesterday's points are not taken for today's. `isLatest`: nothing
   * newer follows from the server.
   */
  readonly loadLocalAndSetLearningState = async (isLatest = true): Promise<void> => {
    await this.keeper.load();
    this.keeper.setTime();
    if (isLatest) this.takeFirstView();
  };

  checkYesterdayStreak(day: string): number {
    return this.state.getStreakBefore(day);
  }

  /** Whether a streak has ended, and the learner has not been told. */
  readonly checkShowLostStreak = async (): Promise<boolean> => this.state.streakNews === "lost";

  readonly checkUseFrozenStreak = async (): Promise<UsedFreezes | undefined> => {
    const { streakNews } = this.state;
    return streakNews && streakNews !== "lost" ? streakNews : undefined;
  };

  /** Whether today has reached its goal. */
  readonly checkCompleteStreak = (): boolean => this.state.isGoalReached;

  readonly updateStatistic = (statistics: LearnedWordStatistics): Promise<void> =>
    this.words.updateStatistic(statistics);

  readonly updateCompletedProfile = (): void => {
    void saveUserSettings(this.screen.eventBus, { [UserExtraDataName.USER_COMPLETED_PROFILE]: true });
  };

  /** Takes the freeze that every learner gets for nothing, and how many there are now. */
  readonly updateFreezeGift = async (): Promise<void> => {
    const answer = await this.screen.eventBus
      .request(ActionType.LEARNING__UPDATE_FREE_GIFT)
      .catch(() => undefined);
    if (!answer || answer.data.error) return;
    const { userStats: { frozenGem = 0, freezeGift = false } = {}, timeServer } = answer.data;
    runInAction(() => {
      if (timeServer) this.keeper.setTime(timeServer);
      this.keeper.change({ frozenGem, freezeGift });
    });
    this.keeper.save();
  };

  /** Takes how many freezes there are now. Answers whether the server has told. */
  readonly refreshFreezes = async (): Promise<boolean> => {
    const { keeper, state } = this;
    await keeper.load();
    const answer = await this.requestInfo();
    if (!answer || state !== this.state) return false;
    keeper.keep({ frozenGem: answer.info.frozenGem });
    return true;
  };

  private requestInfo() {
    // Without an answer, yesterday's record must not pass for today's. And a day that was cut short meanwhile must be
    // told before the server spends a freeze on it.
    this.keeper.setTime();
    const { shortDays } = this.state;
    return (
      this.screen.eventBus
        // The points of a game that is closed meanwhile wait for this answer.
        .request(ActionType.LEARNING__GET_INFO, { shortDays }, { outlivesScreen: true })
        .catch(() => undefined)
    );
  }

  private countWords(count: number): void {
    const word = [KeyLearningType.dWords, KeyLearningType.numWords].map((key) => ({ key, value: 1 }));
    if (count > 0) this.updateDailyInfo(Array(count).fill(word).flat(), { isLocalOnly: true });
  }

  /** Whether the server's state has been taken today, and no day lies ahead because a clock was wrong. */
  private get isDayChecked(): boolean {
    const { checkedDay, today, dailyInfos } = this.state;
    return checkedDay === today && dailyInfos.every(({ dayNum }) => dayNum <= today);
  }

  private takeLearningInfo(answer: LearningInfoAnswer): void {
    const { keeper, state } = this;
    const { checkedDay, localNeedUpdate } = state;
    keeper.setTime(answer.timeServer);
    const { today } = state;
    const goalPoint = getTodayGoal(this.screen.rootStore).target.energy;
    const { info, unsent } = receiveLearningInfo(answer, state.dailyInfos, goalPoint);
    const lastUnsent = unsent.at(-1)?.dayNum ?? "";
    keeper.change({ ...info, checkMatchDay: true, checkedDay: today, localNeedUpdate: lastUnsent });
    // The phone's unsent days may have kept a streak that the server takes for lost.
    const streak = this.checkYesterdayStreak(today) + (this.checkCompleteStreak() ? 1 : 0);
    const curStreak = Math.max(info.curStreak, streak);
    keeper.change({ curStreak });
    const day = state.getDailyInfo(today);
    if (day) keeper.replaceDay({ ...day, curStreak });
    keeper.keep({ streakNews: getStreakNews(state, checkedDay) ?? state.streakNews });
    void this.sendDays(unsent.map(({ dayNum }) => dayNum));
    this.takeFirstView();
    // The goal may have been chosen without a connection.
    if (localNeedUpdate === today) void this.applyGoal();
  }

  /** One after the other: a later day's total holds the earlier ones, and must not arrive without them. */
  private async sendDays(dayNums: readonly string[]): Promise<void> {
    const { state } = this;
    // The server gives back what it has spent on a day that was learned after all.
    const isFreezeBack = dayNums.some((day) => state.getDailyInfo(day)?.isFrozen);
    try {
      for (const dayNum of dayNums) {
        const data = state.getDailyInfo(dayNum);
        if (!data || state !== this.state) return;
        await this.screen.eventBus.request(
          ActionType.LEARNING__UPDATE_LEARNING,
          { data },
          { outlivesScreen: true },
        );
      }
      if (isFreezeBack) await this.refreshFreezes();
    } catch {
      // They stay on the phone for the next start or connection.
    }
  }

  /** Goals and levels are celebrated from here on: what was reached before the app was opened is no news. */
  private takeFirstView(): void {
    const { dailyInfoLastView, totalPointLastView } = this.screen.rootStore.learningInfoStore;
    if (dailyInfoLastView || totalPointLastView) return;
    this.screen.eventBus.publish(createAction(ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL));
  }

  /** The day's record, with whatever it lacks. */
  private getDay(dayNum: string): DailyInfo {
    const { totalPoint, totalLearningTime, lStreak } = this.state;
    const curStreak = this.checkYesterdayStreak(dayNum);
    const start = { dayNum, point: 0, totalPoint, totalLearningTime, curStreak, lStreak };
    return { ...start, ...this.state.getDailyInfo(dayNum) };
  }

  private getStudyTime(): StudyTime {
    const { temInput, temSpeak, temWriting } = this;
    return { inputLearningTime: temInput, speakLearningTime: temSpeak, writingLearningTime: temWriting };
  }

  private clearStudyTime(): void {
    this.temInput = 0;
    this.temSpeak = 0;
    this.temWriting = 0;
  }
}

type StudyTime = Record<"inputLearningTime" | "speakLearningTime" | "writingLearningTime", number>;

const sum = (time: StudyTime): number => Object.values(time).reduce((total, part) => total + part, 0);

function addStudyTime(day: DailyInfo, time: StudyTime): DailyInfo {
  const grown = { ...day };
  for (const kind of Object.keys(time) as (keyof StudyTime)[])
    if (time[kind] > 0) grown[kind] = (day[kind] ?? 0) + time[kind];
  return grown;
}
