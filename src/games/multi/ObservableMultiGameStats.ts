/*
 * Gives the inherited stats of a skill game the name "multi".
 */
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";

export class ObservableMultiGameStats extends ObservableSkillGameStats {
  protected readonly game = "multi";
}
