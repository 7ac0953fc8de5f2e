import type { Locale } from "./types";

const getLanguages = (): string[] =>
  navigator.languages.length > 0 ? [...navigator.languages] : [navigator.language];

// The phones' module also works out how each language writes numbers, for which a browser loads its tables at once.
export const locale = {
  getLanguages,
  getCountry() {
    try {
      // Many browsers name only the language: "vi".
      return new Intl.Locale(getLanguages()[0] ?? "").maximize().region;
    } catch {
      return undefined;
    }
  },
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
} satisfies Locale;
