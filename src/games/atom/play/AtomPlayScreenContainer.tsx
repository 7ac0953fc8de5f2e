/*
 * Puts the play screen together from one factory, which owns the questions and the timer. The
 * model takes the first question, then the factory makes a delegate for that model, and the view
 * gets both. Mounting and unmounting run the delegate's set-up and clean-up.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { AtomBoard } from "../board/AtomBoard";
import { ObservableAtomPlayScreen } from "../models/ObservableAtomPlayScreen";
import { ObservableAtomQuestion } from "../models/ObservableAtomQuestion";
import { AtomPlayScreen } from "./AtomPlayScreen";
import { AtomPlayScreenFactory } from "./AtomPlayScreenFactory";

export const AtomPlayScreenContainer = defineScreen({
  name: ScreenName.ATOM_PLAY_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  factory: AtomPlayScreenFactory,
  // `next()` takes the question off the queue, so building a second model from the same factory
  // would skip a term. It throws on an empty queue, so the first batch must hold a term that can
  // be asked for.
  model: ({ passedProps, screenFactory }): AtomBoard =>
    new ObservableAtomPlayScreen({
      question: new ObservableAtomQuestion(...screenFactory.questions.next()),
      noMoreVocabulary: passedProps.noMoreVocabulary,
      observableLearningTimer: screenFactory.learningTimer,
    }),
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
    // With the result on show there is no game left to protect.
    if (observableScreen.gameState.showResult) return false;
    // A game is not thrown away by one touch.
    screenDelegate.pause();
    return true;
  },
});
