/*
 * Ties the spoken game screen to this game's stats, while the state stays open as long as it has a
 * remainingTime.
 */
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { ObservableMultiGameStats } from "./ObservableMultiGameStats";

export class ObservableMultiScreen<
  GameState extends { remainingTime: number },
> extends ObservableSpokenGameScreen<GameState, ObservableMultiGameStats> {}
