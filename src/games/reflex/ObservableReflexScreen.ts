/*
 * The model of the reflex screen, which ties together the game state, the statistics, the chosen
 * categories and the result. Its parts are tracked by reference, so replacing one notifies
 * observers, while changes inside a part are up to that part.
 */
import { type IObservableArray, observable, observableRef } from "mobx";
import type { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableReflexGameState } from "./ObservableReflexGameState";
import type { ObservableReflexGameStats } from "./ObservableReflexGameStats";

/** `Result` is the model of what the result view shows. */
export class ObservableReflexScreen<Result extends object> extends ObservableScreen {
  /** Undefined: the whole word book. */
  @observableRef accessor selectedCategoryNames: IObservableArray<string> | undefined;
  @observableRef accessor gameState: ObservableReflexGameState;
  @observableRef accessor gameStats: ObservableReflexGameStats;
  /**
   * A plain flag beside the game state, so resetting that state leaves it as it is.
   */
  @observable accessor noMoreVocabulary: boolean;
  @observableRef accessor result: Result;

  /**
   * The learning timer is the one part that can't be replaced later: it is readonly and not
   * observable itself.
   */
  constructor(
    selectedCategoryNames: IObservableArray<string> | undefined,
    gameState: ObservableReflexGameState,
    gameStats: ObservableReflexGameStats,
    noMoreVocabulary: boolean,
    result: Result,
    readonly observableLearningTimer: ObservableLearningTimer,
  ) {
    super();
    this.selectedCategoryNames = selectedCategoryNames;
    this.gameState = gameState;
    this.gameStats = gameStats;
    this.noMoreVocabulary = noMoreVocabulary;
    this.result = result;
  }
}
