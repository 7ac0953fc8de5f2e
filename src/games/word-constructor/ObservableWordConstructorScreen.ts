import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { ObservableWordConstructorGameStats } from "./ObservableWordConstructorGameStats";

export class ObservableWordConstructorScreen<GameState extends object> extends ObservableSpokenGameScreen<
  GameState,
  ObservableWordConstructorGameStats
> {}
