import { Grade } from "@/core/enums/Grade";

/** The grade of an answer, from its share of the points that the game gives for a first try. */
export function convertPointToStatus(point: number, scorePerWordFirst: number): Grade {
  const share = scorePerWordFirst > 0 ? point / scorePerWordFirst : 0;
  if (share >= 0.9) return Grade.SUPERB;
  if (share >= 0.7) return Grade.GREAT;
  // A second try earns half at most: a term that was failed before does not rise.
  if (share > 0.5) return Grade.GOOD;
  return share >= 0.2 ? Grade.FAIR : Grade.POOR;
}
