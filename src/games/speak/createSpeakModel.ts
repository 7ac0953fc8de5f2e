/*
 * Builds the model of one speaking play: the shared speakRules together with a state and stats
 * made anew, so nothing is carried over from an earlier play.
 */
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableSpeakGameStats } from "./ObservableSpeakGameStats";
import type { SpeakScreenModel } from "./SpeakScreenDelegate";
import { speakRules } from "./speakRules";

/**
 * Of the start parameters only the category names are used here; they go to the screen as they
 * came.
 */
export const createSpeakModel = ({ selectedCategoryNames }: SkillGameParams): SpeakScreenModel =>
  new ObservableSpokenGameScreen({
    rules: speakRules,
    gameState: new ObservableSkillGameState<ObservableSpeakQuestion>(),
    gameStats: new ObservableSpeakGameStats(),
    selectedCategoryNames,
  });
