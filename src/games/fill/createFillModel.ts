import { config } from "@/core/config/config";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { fillRules } from "./fillRules";
import { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import { ObservableFillInTheBlankGameStats } from "./ObservableFillInTheBlankGameStats";
import { ObservableFillInTheBlankScreen } from "./ObservableFillInTheBlankScreen";

export const createFillModel = (
  componentId: string,
  params: SkillGameParams,
): ObservableFillInTheBlankScreen =>
  new ObservableFillInTheBlankScreen(
    ...getSpokenScreenValues(
      componentId,
      params,
      fillRules,
      new ObservableFillInTheBlankGameState(
        false,
        false,
        false,
        config.fillInTheBlank.timePerQuestion,
        false,
        false,
      ),
      new ObservableFillInTheBlankGameStats(0, false, 0, 0, 1),
    ),
  );
