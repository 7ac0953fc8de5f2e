import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";

/** A time of day: 0 to 23 and 0 to 59. */
export interface ClockTime {
  hours: number;
  minutes: number;
}

/** Reads "8:30 AM" and "20:05"; undefined for anything else. */
export function parseClockTime(text: string): ClockTime | undefined {
  const [, hourText, minuteText, half] = /^(\d{1,2}):(\d{2})\s*([ap])?m?$/i.exec(text.trim()) ?? [];
  let hours = Number(hourText);
  const minutes = Number(minuteText);
  if (half) hours = (hours % 12) + (half.toLowerCase() === "p" ? 12 : 0);
  return hours < 24 && minutes < 60 ? { hours, minutes } : undefined;
}

const MORNING: ClockTime = { hours: 8, minutes: 30 };

/** When the learner wants to be reminded of the lesson. A text that is no time stands for the morning. */
export const readLessonTime = (text: string): ClockTime => parseClockTime(text) ?? MORNING;

/** "8:30 AM": how times of reminders are stored, whatever the language. */
export function formatClockTime({ hours, minutes }: ClockTime): string {
  return `${hours % 12 || 12}:${String(minutes).padStart(2, "0")} ${hours < 12 ? "AM" : "PM"}`;
}

/** As the learner's language writes a time: "8:30 AM", or "08:30". */
export function showClockTime({ hours, minutes }: ClockTime): string {
  if (getLanguage() === DisplayLanguage.EN) return formatClockTime({ hours, minutes });
  return [hours, minutes].map((value) => String(value).padStart(2, "0")).join(":");
}
