/*
 * Ties the shared screen model to the match statistics and leaves the type of the game state to
 * the caller.
 */
import { ObservableSkillGameScreen } from "@/exercises/play/ObservableSkillGameScreen";
import type { ObservableMatchGameStats } from "./ObservableMatchGameStats";

export class ObservableMatchScreen<GameState extends object> extends ObservableSkillGameScreen<
  GameState,
  ObservableMatchGameStats
> {}
