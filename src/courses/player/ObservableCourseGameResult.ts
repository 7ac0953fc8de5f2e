import { computed, observable } from "mobx";

export type GradeScale = Readonly<Record<string, readonly [lowest: number, highest: number]>>;

export class ObservableCourseGameResult {
  /** Both are counted in tests only. */
  @observable accessor correctAttempts: number;
  @observable accessor incorrectAttempts: number;
  /** There are due or new words: in the word book that takes the lesson's, and in any. */
  @observable accessor isReviewWordByCategory = false;
  @observable accessor isReviewWordAll = false;
  /** The learner's rating of the lesson in stars; -1 until there is one. */
  @observable accessor numberRate = -1;

  constructor(
    readonly gradeScale: GradeScale,
    correctAttempts = 0,
    incorrectAttempts = 0,
  ) {
    this.correctAttempts = correctAttempts;
    this.incorrectAttempts = incorrectAttempts;
  }

  @computed get correctPercentage(): number | undefined {
    const attempts = this.correctAttempts + this.incorrectAttempts;
    return attempts === 0 ? undefined : Math.round((this.correctAttempts / attempts) * 100);
  }

  get grade(): string {
    const percentage = this.correctPercentage;
    const found = Object.entries(this.gradeScale).find(
      ([, [lowest, highest]]) => percentage !== undefined && percentage >= lowest && percentage <= highest,
    );
    return found?.[0] ?? "N/A";
  }
}
