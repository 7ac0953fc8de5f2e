import type { DialogLine } from "@/state/video/VideoRecord";

/** The first and the last line of a clip. */
export interface LineRange {
  start: number;
  end: number;
}

export type Bound = keyof LineRange;

/** Milliseconds. */
const FIRST_LENGTH = 30_000;
const LONGEST = 180_000;

type Lines = readonly Pick<DialogLine, "cueStart" | "cueEnd">[];

const getLength = (lines: Lines, { start, end }: LineRange): number =>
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
export const prepareSub = (lines: Lines): LineRange => ({
  start: 0,
  end: Math.min(Math.max(findEnd(lines, 0, FIRST_LENGTH), 1), Math.max(lines.length - 1, 0)),
});

/** Within the clip only its start moves; elsewhere the clip moves as it is. */
export function setStart(lines: Lines, range: LineRange, index: number): LineRange {
  const isInside = index >= range.start && index <= range.end;
  return { start: index, end: isInside ? range.end : findEnd(lines, index, getLength(lines, range)) };
}

/** Within the clip only its end moves; elsewhere the clip moves as it is. */
export function setEnd(lines: Lines, range: LineRange, index: number): LineRange {
  const isInside = index >= range.start && index <= range.end;
  return { start: isInside ? range.start : findStart(lines, index, getLength(lines, range)), end: index };
}

/** One end is dragged: the other stays, unless it is passed or the clip would become too long. */
export function dragBound(lines: Lines, range: LineRange, bound: Bound, index: number): LineRange {
  if (bound === "start")
    return index > range.end
      ? setStart(lines, range, index)
      : { start: index, end: Math.min(range.end, findEnd(lines, index, LONGEST)) };
  return index < range.start
    ? setEnd(lines, range, index)
    : { start: Math.max(range.start, findStart(lines, index, LONGEST)), end: index };
}

/** The line that begins, or ends, nearest to a time. */
export function findLine(lines: Lines, bound: Bound, time: number): number {
  const distances = lines.map(({ cueStart, cueEnd }) =>
    Math.abs((bound === "start" ? cueStart : cueEnd) - time),
  );
  return Math.max(distances.indexOf(Math.min(...distances)), 0);
}

/** Whole lines of about so much time, around a moment. */
export function getRangeAround(lines: Lines, time: number, length: number): LineRange {
  const end = findEnd(lines, findLine(lines, "start", time - length / 2), length);
  // Near the end of the video, what is missing behind is taken from before.
  return { start: findStart(lines, end, length), end };
}
