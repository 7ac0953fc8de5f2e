/*
 * Picks one of two translated patterns, depending on whether a full hour is reached.
 */
import { formatString } from "@/core/strings/formatString";
import { gamificationStrings } from "../gamificationStrings";

/** Seconds as "1 h 05 min" or "12 min". */
export function formatTimeToHour(seconds: number): string {
  // Started minutes are dropped: 59 seconds give 0 minutes, and 3,905 give 65, thus 1 hour and
  // "05".
  const minutes = Math.floor(seconds / 60);
  const { hoursMinutes, minutes: onlyMinutes } = gamificationStrings;
  return minutes < 60
    ? formatString(onlyMinutes, minutes)
    : formatString(hoursMinutes, Math.floor(minutes / 60), String(minutes % 60).padStart(2, "0"));
}
