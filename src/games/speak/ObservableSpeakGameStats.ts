/*
 * Gives the inherited game stats the game key "speak".
 */
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";

export class ObservableSpeakGameStats extends ObservableSkillGameStats {
  protected readonly game = "speak";
}
