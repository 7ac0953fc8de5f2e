/*
 * Binds the spoken game screen to this game's stats and leaves the state open.
 */
import type { ObservableGameResult } from "./ObservableGameResult";
import { ObservableSpokenGameScreen } from "./ObservableSpokenGameScreen";
import type { ObservableWordConstructorGameStats } from "./ObservableWordConstructorGameStats";

export class ObservableWordConstructorScreen<GameState extends object> extends ObservableSpokenGameScreen<
  GameState,
  ObservableWordConstructorGameStats
> {
  /**
   * The same object as result, so a reset of one shows in both.
   */
  get wordConstructorResult(): ObservableGameResult {
    return this.result;
  }
}
