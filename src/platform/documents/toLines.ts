import { findCells } from "./findCells";
import type { TextItem } from "./pdf";
import { toLetters, toReadingOrder } from "./toReadingOrder";

type Piece = Pick<TextItem, "str" | "dir" | "hasEOL" | "transform" | "width" | "height">;

/** From this many heights of its letters on, a line stands apart from the one above it. */
const GAP = 1.8;

/** The lines of a page, with a tab between the cells of a row, and an empty line between paragraphs that stand apart. */
export function toLines(pieces: readonly Piece[]): string {
  const ordered = toReadingOrder(pieces);
  const cells = findCells(ordered);
  let text = "";
  let bottom: number | undefined;
  for (const piece of ordered) {
    const { str, hasEOL, transform, height } = piece;
    if (str.trim()) {
      const top: number = transform[5];
      if (bottom !== undefined && bottom - top > height * GAP) text += "\n";
      bottom = top;
    }
    if (cells.has(piece)) text = text.replace(/ *$/, "\t");
    text += toLetters(str);
    if (hasEOL) text += "\n";
  }
  return text;
}
