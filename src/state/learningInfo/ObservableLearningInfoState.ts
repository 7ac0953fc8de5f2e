import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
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

  setTimeServer(time: string): void {
    this.timeServer = time;
  }
}
