/*
 * Splits a written time with one pattern, converts the twelve-hour clock and then checks the
 * range.
 */
import type { ClockTime } from "./ClockTime";

/** Reads "8:30 AM" and "20:05"; undefined for anything else. */
export function parseClockTime(text: string): ClockTime | undefined {
  // Without a match the parts are undefined and become NaN, which fails both comparisons at the
  // end.
  const [, hourText, minuteText, half] = /^(\d{1,2}):(\d{2})\s*([ap])?m?$/i.exec(text.trim()) ?? [];
  let hours = Number(hourText);
  const minutes = Number(minuteText);
  // The remainder turns 12 into 0 first: 12:05 AM gives 0, and 12:00 PM gives 0 + 12.
  if (half) hours = (hours % 12) + (half.toLowerCase() === "p" ? 12 : 0);
  return hours < 24 && minutes < 60 ? { hours, minutes } : undefined;
}
