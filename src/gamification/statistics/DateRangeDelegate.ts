import dayjs, { type Dayjs } from "dayjs";

/** Start and end, in the device's time. */
type DateRange = [start: Dayjs, end: Dayjs];

const DAY = 86_400_000;
const noon = (date: Dayjs) => date.hour(12).startOf("hour");
const endOfDay = (date: Dayjs) => date.endOf("day").millisecond(0);

/** The ranges of days for which a learner's statistics are shown. */
export class DateRangeDelegate {
  /** Negative when the second day is the earlier one. A change of the clocks makes no difference. */
  getDayBetweenDates(first: Dayjs, second: Dayjs): number {
    return Math.round((noon(second).valueOf() - noon(first).valueOf()) / DAY);
  }

  /** That many days, the last of which is today. */
  createRangeByNumberOfDays(count: number): DateRange {
    const today = dayjs();
    return [today.subtract(count - 1, "day").startOf("day"), endOfDay(today)];
  }

  createRangeByYear(year: number): DateRange {
    const date = dayjs().year(year);
    return [date.startOf("year"), endOfDay(date.endOf("year"))];
  }
}
