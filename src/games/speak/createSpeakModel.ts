import { config } from "@/core/config/config";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { getSpokenScreenValues } from "../framework/play/getSpokenScreenValues";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableSpeakGameStats } from "./ObservableSpeakGameStats";
import type { SpeakScreenModel } from "./SpeakScreenDelegate";
import { speakRules } from "./speakRules";

export const createSpeakModel = (componentId: string, params: SkillGameParams): SpeakScreenModel =>
  new ObservableSpokenGameScreen(
    ...getSpokenScreenValues(
      componentId,
      params,
      speakRules,
      new ObservableSkillGameState<ObservableSpeakQuestion>(
        false,
        config.speak.timePerQuestion,
        false,
        false,
      ),
      new ObservableSpeakGameStats(0, false, 0, 0, 1),
    ),
  );
