import { normalizeText } from "./normalizeText";

/** Whether two texts are the same word or phrase. */
export const compareText = (first: string, second: string): boolean =>
  normalizeText(first) === normalizeText(second);
