import type { PageLanguage } from "./types";

/** Phones read out the app in the language of its texts by themselves. */
export const pageLanguage: PageLanguage = { set() {} };
