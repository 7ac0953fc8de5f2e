/*
 * Defines the match game for the framework: the rules, texts, model, delegate and view that make
 * up a play. The same `matchRules` go to the framework and to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createMatchModel } from "./createMatchModel";
import { MatchPlayView } from "./MatchPlayView";
import { MatchQuestionIterator } from "./MatchQuestionIterator";
import { MatchScreenDelegate } from "./MatchScreenDelegate";
import { matchRules } from "./matchRules";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATCH_SCREEN]: SkillGameParams;
  }
}

export const MatchScreenContainer = defineSkillGame({
  rules: matchRules,
  // A function, so the strings are read when it is called and not when the module loads.
  getTexts: () => ({ name: gameStrings.matchName, description: gameStrings.matchDesc }),
  createModel: createMatchModel,
  // The iterator holds the terms still left to ask, so each delegate needs its own.
  createDelegate: (screen, tools) =>
    new MatchScreenDelegate(screen, tools, matchRules, new MatchQuestionIterator()),
  playView: MatchPlayView,
});
