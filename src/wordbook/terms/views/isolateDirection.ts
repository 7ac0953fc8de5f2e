import { isRightToLeft } from "@/core/text/isRightToLeft";

/** A text for a line that begins with others: its marks stay at their end, also where it is read from the right. */
export const isolateDirection = (text: string): string =>
  isRightToLeft(text) ? `\u2067${text}\u2069` : text;
