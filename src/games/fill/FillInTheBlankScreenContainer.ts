/*
 * Defines the fill-in-the-blank game from its parts: rules, texts, model, delegate and view. The
 * same rules go to the game's definition and to the delegate, so both judge a play alike.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createFillModel } from "./createFillModel";
import { FillInTheBlankQuestionIterator } from "./FillInTheBlankQuestionIterator";
import { FillInTheBlankScreenDelegate } from "./FillInTheBlankScreenDelegate";
import { FillPlayView } from "./FillPlayView";
import { fillRules } from "./fillRules";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.FILL_IN_THE_BLANK_SCREEN]: SkillGameParams;
  }
}

export const FillInTheBlankScreenContainer = defineSkillGame({
  rules: fillRules,
  // A function, so the texts are looked up when they are asked for and not when the module loads.
  getTexts: () => ({ name: gameStrings.fillName, description: gameStrings.fillDesc }),
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  createModel: createFillModel,
  // Each delegate gets an iterator of its own, so two plays never share a queue of questions.
  createDelegate: (screen, tools) =>
    new FillInTheBlankScreenDelegate(screen, tools, fillRules, new FillInTheBlankQuestionIterator()),
  playView: FillPlayView,
});
