/*
 * Brings the pieces into reading order, then appends them one by one, deciding before each whether
 * a line break, a space or nothing goes in between. The range of a piece is noted as its letters
 * are added, so text and ranges must change together.
 */
import { findCells } from "../../documents/findCells";
import { getLineSpace } from "../../documents/getLineSpace";
import type { TextItem } from "../../documents/pdf";
import { toLetters, toReadingOrder } from "../../documents/toReadingOrder";

type Piece = Pick<TextItem, "str" | "dir" | "hasEOL" | "transform" | "width" | "height">;

/** From this many heights of its letters on, a line stands apart from the one above it. */
const GAP = 1.8;

/** The text of a page in paragraphs, and where each of its pieces stands in that text. */
export function toPageText(pieces: readonly Piece[]) {
  const ordered = toReadingOrder(pieces);
  const cells = findCells(ordered);
  const ranges = new Map<Piece, { start: number; end: number }>();
  let text = "";
  let last: { piece: Piece; range: { end: number } } | undefined;
  let isNewLine = false;
  let isRow = false;
  for (const piece of ordered) {
    const hasLetters = piece.str.trim() !== "";
    if (cells.has(piece)) {
      text += "\n";
      isRow = true;
    } else if (hasLetters && isNewLine && last) {
      const { transform, height } = last.piece;
      const isApart = transform[5] - piece.transform[5] > piece.height * GAP;
      const isInSentence = /^\p{Ll}/u.test(piece.str);
      // Still set from the line before: what follows a table's row never joins its last cell.
      if (isRow) text += "\n";
      else if (isInSentence && /\p{Ll}-$/u.test(text.slice(-2))) {
        // "fisher-" and "men" become "fishermen". The range of the first half gives up the hyphen
        // as well, or it would reach into the second.
        text = text.slice(0, -1);
        last.range.end--;
      } else if (!isInSentence && (isApart || height > piece.height * 1.15)) text += "\n";
      else text += getLineSpace(text, piece.str.trimStart());
      isRow = false;
    }
    const letters = toLetters(piece.str);
    const range = { start: text.length, end: text.length + letters.length };
    ranges.set(piece, range);
    text += letters;
    // Blank pieces get a range but are not remembered, so distances are measured from the last
    // piece with letters.
    if (hasLetters) [last, isNewLine] = [{ piece, range }, false];
    isNewLine ||= piece.hasEOL;
  }
  const nowhere = { start: 0, end: 0 };
  // In the order of the input, not of reading; a piece that was not placed gets an empty range.
  return { text, ranges: pieces.map((piece) => ranges.get(piece) ?? nowhere) };
}
