import { runInAction } from "mobx";
import { DEFAULT_GOAL_POINT } from "@/core/tables/goals";
import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { observableRecordOf } from "../observableRecordOf";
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

  getCurDailyInfo(): DailyInfo | undefined {
    return this.getDailyInfo(convertTimeToDate(this.timeServer));
  }

  get getCurDailyInfoProp(): DailyInfo | undefined {
    return this.getCurDailyInfo();
  }

  /** Whether today counts for the streak already. */
  get isGoalReached(): boolean {
    const { point = 0, goalPoint = DEFAULT_GOAL_POINT } = this.getCurDailyInfo() ?? {};
    return point >= goalPoint;
  }

  /** The streak with which a day begins: it goes on from a day that reached the goal or was kept by a freeze. */
  getStreakBefore(day: string, goalPoint: number): number {
    const { point = 0, curStreak = 0, isFrozen } = this.getDailyInfo(getIdByLeftDay(day, -1)) ?? {};
    return isFrozen || point >= goalPoint ? curStreak : 0;
  }

  setTimeServer(time: string): void {
    runInAction(() => {
      this.timeServer = time;
      this.timeLocal = new Date().toISOString();
    });
  }
}
