import { config } from "@/core/config/config";
import { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MixGameScreenModel } from "./MixGameScreenDelegate";
import type { MixQuestion } from "./MixQuestion";
import { mixRules } from "./mixRules";
import { ObservableMixGameGameStats } from "./ObservableMixGameGameStats";

export const createMixModel = (componentId: string, params: SkillGameParams): MixGameScreenModel =>
  new ObservableSpokenGameScreen(
    ...getSpokenScreenValues(
      componentId,
      params,
      mixRules,
      new ObservableWordConstructorGameState<MixQuestion>(
        false,
        config.mixGame.timePerQuestion,
        false,
        false,
      ),
      new ObservableMixGameGameStats(0, false, 0, 0, 1),
    ),
  );
