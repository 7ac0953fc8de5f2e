import {
  type IObservableArray,
  type IObservableValue,
  type ObservableMap,
  observable,
  observableRef,
} from "mobx";
import type { ActivityState } from "@/core/enums/ActivityState";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableFeedbackListState } from "./ObservableFeedbackListState";
import type { ObservableGameResult } from "./ObservableGameResult";

/**
 * The screen of a game that reviews a skill. `GameState` is the model of what runs: each game has its own.
 * A game's own name for its result is another name of `result`.
 */
export class ObservableSkillGameScreen<
  GameState extends object,
  GameStats extends object,
> extends ObservableScreen {
  /** Undefined: the whole word book. */
  @observableRef accessor selectedCategoryNames: IObservableArray<string> | undefined;
  @observableRef accessor gameState: GameState;
  @observableRef accessor gameStats: GameStats;
  /** The last fetch said that there are no more terms. */
  @observable accessor noMoreVocabulary: boolean;
  @observableRef accessor result: ObservableGameResult;
  /** What there is to review with the game's skill; undefined until it has been counted. */
  @observableRef accessor counts: DueAndNew | undefined;

  /**
   * @param vocabularyList the terms of the game, by id
   * @param saveState of the result: ACTIVE while it is saved, then INACTIVE or ERROR
   * @param shouldShowAdOrGoogleConsentForm one of the two is due after the game
   * @param vocabularyStatus of the terms to fetch; absent: active and starred ones
   */
  constructor(
    readonly vocabularyList: ObservableMap<string, SavedTerm>,
    readonly feedbackListState: ObservableFeedbackListState,
    selectedCategoryNames: IObservableArray<string> | undefined,
    gameState: GameState,
    gameStats: GameStats,
    noMoreVocabulary: boolean,
    componentId: string,
    result: ObservableGameResult,
    screenName: ScreenName,
    readonly observableLearningTimer: ObservableLearningTimer,
    readonly saveState: IObservableValue<ActivityState>,
    readonly shouldShowAdOrGoogleConsentForm: IObservableValue<boolean>,
    readonly vocabularyStatus?: VocabularyStatus,
  ) {
    super(componentId, screenName);
    this.selectedCategoryNames = selectedCategoryNames;
    this.gameState = gameState;
    this.gameStats = gameStats;
    this.noMoreVocabulary = noMoreVocabulary;
    this.result = result;
  }
}
