/*
 * Fixes the stats type of a spoken game screen and leaves the state open, as long as it has a
 * numeric remainingTime.
 */
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { ObservableWordConstructorGameStats } from "./ObservableWordConstructorGameStats";

export class ObservableWordConstructorScreen<
  GameState extends { remainingTime: number },
> extends ObservableSpokenGameScreen<GameState, ObservableWordConstructorGameStats> {}
