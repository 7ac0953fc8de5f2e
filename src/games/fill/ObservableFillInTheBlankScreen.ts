/*
 * Binds the shared spoken-game screen to the state and stats of the written game, and adds no
 * members of its own.
 */
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import type { ObservableFillInTheBlankGameStats } from "./ObservableFillInTheBlankGameStats";

export class ObservableFillInTheBlankScreen extends ObservableSpokenGameScreen<
  ObservableFillInTheBlankGameState,
  ObservableFillInTheBlankGameStats
> {}
