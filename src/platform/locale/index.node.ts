import type { Locale } from "./types";

const initial = { languages: ["en-US"], country: "US" as string | undefined, timeZone: "UTC" };
let current = initial;

export const locale = {
  getLanguages: () => current.languages,
  getCountry: () => current.country,
  getTimeZone: () => current.timeZone,
  set(changes: Partial<typeof initial>) {
    current = { ...initial, ...changes };
  },
} satisfies Locale & { set(changes: Partial<typeof initial>): void };
