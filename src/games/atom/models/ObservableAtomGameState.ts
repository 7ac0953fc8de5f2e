/*
 * Three observable flags of an atom game, all false at first.
 */
import { observable } from "mobx";

export class ObservableAtomGameState {
  @observable accessor gameOver = false;
  @observable accessor waitingForFetching = false;
  @observable accessor showResult = false;
}
