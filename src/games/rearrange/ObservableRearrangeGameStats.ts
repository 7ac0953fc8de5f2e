/*
 * Skill game statistics that name their game as `rearrange`.
 */
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";

export class ObservableRearrangeGameStats extends ObservableSkillGameStats {
  protected readonly game = "rearrange";
}
