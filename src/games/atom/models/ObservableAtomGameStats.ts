import { observable } from "mobx";

export class ObservableAtomGameStats {
  /** Shown on the nucleus. A term built right brings as many new moves as it has letters. */
  @observable accessor remainingMoves = 10;
  @observable accessor score = 0;
  /** Terms built right. */
  @observable accessor correctCount = 0;
}
