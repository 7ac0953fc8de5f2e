/*
 * Builds the model of a play from the selected word books. Each call makes a new state and new
 * stats, so two models share no question and no score; only the constant rules are common to them.
 */
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MultiScreenModel } from "./MultiScreenDelegate";
import { multiRules } from "./multiRules";
import { ObservableMultiGameStats } from "./ObservableMultiGameStats";
import type { ObservableMultiQuestion } from "./ObservableMultiQuestion";
import { ObservableMultiScreen } from "./ObservableMultiScreen";

export const createMultiModel = ({ selectedCategoryNames }: SkillGameParams): MultiScreenModel =>
  new ObservableMultiScreen({
    rules: multiRules,
    gameState: new ObservableSkillGameState<ObservableMultiQuestion>(),
    gameStats: new ObservableMultiGameStats(),
    selectedCategoryNames,
  });
