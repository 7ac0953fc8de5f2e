import dayjs from "dayjs";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatNumber } from "@/core/strings/formatNumber";
import { DEFAULT_GOAL_POINT, GOAL_SETTING } from "@/core/tables/goals";
import { levels } from "@/core/tables/levels";
import { type ClockTime, showClockTime } from "@/state/reminders/clockTime";

// Settings as the rows that open them show them.

export const getLevelDisplay = (level: number): string =>
  levels.find(({ id }) => id === level)?.displayName ?? String(level);

/** The points of a day: "1,500 XP". */
export const getGoalSettingDisplay = (goalId: number): string =>
  `${formatNumber(GOAL_SETTING[goalId]?.target.energy ?? DEFAULT_GOAL_POINT)} XP`;

/** "UTC+07:00 Hanoi"; empty for the device's own zone. */
export const getTimezoneDisplay = (timezone: string): string => timezone.replace(/^[^:]*:/, "");

/** "07:30 pm", and "19:30" in other languages. */
export function getReadableTime({ hours, minutes }: ClockTime): string {
  if (getLanguage() !== DisplayLanguage.EN) return showClockTime({ hours, minutes });
  return dayjs().hour(hours).minute(minutes).locale("en").format("hh:mm a");
}
