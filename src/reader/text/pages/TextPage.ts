import type { TextRange } from "@/core/text/TextRange";

/** A line as it was laid out, without the line break behind it. */
export interface TextLineRange extends TextRange {
  /** Its paragraph is written from right to left, and begins at the right margin. */
  isRightToLeft?: boolean;
}

/** A page of a text that was laid out. The offsets are those in the whole text. */
export interface TextPage extends TextRange {
  lines: readonly TextLineRange[];
}
