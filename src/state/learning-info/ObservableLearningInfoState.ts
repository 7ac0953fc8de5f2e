import { runInAction } from "mobx";
import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { observableRecordOf } from "../observableRecordOf";
import { isDayKept, isDayReached } from "./isDayKept";
import type { DailyInfo, LearningInfo } from "./LearningInfo";

const nothingLearned: LearningInfo = {
  totalPoint: 0,
  timeServer: "",
  localNeedUpdate: "",
  timeLocal: "",
  day: "",
  goal: 0,
  curStreak: 0,
  lStreak: 0,
  totalAddWords: 0,
  totalMasters: 0,
  totalLesson: 0,
  lessonMaster: 0,
  totalLearningTime: 0,
  frozenGem: 0,
  freezeGift: false,
  coin: 0,
  checkInDay: "",
  checkedDay: "",
  streakNews: null,
  paidDay: "",
  unpaidDays: [],
  goalCoin: 0,
  paidLevel: 1,
  isReviewUnpaid: false,
  shortDays: [],
  purchaseId: "",
  dailyInfos: [],
};

/** Points, streaks and days of the signed-in learner. */
export class ObservableLearningInfoState extends observableRecordOf<
  LearningInfo & { checkMatchDay: boolean }
>() {
  constructor(info: Partial<LearningInfo> = {}) {
    super({ ...nothingLearned, ...info, checkMatchDay: false });
  }

  getDailyInfo(day: string): DailyInfo | undefined {
    return this.dailyInfos.find(({ dayNum }) => dayNum === day);
  }

  /** The learner's day, as the server cuts it. */
  get today(): string {
    return convertTimeToDate(this.timeServer);
  }

  getCurDailyInfo(): DailyInfo | undefined {
    return this.getDailyInfo(this.today);
  }

  get getCurDailyInfoProp(): DailyInfo | undefined {
    return this.getCurDailyInfo();
  }

  /** Whether today counts for the streak already. */
  get isGoalReached(): boolean {
    return isDayReached(this.getCurDailyInfo());
  }

  /**
   * The days before this one that carry the streak on. The server has frozen no day since its last check, but will:
   * each missed one after a kept one takes a freeze, as long as there are any. A short day takes none.
   */
  getKeptDays(until: string): ReadonlySet<string> {
    const kept = new Set(this.dailyInfos.filter(isDayKept).map(({ dayNum }) => dayNum));
    const { checkedDay, shortDays } = this;
    let { frozenGem } = this;
    let [day = ""] = [checkedDay, ...shortDays].filter(Boolean).sort();
    for (; day && day < until; day = getIdByLeftDay(day, 1)) {
      if (kept.has(day) || !kept.has(getIdByLeftDay(day, -1))) continue;
      if (shortDays.includes(day)) kept.add(day);
      else if (checkedDay && day >= checkedDay && frozenGem > 0) {
        kept.add(day);
        frozenGem -= 1;
      }
    }
    return kept;
  }

  /** The streak with which a day begins: it goes on from the last day that has reached its goal. */
  getStreakBefore(day: string): number {
    const kept = this.getKeptDays(day);
    let before = getIdByLeftDay(day, -1);
    while (kept.has(before) && !isDayKept(this.getDailyInfo(before))) before = getIdByLeftDay(before, -1);
    return kept.has(before) ? (this.getDailyInfo(before)?.curStreak ?? 0) : 0;
  }

  setTimeServer(time: string): void {
    runInAction(() => {
      const { today } = this;
      this.timeServer = time;
      this.timeLocal = new Date().toISOString();
      // A missed day ends the streak at once, also while there is no server to tell.
      if (this.today !== today && !this.getCurDailyInfo()) this.curStreak = this.getStreakBefore(this.today);
    });
  }
}
