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
  checkedDay: "",
  streakNews: null,
  paidDay: "",
  unpaidDays: [],
  goalCoin: 0,
  paidLevel: 1,
  isReviewUnpaid: false,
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

  /** The server's day. */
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

  /** The streak with which a day begins: it goes on from a day that reached the goal or was kept by a freeze. */
  getStreakBefore(day: string): number {
    const before = this.getDailyInfo(getIdByLeftDay(day, -1));
    return isDayKept(before) ? (before?.curStreak ?? 0) : 0;
  }

  setTimeServer(time: string): void {
    runInAction(() => {
      this.timeServer = time;
      this.timeLocal = new Date().toISOString();
    });
  }
}
