/*
 * Turns the bounds of a length row, in minutes, into text for people.
 */
import { formatString } from "@/core/strings/formatString";
import type { constants } from "@/core/tables/constants";
import { browsingStrings } from "../browsingStrings";

/** Names a row of `durList`. */
export function describeLength(row: (typeof constants.durList)[number]): string {
  // A row without arr has no bounds; [20] leaves only to undefined, and [0, 5] reads as up to 5.
  const [from, to]: readonly number[] = "arr" in row ? row.arr : [];
  if (from === undefined) return browsingStrings.anyLength;
  if (to === undefined) return formatString(browsingStrings.longer, from);
  return from === 0
    ? formatString(browsingStrings.upTo, to)
    : formatString(browsingStrings.between, from, to);
}
