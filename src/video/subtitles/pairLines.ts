import type { DialogLine } from "@/state/video/VideoRecord";
import type { DualLine } from "./DualLine";

const getOverlap = (first: DialogLine, second: DialogLine) =>
  Math.min(first.cueEnd, second.cueEnd) - Math.max(first.cueStart, second.cueStart);

/**
 * Puts each translated line under the line with which it shares the most time. Tracks are often cut differently:
 * a line may get several translated ones, or none where one translation spans two lines.
 */
export function pairLines(lines: readonly DialogLine[], translated: readonly DialogLine[]): DualLine[] {
  const translations = lines.map((): string[] => []);
  let start = 0;
  for (const other of translated) {
    while (start < lines.length - 1 && lines[start]!.cueEnd <= other.cueStart) start += 1;
    let best = -1;
    let most = 0;
    for (let index = start; index < lines.length && lines[index]!.cueStart < other.cueEnd; index++) {
      const overlap = getOverlap(lines[index]!, other);
      if (overlap > most) [best, most] = [index, overlap];
    }
    translations[best]?.push(other.transcript.trim());
  }
  return lines.map((line, index) => ({ ...line, translation: translations[index]!.join(" ") }));
}
