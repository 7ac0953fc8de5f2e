/*
 * Binds the skill game screen to the match stats and leaves the game state open.
 */
import type { ObservableMatchGameStats } from "./ObservableMatchGameStats";
import { ObservableSkillGameScreen } from "./ObservableSkillGameScreen";

export class ObservableMatchScreen<GameState extends object> extends ObservableSkillGameScreen<
  GameState,
  ObservableMatchGameStats
> {}
