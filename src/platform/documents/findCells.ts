import type { TextItem } from "./pdf";

type Piece = Pick<TextItem, "str" | "dir" | "hasEOL" | "transform" | "width" | "height">;

/** So many heights lie between two cells; seldom between two words, where a narrow column has straight edges. */
const GAP = 2;
/** And never so many. */
const WIDE_GAP = 6;
/** Cells stand below each other, but a line of text can come between them. */
const NEAR = 2;
/** What stands before a point of a list. */
const LABEL = /^\s*(?:[^\p{L}\d]|[\p{L}\d]{1,3}[.)])\s*$/u;

const getLeft = ({ transform }: Piece): number => transform[4];
const getRight = (piece: Piece) => getLeft(piece) + piece.width;

function getGap(last: Piece, piece: Piece): number {
  // English words in an Arabic line are read in another order than they stand.
  if (piece.dir !== last.dir) return 0;
  return Math.max(getLeft(piece) - getRight(last), getLeft(last) - getRight(piece)) / piece.height;
}

const isBelow = (one: Piece, other: Piece) =>
  Math.min(Math.abs(getLeft(one) - getLeft(other)), Math.abs(getRight(one) - getRight(other))) <
  one.height / 2;

/** The pieces with which the next cell of a table's row begins, and not the next word of a line. */
export function findCells<Item extends Piece>(pieces: readonly Item[]): ReadonlySet<Item> {
  const lines: { piece: Item; gap: number }[][] = [[]];
  let text = "";
  let last: Item | undefined;
  for (const piece of pieces) {
    if (piece.str.trim()) {
      const gap = last ? getGap(last, piece) : 0;
      if (gap > GAP && !LABEL.test(text)) lines.at(-1)!.push({ piece, gap });
      last = piece;
    }
    text += piece.str;
    if (!piece.hasEOL) continue;
    lines.push([]);
    [text, last] = ["", undefined];
  }
  const cells = lines.flatMap((line, index) => {
    const near = lines.slice(Math.max(index - NEAR, 0), index + NEAR + 1).filter((other) => other !== line);
    return line.filter(
      ({ piece, gap }) => gap > WIDE_GAP || near.flat().some((other) => isBelow(piece, other.piece)),
    );
  });
  return new Set(cells.map(({ piece }) => piece));
}
