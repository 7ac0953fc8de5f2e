/*
 * Puts the mix game together as a screen: rules, texts, model, delegate and play view are handed
 * to defineSkillGame, which makes the container. The model is created first, as the delegate is
 * built upon it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createMixModel } from "./createMixModel";
import { MixGameScreenDelegate } from "./MixGameScreenDelegate";
import { MixPlayView } from "./MixPlayView";
import { mixRules } from "./mixRules";

/**
 * Adds this screen's params to the shared type map.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MIX_GAME_SCREEN]: SkillGameParams;
  }
}

export const MixGameScreenContainer = defineSkillGame({
  rules: mixRules,
  // A function, so the texts are looked up when asked for and not when the module loads.
  getTexts: () => ({ name: gameStrings.mixName, description: gameStrings.mixDesc }),
  settingsScreen: ScreenName.MIX_GAME_SETTINGS_SCREEN,
  createModel: createMixModel,
  createDelegate: (screen, tools) => new MixGameScreenDelegate(screen, tools),
  playView: MixPlayView,
});
