import { action, observable } from "mobx";

/** How often the learner was right, and wrong, in a game. Its rules say whether later tries count. */
export class ObservableGameResult {
  @observable accessor correctAttempts: number;
  @observable accessor incorrectAttempts: number;

  /** Questions whose first answer was right. */
  @observable accessor rightAtFirstTry = 0;

  constructor(correctAttempts = 0, incorrectAttempts = 0) {
    this.correctAttempts = correctAttempts;
    this.incorrectAttempts = incorrectAttempts;
  }

  @action reset(): void {
    this.correctAttempts = 0;
    this.incorrectAttempts = 0;
    this.rightAtFirstTry = 0;
  }
}
