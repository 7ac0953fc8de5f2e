import { getCalendars, getLocales } from "expo-localization";
import { readUtcOffset } from "./readUtcOffset";
import type { Locale } from "./types";

let firstZone: string | null | undefined;

/** The engine learns of a journey only when the app starts anew, and names no zone without loading its tables. */
function getNewZone(): string | undefined {
  const { timeZone } = getCalendars()[0];
  firstZone ??= timeZone;
  return timeZone && timeZone !== firstZone ? timeZone : undefined;
}

export const locale = {
  getLanguages: () => getLocales().map(({ languageTag }) => languageTag),
  getCountry: () => getLocales()[0].regionCode ?? undefined,
  getUtcOffset(time, timeZone = getNewZone()) {
    return timeZone ? readUtcOffset(time, timeZone) : 0 - new Date(time).getTimezoneOffset();
  },
} satisfies Locale;
