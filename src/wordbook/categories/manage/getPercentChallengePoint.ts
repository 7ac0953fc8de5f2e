const FULL = 100;

/** How far a word book's challenge points fill their bar, in percent. */
export const getPercentChallengePoint = (points = 0): number =>
  (Math.min(Math.max(points, 0), FULL) / FULL) * 100;
