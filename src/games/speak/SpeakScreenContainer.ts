/*
 * Assembles the speak game's screen from its rules, texts, model, delegate and view.
 * defineSkillGame receives factories for the model and the delegate, not finished objects.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createSpeakModel } from "./createSpeakModel";
import { SpeakPlayView } from "./SpeakPlayView";
import { SpeakScreenDelegate } from "./SpeakScreenDelegate";
import { speakRules } from "./speakRules";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPEAK_SCREEN]: SkillGameParams;
  }
}

export const SpeakScreenContainer = defineSkillGame({
  rules: speakRules,
  // A function, so the strings are read when needed and not on load.
  getTexts: () => ({ name: gameStrings.speakName, description: gameStrings.speakDesc }),
  createModel: createSpeakModel,
  // The delegate is built around the screen's model.
  createDelegate: (screen, tools) => new SpeakScreenDelegate(screen, tools),
  playView: SpeakPlayView,
});
