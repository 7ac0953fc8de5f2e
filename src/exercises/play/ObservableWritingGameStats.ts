import { action, observable } from "mobx";

/** How a game with hearts stands. */
export class ObservableWritingGameStats {
  @observable accessor score: number;
  /** Hearts lost to wrong answers. */
  @observable accessor heart: number;
  /** Questions answered so far: the game is over when it reaches `total`. */
  @observable accessor indexQuestion: number;
  @observable accessor total: number;

  constructor(score: number, heart: number, indexQuestion: number, total: number) {
    this.score = score;
    this.heart = heart;
    this.indexQuestion = indexQuestion;
    this.total = Math.max(total, 1);
  }

  @action reset(score: number, heart: number, indexQuestion: number, total: number): void {
    this.score = score;
    this.heart = heart;
    this.indexQuestion = indexQuestion;
    this.total = Math.max(total, 1);
  }
}
