import type { ClockTime } from "./ClockTime";

/** "8:30 AM": how times of reminders are stored, whatever the language. */
export function formatClockTime({ hours, minutes }: ClockTime): string {
  return `${hours % 12 || 12}:${String(minutes).padStart(2, "0")} ${hours < 12 ? "AM" : "PM"}`;
}
