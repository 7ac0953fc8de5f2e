import { config } from "@/core/config/config";
import { ObservableWordConstructorGameStats } from "../framework/models/ObservableWordConstructorGameStats";
import { ObservableWordConstructorScreen } from "../framework/models/ObservableWordConstructorScreen";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableWordConstructorGameState } from "./ObservableWordConstructorGameState";
import type { WordConstructorScreenModel } from "./WordConstructorScreenDelegate";
import { wordConstructorRules } from "./wordConstructorRules";

export const createWordConstructorModel = (
  componentId: string,
  params: SkillGameParams,
): WordConstructorScreenModel =>
  new ObservableWordConstructorScreen(
    ...getSpokenScreenValues(
      componentId,
      params,
      wordConstructorRules,
      new ObservableWordConstructorGameState(false, config.wordConstructor.timePerQuestion, false, false),
      new ObservableWordConstructorGameStats(0, false, 0, 0, 1),
    ),
  );
