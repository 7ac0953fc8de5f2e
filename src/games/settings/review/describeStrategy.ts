/*
 * Explains a review strategy as parts of a note: a bold name, a description and, where the side
 * changes with the level, a list of level ranges. The ranges are kept as tables of texts, and
 * listLevels turns a table into lines.
 */
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { formatString } from "@/core/strings/formatString";
import { getSigns } from "@/core/strings/getSigns";
import { strings } from "@/core/strings/strings";
import type { NotePart } from "../form/SettingNote";

/** The shared text that names each strategy. */
export const strategyNames = {
  [ReviewStrategy.FORWARD]: "Forward",
  [ReviewStrategy.REVERSED]: "Reversed",
  [ReviewStrategy.HALF_AND_HALF]: "Half_and_half",
  [ReviewStrategy.ALTERNATING]: "Alternating",
} as const;

/**
 * The side is a key of the shared strings, so it is translated only when the lines are made.
 */
type Levels = readonly (readonly [levels: string, side: "Forward" | "Reversed"])[];

/**
 * These texts are only shown. Changing them does not change which side is asked at a level.
 */
const halves: Levels = [
  ["0 - 4", "Forward"],
  ["5 - 9", "Reversed"],
];
const turns: Levels = [
  ["0", "Forward"],
  ["1 - 3", "Reversed"],
  ["4 - 6", "Forward"],
  ["7 - 9", "Reversed"],
];

/** A line for each range of levels. */
const listLevels = (ranges: Levels): string =>
  ranges
    .map(([levels, side]) => `\n- ${formatString(strings.Level, levels) + getSigns().colon}${strings[side]}`)
    .join("");

/** Which side of a card is asked, and at which levels. */
export function describeStrategy(strategy: ReviewStrategy): NotePart[] {
  const { colon, space } = getSigns();
  switch (strategy) {
    case ReviewStrategy.FORWARD:
      return [{ bold: strings.Forward + colon }, strings.review_strategy_desc_FORWARD];
    case ReviewStrategy.REVERSED:
      return [{ bold: strings.Reversed + colon }, strings.review_strategy_desc_REVERSED];
    case ReviewStrategy.HALF_AND_HALF:
      return [
        { bold: strings.Half_and_half + space },
        strings.review_strategy_desc_HALF_AND_HALF,
        listLevels(halves),
      ];
    case ReviewStrategy.ALTERNATING:
      return [
        { bold: strings.Alternating + colon },
        strings.review_strategy_desc_HALF_ALTERNATING,
        listLevels(turns),
      ];
    // An unknown strategy gets no explanation, and callers can still show the empty list.
    default:
      return [];
  }
}
