/*
 * Builds the model of one written game. Each call makes new state and new stats, so two games
 * never share mistakes or counts, while the rules are one object that they have in common.
 */
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { fillRules } from "./fillRules";
import { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import { ObservableFillInTheBlankGameStats } from "./ObservableFillInTheBlankGameStats";
import { ObservableFillInTheBlankScreen } from "./ObservableFillInTheBlankScreen";

export const createFillModel = ({ selectedCategoryNames }: SkillGameParams): ObservableFillInTheBlankScreen =>
  new ObservableFillInTheBlankScreen({
    rules: fillRules,
    gameState: new ObservableFillInTheBlankGameState(),
    gameStats: new ObservableFillInTheBlankGameStats(),
    selectedCategoryNames,
  });
