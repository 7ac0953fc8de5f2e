/*
 * Gives the shared game stats this game's name, "fillInTheBlank".
 */
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";

export class ObservableFillInTheBlankGameStats extends ObservableSkillGameStats {
  protected readonly game = "fillInTheBlank";
}
