import { observable } from "mobx";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";

export class ObservableMixGameGameStats extends ObservableSkillGameStats {
  protected readonly game = "mixGame";
  /** The full points of the questions asked so far: each kind has its own. */
  @observable accessor totalMaxPointAll = 0;

  override get totalScore(): number {
    return this.totalMaxPointAll;
  }
}
