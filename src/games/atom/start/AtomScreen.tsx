/*
 * Registers the atom game's start screen: an observable model, a delegate that acts on it, and a
 * view that hands both to the shared GameStartPage. The category names passed to the screen go
 * into the model, and the page's FAQ and play callbacks go straight to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getGame } from "@/state/games/gameTable";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { GameStartPage } from "../../framework/views/GameStartPage";
import { AtomScreenDelegate, ObservableAtomScreen } from "./AtomScreenDelegate";

/**
 * Merges this screen's parameters into the shared ScreenParams interface, so that passedProps is
 * typed by screen name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ATOM_SCREEN]: Pick<SkillGameParams, "selectedCategoryNames">;
  }
}

export const AtomScreenContainer = defineScreen({
  name: ScreenName.ATOM_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableAtomScreen(passedProps.selectedCategoryNames),
  // The delegate's callbacks are arrow properties, so the view can pass them on unbound.
  delegate: (screen) => new AtomScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate }) => (
    <GameStartPage
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      name={strings.Atom}
      description={strings.atomDescription}
      modeName={strings.classicTraining}
      isClassic
      icon={getGame(ScreenName.ATOM_SCREEN).icon}
      ids={{ play: "PLAY_BTN", help: "TUTORIAL_BTN" }}
      onFAQ={screenDelegate.goToTutorial}
      playNow={screenDelegate.startGame}
    />
  ),
});
