/*
 * Sets the key of the inherited skill game stats to match.
 */
import { ObservableSkillGameStats } from "./ObservableSkillGameStats";

export class ObservableMatchGameStats extends ObservableSkillGameStats {
  protected readonly game = "match";
}
