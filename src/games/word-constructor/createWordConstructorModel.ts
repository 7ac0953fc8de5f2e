import { config } from "@/core/config/config";
import { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableWordConstructorGameStats } from "./ObservableWordConstructorGameStats";
import { ObservableWordConstructorScreen } from "./ObservableWordConstructorScreen";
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
