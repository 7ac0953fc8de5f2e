/*
 * Binds the spoken game screen to the multi stats and leaves the game state open.
 */
import type { ObservableMultiGameStats } from "./ObservableMultiGameStats";
import { ObservableSpokenGameScreen } from "./ObservableSpokenGameScreen";

export class ObservableMultiScreen<GameState extends object> extends ObservableSpokenGameScreen<
  GameState,
  ObservableMultiGameStats
> {}
