import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import type { UpdateLearningAnswer } from "../service/learningAnswers";
import type { LearningDialogs } from "./LearningDialogs";
import type { LearningStateKeeper } from "./LearningStateKeeper";
import { mergeDailyInfo } from "./mergeDailyInfo";

/** A server that keeps refusing is left alone until the next start or connection. */
const RESEND_DELAYS = [1000, 2000, 4000];

/** Applies what the server answers to the day's record. */
export class LearningAnswerDelegate {
  private resends = 0;

  constructor(
    private readonly keeper: LearningStateKeeper,
    private readonly dialogs: LearningDialogs,
    private readonly send: (record: DailyInfo) => void,
    private readonly fetchInfo: () => void,
  ) {}

  readonly allowResends = (): void => {
    this.resends = 0;
  };

  readonly onAnswer = ({ data }: { data?: UpdateLearningAnswer }): void => {
    if (!data) return;
    const { record, timeServer, error, errorMessage } = data;
    if (!error) {
      this.allowResends();
      // What was learned while the answer was on its way is in the phone's record only.
      const local = record && this.keeper.state.getDailyInfo(record.dayNum);
      this.updateDailyInfoFromServer(local ? mergeDailyInfo(local, record) : record, timeServer);
    } else if (errorMessage === "record_invalid") {
      const merged = this.mergeConflictDIFromClientAndServer(record, timeServer, data.userStats);
      if (merged) this.resend(merged.dayNum);
    } else if (errorMessage === "sign_invalid_detector" || errorMessage === "max_point_get") {
      this.dialogs.showOverPoint(errorMessage === "sign_invalid_detector");
      this.updateDailyInfoFromServer(record, timeServer);
    } else if (errorMessage === "time_invalid" && timeServer) {
      const { keeper } = this;
      keeper.setTime(timeServer);
      const { state } = keeper;
      if (state.dailyInfos.some(({ dayNum }) => dayNum > state.today)) this.fetchInfo();
    }
  };

  /** Takes the day as the server has it. Of days that the phone does not know, only the very first is added. */
  readonly updateDailyInfoFromServer = (record?: DailyInfo, timeServer?: string): void => {
    const { keeper } = this;
    const { state } = keeper;
    if (record) {
      this.takeTotals(record, timeServer);
      if (record.dayNum >= state.localNeedUpdate) keeper.change({ localNeedUpdate: "" });
      if (state.dailyInfos.length === 0) keeper.change({ dailyInfos: [record] });
      else keeper.replaceDay({ ...state.getDailyInfo(record.dayNum), ...record });
    }
    keeper.save();
  };

  /** Gives the merged day, or nothing when the phone has no record of it. */
  readonly mergeConflictDIFromClientAndServer = (
    record?: DailyInfo,
    timeServer?: string,
    userStats?: UpdateLearningAnswer["userStats"],
  ): DailyInfo | undefined => {
    const { keeper } = this;
    if (!record || keeper.state.dailyInfos.length === 0) return undefined;
    this.takeTotals(record, timeServer);
    const local = keeper.state.getDailyInfo(record.dayNum);
    const merged = local && mergeDailyInfo(local, record);
    if (merged) keeper.replaceDay(merged);
    if (userStats) {
      const { input = 0, speak = 0, writing = 0 } = userStats;
      const { inputLearningTime = 0, speakLearningTime = 0, writingLearningTime = 0 } = merged ?? {};
      const today = inputLearningTime + speakLearningTime + writingLearningTime;
      keeper.change({ totalLearningTime: input + speak + writing + today });
    }
    keeper.save();
    return merged;
  };

  private resend(dayNum: string): void {
    const delay = RESEND_DELAYS[this.resends++];
    if (delay === undefined) return;
    const { state } = this.keeper;
    setTimeout(() => {
      const day = state.getDailyInfo(dayNum);
      // The learner may have signed out meanwhile.
      if (day && state === this.keeper.state) this.send(day);
    }, delay);
  }

  private takeTotals(record: DailyInfo, timeServer?: string): void {
    const { dayNum, curStreak = 0, lStreak = 0, totalPoint = 0 } = record;
    const { keeper } = this;
    if (timeServer) keeper.setTime(timeServer);
    // A late answer about an earlier day knows nothing of today's totals.
    if (dayNum >= keeper.state.day) keeper.change({ curStreak, lStreak, totalPoint, day: dayNum });
  }
}
