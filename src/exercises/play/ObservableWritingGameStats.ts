import { action, observable } from "mobx";

/** How a game with hearts stands. */
export class ObservableWritingGameStats {
  @observable accessor score = 0;
  /** Hearts lost to wrong answers. */
  @observable accessor heart = 0;
  /** Questions answered so far: the game is over when it reaches `total`. */
  @observable accessor indexQuestion = 0;
  /** At least 1, so that it can be divided by. */
  @observable accessor total = 1;

  @action reset(total = 1): void {
    this.score = 0;
    this.heart = 0;
    this.indexQuestion = 0;
    this.total = Math.max(total, 1);
  }
}
