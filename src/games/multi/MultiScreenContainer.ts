/*
 * Puts the choice game together for defineSkillGame: one set of rules, a factory for the model, a
 * factory for the delegate and the view that shows the play. The merged ScreenParams entry lets
 * the screen name carry the type of its parameters.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createMultiModel } from "./createMultiModel";
import { MultiPlayView } from "./MultiPlayView";
import { MultiQuestionIterator } from "./MultiQuestionIterator";
import { MultiScreenDelegate } from "./MultiScreenDelegate";
import { multiRules } from "./multiRules";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MULTI_SCREEN]: SkillGameParams;
  }
}

export const MultiScreenContainer = defineSkillGame({
  rules: multiRules,
  getTexts: () => ({ name: strings.MultiGameName, description: strings.Select_a_correct_answer }),
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  createModel: createMultiModel,
  // A new iterator for each delegate, since it holds the pool of wrong answers and the queue of
  // one play.
  createDelegate: (screen, tools) =>
    new MultiScreenDelegate(screen, tools, multiRules, new MultiQuestionIterator()),
  playView: MultiPlayView,
});
