/*
 * Builds the model for the mix game's screen. Every call makes a new game state and new stats,
 * while mixRules is one object that all models share, so it must not be changed through any of
 * them.
 */
import { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MixGameScreenModel } from "./MixGameScreenDelegate";
import type { MixQuestion } from "./MixQuestion";
import { mixRules } from "./mixRules";
import { ObservableMixGameGameStats } from "./ObservableMixGameGameStats";

export const createMixModel = ({ selectedCategoryNames }: SkillGameParams): MixGameScreenModel =>
  new ObservableSpokenGameScreen({
    rules: mixRules,
    gameState: new ObservableWordConstructorGameState<MixQuestion>(),
    gameStats: new ObservableMixGameGameStats(),
    selectedCategoryNames,
  });
