import { getOwn } from "../http/getOwn";
import type { Piece } from "./Piece";

/** "This book" and "this is". */
const demonstratives: Record<string, string> = { này: "đây", đó: "đó" };

/** Words further off have no say in where a word stands. */
const LOOK_AHEAD = 10;

/** Puts English word order right: what describes a noun follows it, and "is" is not said before an adjective. */
export function arrangeVietnamese(pieces: Piece[]): Piece[] {
  const arranged: Piece[] = [];
  let describing: Piece[] = [];
  for (const [index, piece] of pieces.entries()) {
    const following = pieces.slice(index + 1, index + 1 + LOOK_AHEAD);
    const isBeforeNoun = following.find(({ kind }) => kind !== "adjective")?.kind === "noun";
    const isBeforeAdjective = following.find(({ kind }) => kind !== "adverb")?.kind === "adjective";
    if (piece.text === "là" && isBeforeAdjective && !isBeforeNoun) continue;
    const describes =
      (piece.kind === "adjective" && !isQuantity(piece)) ||
      piece.text.startsWith("của ") ||
      Object.hasOwn(demonstratives, piece.text);
    if (describes && isBeforeNoun) {
      describing.unshift(piece);
      continue;
    }
    const standsAlone = following[0]?.text === "là" ? getOwn(demonstratives, piece.text) : undefined;
    arranged.push(standsAlone ? { ...piece, text: standsAlone } : piece);
    if (piece.kind === "noun") {
      arranged.push(...describing);
      describing = [];
    }
  }
  return [...arranged, ...describing];
}

/** "Many books" keeps its order. */
const isQuantity = ({ text }: Piece) =>
  ["nhiều", "nhiều hơn", "hầu hết", "ít", "tất cả", "mỗi", "một vài", "bất kỳ", "không có"].includes(text);
