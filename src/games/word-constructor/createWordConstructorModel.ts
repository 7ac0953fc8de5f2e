/*
 * Builds the model of one word game from the category names in the screen's parameters.
 */
import { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableWordConstructorGameStats } from "./ObservableWordConstructorGameStats";
import { ObservableWordConstructorScreen } from "./ObservableWordConstructorScreen";
import type { WordConstructorScreenModel } from "./WordConstructorScreenDelegate";
import { wordConstructorRules } from "./wordConstructorRules";

/**
 * Each call makes a new game state and new stats, so one game's letters and score don't carry over
 * to the next. The rules object is shared between calls.
 */
export const createWordConstructorModel = ({ selectedCategoryNames }: SkillGameParams): WordConstructorScreenModel =>
  new ObservableWordConstructorScreen({
    rules: wordConstructorRules,
    gameState: new ObservableWordConstructorGameState(),
    gameStats: new ObservableWordConstructorGameStats(),
    selectedCategoryNames,
  });
