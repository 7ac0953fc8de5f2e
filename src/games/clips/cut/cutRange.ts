import type { DialogLine } from "@/state/video/VideoRecord";

/** The first and the last line of a clip. */
export interface LineRange {
  start: number;
  end: number;
}

/** Milliseconds. */
const FIRST_LENGTH = 30_000;
const LONGEST = 180_000;

type Lines = readonly Pick<DialogLine, "cueStart" | "cueEnd">[];

export const getLength = (lines: Lines, { start, end }: LineRange): number =>
  (lines[end]?.cueEnd ?? 0) - (lines[start]?.cueStart ?? 0);

/** The last line that still ends within so much time of the first one; the first one itself at the least. */
function findEnd(lines: Lines, start: number, length: number): number {
  let end = start;
  while (end + 1 < lines.length && getLength(lines, { start, end: end + 1 }) <= length) end += 1;
  return end;
}

function findStart(lines: Lines, end: number, length: number): number {
  let start = end;
  while (start > 0 && getLength(lines, { start: start - 1, end }) <= length) start -= 1;
  return start;
}

/** The first half minute, and two lines at the least. */
export const getFirstRange = (lines: Lines): LineRange => ({
  start: 0,
  end: Math.min(Math.max(findEnd(lines, 0, FIRST_LENGTH), 1), Math.max(lines.length - 1, 0)),
});

/** Within the clip only its start moves; elsewhere the clip moves as it is. */
export function moveStart(lines: Lines, range: LineRange, index: number): LineRange {
  const isInside = index >= range.start && index <= range.end;
  return { start: index, end: isInside ? range.end : findEnd(lines, index, getLength(lines, range)) };
}

/** After the start the clip grows or shrinks, up to its longest; before it the clip moves as it is. */
export function moveEnd(lines: Lines, range: LineRange, index: number): LineRange {
  if (index < range.start) return { start: findStart(lines, index, getLength(lines, range)), end: index };
  return { start: range.start, end: Math.min(index, findEnd(lines, range.start, LONGEST)) };
}
