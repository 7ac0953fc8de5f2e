import { action, observable } from "mobx";

/** What counts in one play of a lesson. */
export class ObservableCourseGameGameStats {
  /** With the bonus. */
  @observable accessor score = 0;
  @observable accessor bonus = 0;
  /** The hearts used: only tests have any. */
  @observable accessor heart = 0;
  /** How many steps the lesson's progress has: a question is one, but for flash cards, which are one each. */
  @observable accessor total = 1;
  @observable accessor totalQuestion = 1;
  /** The questions passed. */
  @observable accessor indexQuestion = 0;
  /** The steps done. */
  @observable accessor indexProgress = 0;

  /** A new play; what is not given is 0. */
  @action reset(start: Partial<ObservableCourseGameGameStats> = {}): void {
    const { score = 0, bonus = 0, heart = 0, indexQuestion = 0, indexProgress = 0 } = start;
    Object.assign(this, { score, bonus, heart, indexQuestion, indexProgress });
    // Shares are taken of both.
    this.total = Math.max(start.total ?? 0, 1);
    this.totalQuestion = Math.max(start.totalQuestion ?? 0, 1);
  }
}
