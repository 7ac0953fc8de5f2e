import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { findTimezone } from "@/state/settings/timezones";
import { gamificationStrings } from "../gamificationStrings";
import { getDayLeft } from "../learning/getDayLeft";
import { formatTimeToHour } from "../panels/formatTimeToHour";

const HOUR = 3_600_000;

/** What a clock shows at that moment, in the time zone that is set. */
function showClock(moment: number, timezone: string): string {
  const show = (time: number, timeZone?: string) =>
    new Intl.DateTimeFormat(getLanguage(), { hour: "numeric", minute: "2-digit", timeZone }).format(time);
  // The hours from UTC come first: "7:UTC+07:00 Hanoi". The device's own zone has none.
  const offset = Number.parseFloat(timezone);
  if (Number.isNaN(offset)) return show(moment);
  const rules = findTimezone(timezone)?.code;
  return rules ? show(moment, rules) : show(moment + offset * HOUR, "UTC");
}

/** Everybody's learning day ends at midnight UTC. Says when that is for the learner, and how long it is until then. */
export function describeDayEnd(timeServer: string, timezone: string): string {
  const left = getDayLeft(timeServer);
  const time = showClock(Date.now() + left, timezone);
  return formatString(gamificationStrings.dayEnds, time, formatTimeToHour(left / 1000));
}
