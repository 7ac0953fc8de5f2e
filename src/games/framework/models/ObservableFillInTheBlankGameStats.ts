/*
 * Sets the key of the inherited skill game stats to fillInTheBlank.
 */
import { ObservableSkillGameStats } from "./ObservableSkillGameStats";

export class ObservableFillInTheBlankGameStats extends ObservableSkillGameStats {
  protected readonly game = "fillInTheBlank";
}
