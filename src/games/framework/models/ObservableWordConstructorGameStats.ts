/*
 * Sets the key of the inherited skill game stats to wordConstructor.
 */
import { ObservableSkillGameStats } from "./ObservableSkillGameStats";

export class ObservableWordConstructorGameStats extends ObservableSkillGameStats {
  protected readonly game = "wordConstructor";
}
