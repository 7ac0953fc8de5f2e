import { config } from "@/core/config/config";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MultiScreenModel } from "./MultiScreenDelegate";
import { multiRules } from "./multiRules";
import { ObservableMultiGameStats } from "./ObservableMultiGameStats";
import type { ObservableMultiQuestion } from "./ObservableMultiQuestion";
import { ObservableMultiScreen } from "./ObservableMultiScreen";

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
