/*
 * Builds the state a reflex game starts from: nothing scored, no flag set, and time and grade
 * scale taken from the config.
 */
import { observable } from "mobx";
import { config } from "@/core/config/config";
import { LearningType } from "@/core/enums/LearningType";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { ObservableGradedResult } from "../framework/models/ObservableGradedResult";
import { ObservableReflexGameState } from "./ObservableReflexGameState";
import { ObservableReflexGameStats } from "./ObservableReflexGameStats";
import { ObservableReflexScreen } from "./ObservableReflexScreen";

export type ReflexScreenModel = ObservableReflexScreen<ObservableGradedResult>;

/**
 * Without chosen categories the field stays undefined. An empty list is truthy, so it becomes an
 * empty observable array instead. The names are copied, so changes in the model do not reach the
 * caller's list.
 */
export const createReflexModel = (selectedCategoryNames: readonly string[] | undefined): ReflexScreenModel =>
  new ObservableReflexScreen(
    selectedCategoryNames && observable.array([...selectedCategoryNames]),
    new ObservableReflexGameState(false, false, config.reflex.timePerQuestion, false),
    new ObservableReflexGameStats(0, 0, 1),
    false,
    new ObservableGradedResult(config.reflex.gradeScale, 0, 0),
    new ObservableLearningTimer(0, 0, LearningType.INPUT),
  );
