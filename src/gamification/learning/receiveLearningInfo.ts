import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import type { DailyInfo, LearningInfo } from "@/state/learningInfo/LearningInfo";
import { hasUnsentLearning, mergeDailyInfo } from "./mergeDailyInfo";

/** The server takes no records of earlier days. */
const ACCEPTED_DAYS = 7;

/**
 * Joins the server's days with what the phone has learned since it last reached the server. `unsent` are the days
 * that the server must hear of, oldest first.
 */
export function receiveLearningInfo<
  Info extends Pick<LearningInfo, "dailyInfos" | "timeServer" | "totalPoint">,
>(info: Info, localDays: readonly DailyInfo[]): { info: Info; unsent: DailyInfo[] } {
  const firstDay = getIdByLeftDay(convertTimeToDate(info.timeServer), -ACCEPTED_DAYS);
  const days = new Map(info.dailyInfos.map((day) => [day.dayNum, day]));
  const unsent: DailyInfo[] = [];
  let { totalPoint } = info;
  for (const local of localDays.toSorted(byDay)) {
    const server = days.get(local.dayNum) ?? { dayNum: local.dayNum, goalPoint: local.goalPoint };
    if (local.dayNum < firstDay || !hasUnsentLearning(local, server)) continue;
    const merged = mergeDailyInfo(local, { ...local, ...server });
    totalPoint += (merged.point ?? 0) - (server.point ?? 0);
    const day = { ...merged, totalPoint };
    days.set(day.dayNum, day);
    unsent.push(day);
  }
  const dailyInfos = [...days.values()].sort(byDay).reverse();
  return { info: { ...info, totalPoint, dailyInfos }, unsent };
}

const byDay = (one: DailyInfo, other: DailyInfo) => (one.dayNum < other.dayNum ? -1 : 1);
