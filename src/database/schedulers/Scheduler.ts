/*
 * Does the arithmetic of reviews without knowing about terms or skills. A grade moves a level, a
 * level gives a waiting time in hours, and that time added to a start date gives the next review,
 * as a date or as text. It holds no state, but the text depends on the current clock.
 */
import { Grade } from "@/core/enums/Grade";
import { timeFromNow } from "./timeFromNow";

const HOUR = 3_600_000;

/**
 * The two low grades divide, the others add. Halves round up, so level 2 falls to 1 with POOR
 * (0.5), while level 1 falls to 0 (0.25).
 */
const changeLevel = (level: number, grade: Grade): number => {
  switch (grade) {
    case Grade.POOR:
      return Math.round(level / 4);
    case Grade.FAIR:
      return Math.round(level / 2);
    case Grade.GOOD:
      return level + 1;
    case Grade.GREAT:
      return level + 2;
    case Grade.SUPERB:
      return level + 3;
    default:
      throw new Error(`Missing case for ${grade}`);
  }
};

const toSeconds = (date: Date): number => Math.floor(date.getTime() / 1000);

/** The rules that all skills share: how feedback moves a level, and how long a level waits for its next review. */
export class Scheduler {
  calculateNextLevel(level: number, grade: Grade, maxLevel: number): number {
    const next = changeLevel(level, grade);
    if (next < 0) throw new Error("Level cannot be smaller than 0");
    // The cap applies after the grade: level 9 with SUPERB makes 12, which becomes 10 if that is
    // the highest level.
    return Math.min(next, maxLevel);
  }

  calculateNetLevelChange(level: number, grade: Grade, maxLevel: number): number {
    return this.calculateNextLevel(level, grade, maxLevel) - level;
  }

  /**
   * Level 0 is due at once. From level 1 on the wait doubles: an interval of 24 gives 24, 48 and
   * 96 hours for levels 1 to 3.
   */
  calculateWaitingHours(initialInterval: number, level: number): number {
    return level === 0 ? 0 : initialInterval * 2 ** (level - 1);
  }

  calculateWaitingHoursInRange(
    initialInterval: number,
    [first, last]: readonly [number, number],
  ): [level: number, waitingHours: number][] {
    // Both ends are included, so `[0, 3]` gives four pairs.
    return Array.from({ length: last - first + 1 }, (_, index) => {
      const level = first + index;
      return [level, this.calculateWaitingHours(initialInterval, level)];
    });
  }

  calculateReviewTime(initialInterval: number, level: number, startDate: Date): Date {
    const wait = Math.round(this.calculateWaitingHours(initialInterval, level) * HOUR);
    return new Date(startDate.getTime() + wait);
  }

  calculateReviewTimeFromNow(
    initialInterval: number,
    level: number,
    startDate: Date,
    isShortForm?: boolean,
    withoutSuffix?: boolean,
  ): string {
    const reviewTime = this.calculateReviewTime(initialInterval, level, startDate);
    // Compared in whole seconds, so a review due later within the current second already counts as
    // "now".
    if (toSeconds(reviewTime) <= toSeconds(new Date())) return "now";
    return timeFromNow(reviewTime, isShortForm, withoutSuffix);
  }
}
