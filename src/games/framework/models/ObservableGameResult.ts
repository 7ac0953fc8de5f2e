import { action, observable } from "mobx";

/** How often the learner was right, and wrong, in a game: a question counts once, by its first answer. */
export class ObservableGameResult {
  @observable accessor correctAttempts: number;
  @observable accessor incorrectAttempts: number;

  constructor(correctAttempts = 0, incorrectAttempts = 0) {
    this.correctAttempts = correctAttempts;
    this.incorrectAttempts = incorrectAttempts;
  }

  @action reset(): void {
    this.correctAttempts = 0;
    this.incorrectAttempts = 0;
  }
}
