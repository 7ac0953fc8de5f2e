import { removeSpecialCharactersV4 } from "@/core/text/removeSpecialCharacters";
import type { DialogLine } from "@/state/video/VideoRecord";

/** What one of the speakers says at a stretch. */
export interface RolePlayPiece {
  cueStart: number;
  cueEnd: number;
  /** Its lines. */
  transcriptArr: string[];
  word: string;
  /** Its number in the clip, from 0. */
  seq: number;
}

/** A pause of so many milliseconds ends a turn. */
const rolePlayPauseMs = 1000;
/** Only so many pauses count. */
const rolePlayMaxSplits = 30;
/** What a learner can say in one go. */
const rolePlayMaxWords = 25;

type Line = Pick<DialogLine, "transcript" | "cueStart" | "cueEnd">;

/** Cuts a clip into turns at its pauses, and long turns between their lines. */
export function getDataForRolePlay(lines: readonly Line[]): RolePlayPiece[] {
  const cleaned = lines.map((line) => ({ ...line, transcript: removeSpecialCharactersV4(line.transcript) }));
  const splits = cleaned.flatMap(({ cueStart }, index) => {
    const previous = cleaned[index - 1];
    return previous && cueStart - previous.cueEnd >= rolePlayPauseMs ? [index] : [];
  });
  const starts = [0, ...splits.slice(0, rolePlayMaxSplits)];
  return starts
    .flatMap((start, index) => cutTurn(cleaned.slice(start, starts[index + 1])))
    .map((piece, seq) => ({
      cueStart: piece[0]!.cueStart,
      cueEnd: piece.at(-1)!.cueEnd,
      transcriptArr: piece.map(({ transcript }) => transcript),
      word: piece.map(({ transcript }) => transcript).join(" "),
      seq,
    }));
}

function cutTurn(lines: readonly Line[]): Line[][] {
  const pieces: Line[][] = [];
  let piece: Line[] = [];
  let words = 0;
  for (const line of lines) {
    const { length } = line.transcript.split(" ");
    // A line that is too long by itself stays whole.
    if (piece.length > 0 && words + length > rolePlayMaxWords) {
      pieces.push(piece);
      piece = [];
      words = 0;
    }
    piece.push(line);
    words += length;
  }
  return piece.length > 0 ? [...pieces, piece] : pieces;
}
