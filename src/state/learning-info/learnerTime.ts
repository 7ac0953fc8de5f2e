import { convertTimeToDate } from "@/core/utils/convertTimeToDate";

const MINUTE = 60_000;

/**
 * "2025-01-31 15:05:00+07:00": date and time in a zone that lies so many minutes from universal time, where the
 * learner's days begin and end. Without them it is universal time.
 */
export function writeTime(instant: number, utcOffset?: number): string {
  const time = new Date(instant + (utcOffset ?? 0) * MINUTE).toISOString().slice(0, 19).replace("T", " ");
  if (utcOffset === undefined) return time;
  const distance = new Date(Math.abs(utcOffset) * MINUTE).toISOString().slice(11, 16);
  return `${time}${utcOffset < 0 ? "-" : "+"}${distance}`;
}

/** Undefined for anything that is no time. */
export function readTime(time: string): { instant: number; utcOffset?: number } | undefined {
  const [date, clock = "00:00:00"] = time.split(/[ T]/);
  const universal = Date.parse(`${date}T${clock.slice(0, 8)}Z`);
  if (Number.isNaN(universal)) return undefined;
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)$/.exec(clock) ?? [];
  if (!sign) return { instant: universal };
  const utcOffset = Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes));
  return { instant: universal - utcOffset * MINUTE, utcOffset };
}

/**
 * The learner's time at that moment, which follows `last`. A day that has begun is not taken back: after a journey
 * west the earlier zone goes on until the new one has reached that day, too.
 */
export function continueTime(last: string, instant: number, utcOffset: number): string {
  const day = convertTimeToDate(last);
  const time = writeTime(instant, utcOffset);
  if (convertTimeToDate(time) >= day) return time;
  const earlierZone = writeTime(instant, readTime(last)?.utcOffset ?? 0);
  // A day that no zone has reached comes from a clock that was wrong.
  return convertTimeToDate(earlierZone) >= day ? earlierZone : time;
}
