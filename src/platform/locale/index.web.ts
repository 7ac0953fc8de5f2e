import { readUtcOffset } from "./readUtcOffset";
import type { Locale } from "./types";

const getLanguages = (): string[] =>
  navigator.languages.length > 0 ? [...navigator.languages] : [navigator.language];

// The phones' module also works out how each language writes numbers, for which a browser loads its tables at once.
export const locale = {
  getLanguages,
  getCountry() {
    try {
      const language = new Intl.Locale(getLanguages()[0] ?? "");
      // Many browsers name only the language: "vi". To find out more, they load their tables at once.
      return language.region ?? language.maximize().region;
    } catch {
      return undefined;
    }
  },
  getUtcOffset: (time: number, timeZone?: string) =>
    timeZone ? readUtcOffset(time, timeZone) : 0 - new Date(time).getTimezoneOffset(),
} satisfies Locale;
