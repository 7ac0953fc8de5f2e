import type { DialogLine } from "@/state/video/VideoRecord";
import { findLinesTogether } from "./findLinesTogether";

/** Milliseconds, for files that know only when a line begins. */
const USUAL_TIME = 4000;

/** When a line is over, in milliseconds: lines of some tracks run into each other, and of others two begin at once. */
export function getLineEnd(lines: readonly DialogLine[], index: number): number {
  const { cueStart, cueEnd } = lines[index]!;
  const end = cueEnd > cueStart ? cueEnd : cueStart + USUAL_TIME;
  const next = lines[findLinesTogether(lines, index).at(-1)! + 1];
  return Math.min(end, next?.cueStart ?? end);
}
