import type { TextItem } from "./pdf";
import { readColumns } from "./readColumns";

type Piece = Pick<TextItem, "str" | "dir" | "hasEOL" | "transform" | "width" | "height">;

const isRightToLeft = ({ dir }: Piece) => dir === "rtl";
const isWord = ({ str }: Piece) => /[\p{L}\p{N}]/u.test(str);
const countLetters = (pieces: readonly Piece[], isCounted: (piece: Piece) => boolean) =>
  pieces.reduce((sum, piece) => sum + (isCounted(piece) ? piece.str.trim().length : 0), 0);

/**
 * The pieces of a page as they are read. A document holds them as they stand, from left to right, often letter by
 * letter: an Arabic line is read from its right end, and the numbers and English words in it from their left.
 */
export function toReadingOrder<Item extends Piece>(pieces: readonly Item[]): Item[] {
  const fromRight = countLetters(pieces, isRightToLeft);
  if (fromRight <= countLetters(pieces, (piece) => !isRightToLeft(piece) && /\p{L}/u.test(piece.str)))
    return readColumns(pieces);
  const ordered: Item[] = [];
  let line: Item[] = [];
  const endLine = () => {
    line.sort((one, other) => other.transform[4] - one.transform[4]);
    for (let start = 0; start < line.length; start++) {
      if (isRightToLeft(line[start]!) || !isWord(line[start]!)) continue;
      const next = line.findIndex((piece, index) => index > start && isRightToLeft(piece));
      const end = line.findLastIndex((piece, index) => (next < 0 || index < next) && isWord(piece)) + 1;
      line.splice(start, end - start, ...line.slice(start, end).reverse());
      start = end;
    }
    ordered.push(...line);
    line = [];
  };
  for (const piece of pieces) {
    if (piece.str) line.push(piece);
    if (!piece.hasEOL) continue;
    endLine();
    // It only tells that the line has ended, and stands where the next one begins.
    if (!piece.str) ordered.push(piece);
  }
  endLine();
  return ordered;
}

/** Documents hold Arabic letters in the form in which they join their neighbours; dictionaries have the letter. */
export const toLetters = (text: string): string =>
  text.replace(/[\ufb1d-\ufdff\ufe70-\ufefc]+/g, (forms) => forms.normalize("NFKC"));
