import { config } from "@/core/config/config";
import { ObservableRearrangeGameState } from "@/exercises/rearrange/ObservableRearrangeGameState";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableRearrangeGameStats } from "./ObservableRearrangeGameStats";
import type { RearrangeScreenModel } from "./RearrangeScreenDelegate";
import { rearrangeRules } from "./rearrangeRules";

export const createRearrangeModel = (componentId: string, params: SkillGameParams): RearrangeScreenModel =>
  new ObservableSpokenGameScreen(
    ...getSpokenScreenValues(
      componentId,
      params,
      rearrangeRules,
      new ObservableRearrangeGameState(false, config.rearrange.timePerQuestion, false, false),
      new ObservableRearrangeGameStats(0, false, 0, 0, 1),
    ),
  );
