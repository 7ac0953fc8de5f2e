/*
 * Writes the language to the page's root element, in place of the one before.
 */
import type { PageLanguage } from "./types";

export const pageLanguage: PageLanguage = {
  set(code) {
    document.documentElement.lang = code;
  },
};
