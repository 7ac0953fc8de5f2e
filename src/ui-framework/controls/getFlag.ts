import { flags } from "@/core/theme/flags";

/** The flag of a country, or the sign for a language that has none. */
export const getFlag = (countryCode: string) =>
  Object.hasOwn(flags, countryCode) ? flags[countryCode as keyof typeof flags] : flags._unknown;
