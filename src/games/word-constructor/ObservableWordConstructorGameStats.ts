/*
 * Gives the shared skill game stats the fixed game name "wordConstructor".
 */
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";

export class ObservableWordConstructorGameStats extends ObservableSkillGameStats {
  protected readonly game = "wordConstructor";
}
