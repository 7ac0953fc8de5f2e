import { ObservableGameResult } from "@/exercises/play/ObservableGameResult";

/** The percentages, from lowest to highest, that earn each grade; the first range that fits counts. */
type GradeScale = Readonly<Record<string, readonly [lowest: number, highest: number]>>;

/** A result with a grade, such as that of the quiz and of the reflex game. */
export class ObservableGradedResult extends ObservableGameResult {
  constructor(
    readonly gradeScale: GradeScale,
    correctAttempts?: number,
    incorrectAttempts?: number,
  ) {
    super(correctAttempts, incorrectAttempts);
  }

  /** Null before the first answer. */
  get correctPercentage(): number | null {
    const attempts = this.correctAttempts + this.incorrectAttempts;
    return attempts === 0 ? null : Math.round((this.correctAttempts / attempts) * 100);
  }

  get grade(): string | undefined {
    const percentage = this.correctPercentage;
    if (percentage === null) return undefined;
    const fits = ([lowest, highest]: readonly [number, number]) =>
      percentage >= lowest && percentage <= highest;
    return Object.entries(this.gradeScale).find(([, range]) => fits(range))?.[0];
  }
}
