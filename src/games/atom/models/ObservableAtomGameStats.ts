import { observable } from "mobx";

export class ObservableAtomGameStats {
  /** Shown on the nucleus. A term built right brings as many new moves as it has letters. */
  @observable accessor remainingMoves: number;
  @observable accessor score: number;
  /** Terms built right. */
  @observable accessor correctCount: number;

  constructor(remainingMoves: number, score: number, correctCount: number) {
    this.remainingMoves = remainingMoves;
    this.score = score;
    this.correctCount = correctCount;
  }
}
