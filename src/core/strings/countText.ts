import { formatNumber } from "./formatNumber";
import { formatString } from "./formatString";

/** Fills a counted text, which comes in two forms: `one` serves up to 1, `many` all above. */
export const countText = (count: number, one: string, many: string, ...more: (string | number)[]): string =>
  formatString(count > 1 ? many : one, formatNumber(count), ...more);
