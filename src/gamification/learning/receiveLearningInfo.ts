import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { isDayReached } from "@/state/learning-info/isDayKept";
import type { DailyInfo, LearningInfo, StreakNews } from "@/state/learning-info/LearningInfo";
import type { ObservableLearningInfoState } from "@/state/learning-info/ObservableLearningInfoState";
import { addDailyInfo, hasUnsentLearning, mergeDailyInfo } from "./mergeDailyInfo";

/** The server takes no records of earlier days. */
const ACCEPTED_DAYS = 7;

/**
 * Joins the server's days with what the phone has learned since it last reached the server. `unsent` are the days
 * that the server must hear of, oldest first. A day that the server would refuse is gone afterwards: one that lies
 * ahead becomes part of today, and one that is too old counts for the total alone.
 * @param goalPoint today's goal, should the day have no record yet
 */
export function receiveLearningInfo<
  Info extends Pick<LearningInfo, "dailyInfos" | "timeServer" | "totalPoint">,
>(info: Info, localDays: readonly DailyInfo[], goalPoint: number): { info: Info; unsent: DailyInfo[] } {
  const today = convertTimeToDate(info.timeServer);
  const firstDay = getIdByLeftDay(today, -ACCEPTED_DAYS);
  const days = new Map(info.dailyInfos.map((day) => [day.dayNum, day]));
  const unsent = new Map<string, DailyInfo>();
  let { totalPoint } = info;
  const getToday = (): DailyInfo => days.get(today) ?? { dayNum: today, goalPoint };
  const keep = (changed: DailyInfo) => {
    const day = { ...changed, totalPoint };
    days.set(day.dayNum, day);
    unsent.set(day.dayNum, day);
  };

  for (const local of [...localDays].sort(byDay)) {
    const server = days.get(local.dayNum) ?? { dayNum: local.dayNum };
    if (!hasUnsentLearning(local, server)) continue;
    totalPoint += Math.max((local.point ?? 0) - (server.point ?? 0), 0);
    if (local.dayNum > today) {
      keep(addDailyInfo(getToday(), local));
    } else if (local.dayNum >= firstDay) {
      const { goalPoint } = isDayReached(server) ? server : local;
      keep(mergeDailyInfo(local, { ...local, ...server, goalPoint }));
    }
  }
  // The server reads the total from its latest day. Points that an earlier try could not deliver are in the phone's.
  totalPoint = Math.max(totalPoint, ...localDays.map((day) => day.totalPoint ?? 0));
  if (totalPoint > info.totalPoint) keep(getToday());

  const dailyInfos = [...days.values()].sort(byDay).reverse();
  return { info: { ...info, totalPoint, dailyInfos }, unsent: [...unsent.values()] };
}

const byDay = (one: DailyInfo, other: DailyInfo) => (one.dayNum < other.dayNum ? -1 : 1);

/** What the days from `since` until yesterday have done to the streak, if anything. */
export function getStreakNews(state: ObservableLearningInfoState, since: string): StreakNews | undefined {
  const { dailyInfos, today, frozenGem, curStreak } = state;
  const kept = state.getKeptDays(today);
  const isNew = (dayNum: string) => since !== "" && dayNum >= since && dayNum < today;
  const isLost = [...kept]
    .map((dayNum) => getIdByLeftDay(dayNum, 1))
    .some((next) => isNew(next) && !kept.has(next));
  if (isLost) return "lost";
  // A day that was learned offline gets its freeze back.
  const used = dailyInfos.filter((day) => isNew(day.dayNum) && day.isFrozen && !isDayReached(day));
  return used.length > 0 ? { numberUseFrozen: used.length, numFrozen: frozenGem, curStreak } : undefined;
}
