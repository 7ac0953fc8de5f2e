import type { DialogLine } from "@/state/video/VideoRecord";

/** Milliseconds: files that were written frame by frame miss each other by one. */
const AT_ONCE = 50;

/** The numbers of the lines that begin with the given one: two people speak at once, or a sign is read meanwhile. */
export function findLinesTogether(lines: readonly DialogLine[], index: number): number[] {
  const beginsWithNext = (place: number) => {
    const [line, next] = [lines[place], lines[place + 1]];
    if (!line || !next) return false;
    const { cueStart, cueEnd } = line;
    return next.cueStart === cueStart || next.cueStart < Math.min(cueEnd, cueStart + AT_ONCE);
  };
  let first = index;
  while (beginsWithNext(first - 1)) first -= 1;
  const together = [first];
  while (beginsWithNext(together.at(-1)!)) together.push(together.at(-1)! + 1);
  return together;
}
