/** "en" of "en-GB". */
export const getBaseLanguage = (code: string): string => code.toLowerCase().split("-")[0] ?? "";

/**
 * Country and letter case do not count: "en-GB" and "EN" both come down to "en".
 */
export const isSameLanguage = (first: string, second: string): boolean =>
  getBaseLanguage(first) === getBaseLanguage(second);
