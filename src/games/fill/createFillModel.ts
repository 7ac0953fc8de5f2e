import { config } from "@/core/config/config";
import { ObservableFillInTheBlankGameState } from "../framework/models/ObservableFillInTheBlankGameState";
import { ObservableFillInTheBlankGameStats } from "../framework/models/ObservableFillInTheBlankGameStats";
import { ObservableFillInTheBlankScreen } from "../framework/models/ObservableFillInTheBlankScreen";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { fillRules } from "./fillRules";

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
