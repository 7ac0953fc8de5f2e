/*
 * Fixes the game name "mixGame" for the framework's skill game stats.
 */
import { ObservableSkillGameStats } from "../framework/models/ObservableSkillGameStats";

export class ObservableMixGameStats extends ObservableSkillGameStats {
  protected readonly game = "mixGame";
}
