import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { gamificationStrings } from "../gamificationStrings";
import { getDayLeft } from "../learning/getDayLeft";
import { formatTimeToHour } from "../panels/formatTimeToHour";

const MINUTE = 60_000;

/**
 * Everybody's learning day ends at midnight UTC. Says when that is for the learner, and how long it is until then.
 * @param utcOffset of the chosen zone, in hours; without one the device's zone holds
 */
export function describeDayEnd(timeServer: string, utcOffset: number | undefined): string {
  const left = getDayLeft(timeServer);
  const end = new Date(Date.now() + left);
  const minutes = utcOffset === undefined ? -end.getTimezoneOffset() : utcOffset * 60;
  const clock = new Intl.DateTimeFormat(getLanguage(), {
    hour: "numeric",
    minute: "2-digit",
    timeZone: "UTC",
  });
  const time = clock.format(minutes * MINUTE);
  return formatString(gamificationStrings.dayEnds, time, formatTimeToHour(left / 1000));
}
