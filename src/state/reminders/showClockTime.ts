/*
 * Turns an hour and a minute into text for display, choosing the form by the app's current
 * language anew at each call.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import type { ClockTime } from "./ClockTime";
import { formatClockTime } from "./formatClockTime";

/** As the learner's language writes a time: "8:30 AM", or "08:30". */
export function showClockTime({ hours, minutes }: ClockTime): string {
  if (getLanguage() === DisplayLanguage.EN) return formatClockTime({ hours, minutes });
  // Padding turns 8 and 5 into "08:05".
  return [hours, minutes].map((value) => String(value).padStart(2, "0")).join(":");
}
