/*
 * Answers from values that callers can set, except that a named zone's offset is really computed.
 */
import { readUtcOffset } from "./readUtcOffset";
import type { Locale } from "./types";

const initial = { languages: ["en-US"], country: "US" as string | undefined, utcOffset: 0 };
let current = initial;

export const locale = {
  getLanguages: () => current.languages,
  getCountry: () => current.country,
  getUtcOffset: (time: number, timeZone?: string) =>
    timeZone ? readUtcOffset(time, timeZone) : current.utcOffset,
  set(changes: Partial<typeof initial>) {
    // Builds on `initial`, not `current`: each call drops earlier changes, and `set({})` restores
    // the start.
    current = { ...initial, ...changes };
  },
} satisfies Locale & { set(changes: Partial<typeof initial>): void };
