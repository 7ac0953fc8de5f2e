/*
 * Builds the model of a match screen. A fresh game state and fresh statistics go through
 * getSkillScreenValues together with the component id, the params and the rules, and its result is
 * spread as the constructor's arguments. Two screens therefore share matchRules, but neither state
 * nor statistics.
 */
import { config } from "@/core/config/config";
import { ObservableMatchGameState } from "@/exercises/match/ObservableMatchGameState";
import { getSkillScreenValues } from "../framework/play/getSkillScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MatchScreenModel } from "./MatchScreenDelegate";
import { matchRules } from "./matchRules";
import { ObservableMatchGameStats } from "./ObservableMatchGameStats";
import { ObservableMatchScreen } from "./ObservableMatchScreen";

export const createMatchModel = (componentId: string, params: SkillGameParams): MatchScreenModel =>
  new ObservableMatchScreen(
    ...getSkillScreenValues(
      componentId,
      params,
      matchRules,
      new ObservableMatchGameState(false, config.match.timePerQuestion, false, false),
      new ObservableMatchGameStats(0, false, 0, 0, 1),
    ),
  );
