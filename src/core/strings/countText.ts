import { formatNumber } from "./formatNumber";
import { formatString } from "./formatString";

/** Fills a counted text, which comes in two forms; `one` serves 1 alone. */
export const countText = (count: number, one: string, many: string, ...more: (string | number)[]): string =>
  formatString(count === 1 ? one : many, formatNumber(count), ...more);
