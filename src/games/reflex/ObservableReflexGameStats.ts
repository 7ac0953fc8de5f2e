/*
 * Keeps the score and the progress of a reflex game, and is reset in place for a restart.
 */
import { action, observable } from "mobx";

export class ObservableReflexGameStats {
  @observable accessor score: number;
  /** Questions answered so far. */
  @observable accessor indexQuestion: number;
  @observable accessor total: number;

  constructor(score: number, indexQuestion: number, total: number) {
    this.score = score;
    this.indexQuestion = indexQuestion;
    // At least 1, so that a share of the total never divides by zero: 0 becomes 1.
    this.total = Math.max(total, 1);
  }

  @action reset(score: number, indexQuestion: number, total: number): void {
    this.score = score;
    this.indexQuestion = indexQuestion;
    this.total = Math.max(total, 1);
  }
}
