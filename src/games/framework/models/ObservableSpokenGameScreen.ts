import { type IObservableValue, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ObservableSkillGameScreen } from "@/exercises/play/ObservableSkillGameScreen";
import type { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";

type Values<GameState extends object, GameStats extends object> = ConstructorParameters<
  typeof ObservableSkillGameScreen<GameState, GameStats>
>;

/** The screen of a skill game that reads terms aloud and shows videos in which they are spoken. */
export class ObservableSpokenGameScreen<
  GameState extends object,
  GameStats extends object,
> extends ObservableSkillGameScreen<GameState, GameStats> {
  @observableRef accessor wordHunts: ObservableWordHuntState;
  /** ACTIVE while a term is spoken. */
  readonly speakState: IObservableValue<ActivityState> = observable.box(ActivityState.INACTIVE);

  /** Takes the values of `ObservableSkillGameScreen`, with `wordHunts` after the game's state. */
  constructor(
    vocabularyList: Values<GameState, GameStats>[0],
    feedbackListState: Values<GameState, GameStats>[1],
    selectedCategoryNames: Values<GameState, GameStats>[2],
    gameState: GameState,
    wordHunts: ObservableWordHuntState,
    gameStats: GameStats,
    noMoreVocabulary: Values<GameState, GameStats>[5],
    componentId: Values<GameState, GameStats>[6],
    result: Values<GameState, GameStats>[7],
    screenName: Values<GameState, GameStats>[8],
    observableLearningTimer: Values<GameState, GameStats>[9],
    saveState: Values<GameState, GameStats>[10],
    shouldShowAdOrGoogleConsentForm: Values<GameState, GameStats>[11],
    vocabularyStatus?: Values<GameState, GameStats>[12],
  ) {
    super(
      vocabularyList,
      feedbackListState,
      selectedCategoryNames,
      gameState,
      gameStats,
      noMoreVocabulary,
      componentId,
      result,
      screenName,
      observableLearningTimer,
      saveState,
      shouldShowAdOrGoogleConsentForm,
      vocabularyStatus,
    );
    this.wordHunts = wordHunts;
  }
}
