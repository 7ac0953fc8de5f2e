import { observable, observableRef } from "mobx";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { skillTable } from "@/state/terms/skillTable";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableGameResult } from "./ObservableGameResult";
import { ObservableGradeListState } from "./ObservableGradeListState";
import type { SkillGameRules } from "./SkillGameRules";

interface Values<GameState, GameStats> {
  rules: SkillGameRules;
  gameState: GameState;
  gameStats: GameStats;
  /** Left out for the whole word book. */
  selectedCategoryNames?: readonly string[];
}

/**
 * The screen of a game that reviews a skill. `GameState` is the model of what runs: each game has its own.
 * A game's own name for its result is another name of `result`.
 */
export class ObservableSkillGameScreen<
  GameState extends { remainingTime: number },
  GameStats extends object,
> extends ObservableScreen {
  readonly gameState: GameState;
  readonly gameStats: GameStats;
  readonly observableLearningTimer: ObservableLearningTimer;
  @observableRef accessor selectedCategoryNames: readonly string[] | undefined;
  /** The terms of the game, by id. */
  readonly vocabularyList = observable.map<string, SavedTerm>(undefined, { deep: false });
  readonly gradeListState = new ObservableGradeListState(observable.map());
  readonly result = new ObservableGameResult();
  /** Of the result: ACTIVE while it is saved, then INACTIVE or ERROR. */
  readonly saveState = observable.box(ActivityState.INACTIVE);
  /** An ad, or the form that asks about ads, is due after the game. */
  readonly shouldShowAdOrGoogleConsentForm = observable.box(false);
  /** What there is to review with the game's skill; undefined until it has been counted. */
  @observableRef accessor counts: DueAndNew | undefined;

  constructor({ rules, gameState, gameStats, selectedCategoryNames }: Values<GameState, GameStats>) {
    super();
    this.gameState = gameState;
    this.gameStats = gameStats;
    this.selectedCategoryNames = selectedCategoryNames;
    this.observableLearningTimer = new ObservableLearningTimer({
      learningType: skillTable[rules.skill].learningType,
    });
    gameState.remainingTime = config[rules.section].timePerQuestion;
  }
}
