import { config } from "@/core/config/config";
import { ObservableMultiGameStats } from "../framework/models/ObservableMultiGameStats";
import type { ObservableMultiQuestion } from "../framework/models/ObservableMultiQuestion";
import { ObservableMultiScreen } from "../framework/models/ObservableMultiScreen";
import { ObservableSkillGameState } from "../framework/models/ObservableSkillGameState";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MultiScreenModel } from "./MultiScreenDelegate";
import { multiRules } from "./multiRules";

export const createMultiModel = (componentId: string, params: SkillGameParams): MultiScreenModel =>
  new ObservableMultiScreen(
    ...getSpokenScreenValues(
      componentId,
      params,
      multiRules,
      new ObservableSkillGameState<ObservableMultiQuestion>(
        false,
        config.multi.timePerQuestion,
        false,
        false,
      ),
      new ObservableMultiGameStats(0, false, 0, 0, 1),
    ),
  );
