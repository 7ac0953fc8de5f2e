/*
 * Builds the constructor arguments of a skill game's model as a tuple to be spread into `new`. The
 * game brings its own state and stats, the rules give the screen name and learning type, and the
 * rest starts empty, zero or inactive.
 */
import { observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import { ObservableGameResult } from "@/exercises/play/ObservableGameResult";
import type { ObservableSkillGameScreen } from "@/exercises/play/ObservableSkillGameScreen";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { skillTable } from "@/exercises/skills/skillTable";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { SkillGameParams } from "./SkillGameParams";

/** What a new screen model of a skill game starts with: `new ObservableMatchScreen(...getSkillScreenValues(…))`. */
export function getSkillScreenValues<GameState extends object, GameStats extends object>(
  componentId: string,
  { selectedCategoryNames }: SkillGameParams,
  { screenName, skill }: SkillGameRules,
  gameState: GameState,
  gameStats: GameStats,
): ConstructorParameters<typeof ObservableSkillGameScreen<GameState, GameStats>> {
  // The order is that of the constructor's parameters. With `deep: false` the terms are kept as
  // they are, not made observable. The word books are copied, so changes on the screen don't reach
  // the opener's params; undefined stays undefined and means all books.
  return [
    observable.map(undefined, { deep: false }),
    new ObservableFeedbackListState(observable.map()),
    selectedCategoryNames && observable.array([...selectedCategoryNames]),
    gameState,
    gameStats,
    false,
    componentId,
    new ObservableGameResult(),
    screenName,
    new ObservableLearningTimer(0, 0, skillTable[skill].learningType),
    observable.box(ActivityState.INACTIVE),
    observable.box(false),
  ];
}
