/*
 * Builds the screen model of the rearranging game from its rules and a new state.
 */
import { ObservableRearrangeGameState } from "@/exercises/rearrange/ObservableRearrangeGameState";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableRearrangeGameStats } from "./ObservableRearrangeGameStats";
import type { RearrangeScreenModel } from "./RearrangeScreenDelegate";
import { rearrangeRules } from "./rearrangeRules";

/**
 * State and statistics are made anew on each call, so one game never goes on with the numbers of
 * another. Only the chosen categories come from the parameters.
 */
export const createRearrangeModel = ({ selectedCategoryNames }: SkillGameParams): RearrangeScreenModel =>
  new ObservableSpokenGameScreen({
    rules: rearrangeRules,
    gameState: new ObservableRearrangeGameState(),
    gameStats: new ObservableRearrangeGameStats(),
    selectedCategoryNames,
  });
