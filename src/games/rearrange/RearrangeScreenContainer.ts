/*
 * Puts together the rearranging game from its rules, texts, model, delegate and play view, and
 * registers the parameters its screen takes.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createRearrangeModel } from "./createRearrangeModel";
import { RearrangePlayView } from "./RearrangePlayView";
import { RearrangeScreenDelegate } from "./RearrangeScreenDelegate";
import { rearrangeRules } from "./rearrangeRules";

/**
 * Types the parameters for this screen name in the shared map.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REARRANGE_GAME]: SkillGameParams;
  }
}

export const RearrangeScreenContainer = defineSkillGame({
  rules: rearrangeRules,
  // A function, so the strings are read when they are asked for and not when the module loads.
  getTexts: () => ({ name: gameStrings.rearrangeName, description: gameStrings.rearrangeDesc }),
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  createModel: createRearrangeModel,
  // Each call makes a new delegate around the screen model it is given.
  createDelegate: (screen, tools) => new RearrangeScreenDelegate(screen, tools),
  playView: RearrangePlayView,
});
