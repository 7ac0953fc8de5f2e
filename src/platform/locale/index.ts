import { getCalendars, getLocales } from "expo-localization";
import type { Locale } from "./types";

export const locale = {
  getLanguages: () => getLocales().map(({ languageTag }) => languageTag),
  getCountry: () => getLocales()[0].regionCode ?? undefined,
  getTimeZone: () => getCalendars()[0].timeZone ?? "UTC",
} satisfies Locale;
