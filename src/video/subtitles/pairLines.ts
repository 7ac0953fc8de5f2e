import type { DialogLine } from "@/state/video/VideoRecord";
import { getLineEnd } from "../player/getLineEnd";

/** A subtitle line with its translation. */
export interface DualLine extends DialogLine {
  /** Empty where nobody has translated it, or where its translation stands with another line. */
  translation: string;
  /** All that runs while the line is said, also what began with the line before. */
  heardTranslation: string;
}

/** Of a line's time: what runs for less is the end of the line before, or the start of the next one. */
const MUCH = 0.4;

const cut = (lines: readonly DialogLine[]) =>
  lines.map(({ cueStart, transcript }, index) => ({
    start: cueStart,
    end: getLineEnd(lines, index),
    text: transcript.trim(),
  }));

/**
 * Puts each translated line under the line with which it shares the most time. Tracks are often cut differently:
 * a line may get several translated ones, or one that spans two lines and stands under the other.
 */
export function pairLines(lines: readonly DialogLine[], translated: readonly DialogLine[]): DualLine[] {
  const places = cut(lines);
  const own = lines.map((): string[] => []);
  const running = lines.map((): string[] => []);
  let first = 0;
  for (const other of cut(translated)) {
    while (first < places.length - 1 && places[first]!.end <= other.start) first += 1;
    const shared: [index: number, time: number][] = [];
    for (let index = first; index < places.length && places[index]!.start < other.end; index++) {
      const { start, end } = places[index]!;
      shared.push([index, Math.min(end, other.end) - Math.max(start, other.start)]);
    }
    const most = Math.max(...shared.map(([, time]) => time));
    // Of two lines that are said at once, each gets one.
    const [best] =
      most > 0
        ? shared
            .flatMap(([index, time]) => (time === most ? index : []))
            .sort((a, b) => own[a]!.length - own[b]!.length)
        : [];
    if (best !== undefined) own[best]!.push(other.text);
    for (const [index, time] of shared) {
      const { start, end } = places[index]!;
      if (index === best || (time > 0 && time >= MUCH * (end - start))) running[index]!.push(other.text);
    }
  }
  return lines.map((line, index) => ({
    ...line,
    translation: own[index]!.join(" "),
    heardTranslation: running[index]!.join(" "),
  }));
}
