/*
 * Wires the word game's rules, texts, model, delegate and play view into one screen definition.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createWordConstructorModel } from "./createWordConstructorModel";
import { WordConstructorPlayView } from "./WordConstructorPlayView";
import { WordConstructorScreenDelegate } from "./WordConstructorScreenDelegate";
import { wordConstructorRules } from "./wordConstructorRules";

/**
 * Merges into the shared interface, so that this screen's name is tied to its parameter type. It
 * leaves nothing behind at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_CONSTRUCTOR_SCREEN]: SkillGameParams;
  }
}

export const WordConstructorScreenContainer = defineSkillGame({
  rules: wordConstructorRules,
  // A function, so the strings are read when it is called and not while this module loads.
  getTexts: () => ({ name: gameStrings.constructorName, description: gameStrings.constructorDesc }),
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  createModel: createWordConstructorModel,
  createDelegate: (screen, tools) => new WordConstructorScreenDelegate(screen, tools),
  playView: WordConstructorPlayView,
});
