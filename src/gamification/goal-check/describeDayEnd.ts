import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { gamificationStrings } from "../gamificationStrings";
import { formatTimeToHour } from "../panels/formatTimeToHour";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/**
 * Everybody's learning day ends at midnight UTC. Says when that is for the learner, and how long it is until then.
 * @param utcOffset of the chosen zone, in hours; without one the device's zone holds
 */
export function describeDayEnd(timeServer: string, utcOffset: number | undefined): string {
  const now = Date.parse(`${timeServer.replace(" ", "T")}Z`) || Date.now();
  const end = (Math.floor(now / DAY) + 1) * DAY;
  const minutes = utcOffset === undefined ? -new Date(end).getTimezoneOffset() : utcOffset * 60;
  const clock = new Intl.DateTimeFormat(getLanguage(), {
    hour: "numeric",
    minute: "2-digit",
    timeZone: "UTC",
  });
  const time = clock.format(end + minutes * MINUTE);
  return formatString(gamificationStrings.dayEnds, time, formatTimeToHour((end - now) / 1000));
}
