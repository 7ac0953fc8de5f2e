/*
 * Sets the key of the inherited skill game stats to multi.
 */
import { ObservableSkillGameStats } from "./ObservableSkillGameStats";

export class ObservableMultiGameStats extends ObservableSkillGameStats {
  protected readonly game = "multi";
}
