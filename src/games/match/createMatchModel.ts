import { config } from "@/core/config/config";
import { ObservableMatchGameStats } from "../framework/models/ObservableMatchGameStats";
import { ObservableMatchScreen } from "../framework/models/ObservableMatchScreen";
import { getSkillScreenValues } from "../framework/play/getSkillScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MatchScreenModel } from "./MatchScreenDelegate";
import { matchRules } from "./matchRules";
import { ObservableMatchGameState } from "./ObservableMatchGameState";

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
