import type { DialogLine } from "@/state/video/VideoRecord";

/** When a line is over, in milliseconds: lines of some tracks run into each other, and of others two begin at once. */
export function getLineEnd(lines: readonly DialogLine[], index: number): number {
  const { cueStart, cueEnd } = lines[index]!;
  const next = lines[index + 1]?.cueStart ?? cueEnd;
  return next > cueStart ? Math.min(cueEnd, next) : cueEnd;
}
