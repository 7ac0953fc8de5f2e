import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { readTime } from "@/state/learning-info/learnerTime";

const MINUTE = 60_000;
/** Older days have been settled. */
const DAYS = 7;
/** Nobody knows when the learner moved: a journey may have shortened the day before it was noticed, and its neighbours. */
const DAYS_OF_JOURNEY = 2;

/**
 * The days from one time to a later one that may have had less than 24 hours: around a journey east or the choice of
 * an eastern zone, and when summer time begins.
 */
export function findShortDays(
  lastTime: string,
  time: string,
  getUtcOffset: (instant: number) => number,
): string[] {
  const last = readTime(lastTime);
  const { utcOffset } = readTime(time) ?? {};
  // Days in universal time have 24 hours each.
  if (!last || utcOffset === undefined) return [];
  const lastDay = convertTimeToDate(lastTime);
  const today = convertTimeToDate(time);
  if (lastDay === today && last.utcOffset === utcOffset) return [];
  // A service may have a zone of its own: then days are its days, wherever the learner is.
  const { utcOffset: lastOffset = 0 } = last;
  const hasMovedEast = utcOffset > lastOffset && getUtcOffset(last.instant) > lastOffset;
  const getOffsetBefore = (day: string) =>
    getUtcOffset(Date.parse(`${day}T00:00:00Z`) - (utcOffset + 1) * MINUTE);
  return Array.from({ length: DAYS + 1 }, (_, index) => getIdByLeftDay(today, index - DAYS)).filter(
    (day) =>
      day >= lastDay &&
      (hasMovedEast
        ? day >= getIdByLeftDay(today, -DAYS_OF_JOURNEY)
        : getOffsetBefore(getIdByLeftDay(day, 1)) > getOffsetBefore(day)),
  );
}
