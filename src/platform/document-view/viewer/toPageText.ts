import type { TextItem } from "pdfjs-serverless";

type Piece = Pick<TextItem, "str" | "hasEOL" | "transform" | "height">;

/** From this many heights of its letters on, a line stands apart from the one above it. */
const GAP = 1.8;
const UNSPACED = /[\p{Script=Han}\u3000-\u30ff\uff00-\uffef]$/u;

/** The text of a page in paragraphs, and where each of its pieces stands in that text. */
export function toPageText(pieces: readonly Piece[]) {
  const ranges: { start: number; end: number }[] = [];
  let text = "";
  let last: { piece: Piece; range: { end: number } } | undefined;
  let isNewLine = false;
  for (const piece of pieces) {
    const hasLetters = piece.str.trim() !== "";
    if (hasLetters && isNewLine && last) {
      const { transform, height } = last.piece;
      const isApart = transform[5] - piece.transform[5] > piece.height * GAP;
      const isInSentence = /^\p{Ll}/u.test(piece.str);
      if (isInSentence && /\p{Ll}-$/u.test(text.slice(-2))) {
        text = text.slice(0, -1);
        last.range.end--;
      } else if (!isInSentence && (isApart || height > piece.height * 1.15)) text += "\n";
      else if (!UNSPACED.test(text.slice(-1))) text += " ";
    }
    const range = { start: text.length, end: text.length + piece.str.length };
    ranges.push(range);
    text += piece.str;
    if (hasLetters) [last, isNewLine] = [{ piece, range }, false];
    isNewLine ||= piece.hasEOL;
  }
  return { text, ranges };
}
