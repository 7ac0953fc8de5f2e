import type { DialogLine } from "@/state/video/VideoRecord";

const SENTENCE_END = /[.!?…。！？]["'”’)\]]*\s*$/;
/** Automatic tracks have no full stops at all. */
const MOST_NEIGHBOURS = 2;

/** The line with those before and after it that belong to the same sentence. */
export function findSpokenSentence(lines: readonly DialogLine[], index: number): string {
  const runsOn = (at: number) => at + 1 < lines.length && !SENTENCE_END.test(lines[at]?.transcript ?? ".");
  let first = index;
  let last = index;
  while (index - first < MOST_NEIGHBOURS && runsOn(first - 1)) first -= 1;
  while (last - index < MOST_NEIGHBOURS && runsOn(last)) last += 1;
  return lines
    .slice(first, last + 1)
    .map(({ transcript }) => transcript)
    .join(" ");
}
