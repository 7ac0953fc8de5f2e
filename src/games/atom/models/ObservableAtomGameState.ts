import { observable } from "mobx";

export class ObservableAtomGameState {
  @observable accessor gameOver: boolean;
  @observable accessor waitingForFetching: boolean;
  @observable accessor showResult: boolean;

  constructor(gameOver: boolean, waitingForFetching: boolean, showResult: boolean) {
    this.gameOver = gameOver;
    this.waitingForFetching = waitingForFetching;
    this.showResult = showResult;
  }
}
