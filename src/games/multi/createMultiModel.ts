import { config } from "@/core/config/config";
import { ObservableWordHuntState } from "@/state/wordHunt/ObservableWordHuntState";
import { ObservableMultiGameStats } from "../framework/models/ObservableMultiGameStats";
import type { ObservableMultiQuestion } from "../framework/models/ObservableMultiQuestion";
import { ObservableMultiScreen } from "../framework/models/ObservableMultiScreen";
import { ObservableSkillGameState } from "../framework/models/ObservableSkillGameState";
import { getSkillScreenValues } from "../framework/play/getSkillScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import type { MultiScreenModel } from "./MultiScreenDelegate";
import { multiRules } from "./multiRules";

export function createMultiModel(componentId: string, params: SkillGameParams): MultiScreenModel {
  const [terms, grades, categories, gameState, ...rest] = getSkillScreenValues(
    componentId,
    params,
    multiRules,
    new ObservableSkillGameState<ObservableMultiQuestion>(false, config.multi.timePerQuestion, false, false),
    new ObservableMultiGameStats(0, false, 0, 0, 1),
  );
  return new ObservableMultiScreen(
    terms,
    grades,
    categories,
    gameState,
    new ObservableWordHuntState(),
    ...rest,
  );
}
