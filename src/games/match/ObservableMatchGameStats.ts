/*
 * Labels the shared skill game statistics as those of match.
 */
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";

export class ObservableMatchGameStats extends ObservableSkillGameStats {
  protected readonly game = "match";
}
