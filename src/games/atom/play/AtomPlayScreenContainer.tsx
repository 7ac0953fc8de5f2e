import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createAtomValues } from "../createAtomValues";
import { ObservableAtomPlayScreen } from "../models/ObservableAtomPlayScreen";
import { ObservableAtomQuestion } from "../models/ObservableAtomQuestion";
import { AtomPlayScreen } from "./AtomPlayScreen";
import { AtomPlayScreenFactory } from "./AtomPlayScreenFactory";

const { SCREEN_FULL_LIGHT_STYLES, ...styles } = gameScreenStyles.screen;
// A letter that is dragged must not end the game.
const options = { ...SCREEN_FULL_LIGHT_STYLES, popGesture: false };

export const AtomPlayScreenContainer = defineScreen({
  name: ScreenName.ATOM_PLAY_SCREEN,
  theme: Theme.DARK,
  styles: { ...styles, SCREEN_FULL_LIGHT_STYLES: options, SCREEN_FULL_DARK_STYLES: options },
  factory: AtomPlayScreenFactory,
  model: ({ componentId, passedProps, screenFactory }) =>
    new ObservableAtomPlayScreen(
      ...createAtomValues(
        new ObservableAtomQuestion(...screenFactory.questions.next()),
        passedProps.noMoreVocabulary,
        componentId,
        ScreenName.ATOM_PLAY_SCREEN,
      ),
      screenFactory.learningTimer,
    ),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ({ observableScreen, screenDelegate }) => (
    <AtomPlayScreen screen={observableScreen} delegate={screenDelegate} />
  ),
  onMount: ({ screenDelegate }) => {
    screenDelegate.initializeShellsAndParticles();
    screenDelegate.autoUnhighlightArcsOnOriginPositionChange();
    screenDelegate.autoMoveParticlesOnOriginPositionChange();
  },
  onUnmount: ({ screenDelegate }) => screenDelegate.clearGame(),
  onBack: ({ observableScreen, screenDelegate }) => {
    if (observableScreen.gameState.showResult) return false;
    // A game is not thrown away by one touch.
    screenDelegate.pause();
    return true;
  },
});
