import type { TextItem } from "./pdf";
import { toLetters, toReadingOrder } from "./toReadingOrder";

type Piece = Pick<TextItem, "str" | "dir" | "hasEOL" | "transform" | "width" | "height">;

/** From this many heights of its letters on, a line stands apart from the one above it. */
const GAP = 1.8;

/** The lines of a page, with an empty one between paragraphs that stand apart. */
export function toLines(pieces: readonly Piece[]): string {
  let text = "";
  let bottom: number | undefined;
  for (const { str, hasEOL, transform, height } of toReadingOrder(pieces)) {
    if (str.trim()) {
      const top: number = transform[5];
      if (bottom !== undefined && bottom - top > height * GAP) text += "\n";
      bottom = top;
    }
    text += toLetters(str);
    if (hasEOL) text += "\n";
  }
  return text;
}
