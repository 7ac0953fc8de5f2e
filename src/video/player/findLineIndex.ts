import type { DialogLine } from "@/state/video/VideoRecord";

/** The line being said at a time in milliseconds, or said last before it; -1 before the first one. */
export function findLineIndex(lines: readonly DialogLine[], time: number): number {
  let low = 0;
  let high = lines.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (lines[middle]!.cueStart <= time) low = middle + 1;
    else high = middle;
  }
  return low - 1;
}
