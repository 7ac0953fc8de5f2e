/*
 * Wires the game to the screen framework: a factory supplies the delegate, a model built from the
 * component id and the chosen categories holds the state, and the view gets both. Unmounting
 * clears the game, and back pauses one that is under way.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { createReflexModel } from "./createReflexModel";
import { ReflexScreen } from "./ReflexScreen";
import { ReflexScreenFactory } from "./ReflexScreenFactory";

/**
 * Gives the screen name its props, so that openers are checked at compile time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REFLEX_SCREEN]: Pick<SkillGameParams, "selectedCategoryNames">;
  }
}

export const ReflexScreenContainer = defineScreen({
  name: ScreenName.REFLEX_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  factory: ReflexScreenFactory,
  model: ({ componentId, passedProps }) => createReflexModel(componentId, passedProps.selectedCategoryNames),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ({ observableScreen, screenDelegate }) => (
    <ReflexScreen screen={observableScreen} delegate={screenDelegate} />
  ),

  onUnmount: ({ screenDelegate }) => screenDelegate.clearGame(),
  onBack: ({ observableScreen, screenDelegate }) => {
    // Before the start and after the result there is nothing to lose, so back isn't held up then.
    const { started, showResult } = observableScreen.gameState;
    // A game is not thrown away by one touch.
    if (!started || showResult) return false;
    screenDelegate.pause();
    return true;
  },
});
