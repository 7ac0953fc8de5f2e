import type { TextRange } from "../selection/TextRange";

/** A page of a text that was laid out. The offsets are those in the whole text. */
export interface TextPage extends TextRange {
  lines: readonly TextRange[];
}
