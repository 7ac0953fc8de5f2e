import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameName, SkillGameRules } from "@/exercises/play/SkillGameRules";
import type { ContainerClass } from "@/ui-framework/containers/ContainerClass";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SkillGameScreen } from "../views/SkillGameScreen";
import type { SkillGame } from "./SkillGame";
import type { SkillGameDelegate } from "./SkillGameDelegate";
import { SkillGameFactory } from "./SkillGameFactory";

/**
 * Makes the screen of a game that reviews a skill. Start, review of the terms, countdown, hearts, pause, notes and
 * result are the same in all of them: a game brings its rules, its questions and the view that asks them.
 */
export function defineSkillGame<
  Question extends SkillQuestion,
  Screen extends SkillGameModel<Question>,
  // biome-ignore lint/suspicious/noExplicitAny: the queue is the game's own
  Delegate extends SkillGameDelegate<Question, Screen, any>,
  Name extends SkillGameName,
>(game: SkillGame<Screen, Delegate> & { rules: SkillGameRules<Name> }): ContainerClass<Name> {
  const { rules, createModel, createDelegate } = game;
  return defineScreen<Name, SkillGameFactory, Screen, Delegate>({
    name: rules.screenName,
    styles: gameScreenStyles.screen,
    factory: SkillGameFactory,
    model: ({ componentId, passedProps }) => createModel(componentId, passedProps),
    delegate: ({ screenFactory, observableScreen }) =>
      createDelegate(observableScreen, screenFactory.createTools(observableScreen, rules)),
    view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
      <SkillGameScreen
        game={game as unknown as SkillGame}
        screen={observableScreen}
        delegate={screenDelegate}
        navigatorDelegate={navigatorDelegate}
      />
    ),
    onUnmount: ({ screenDelegate }) => screenDelegate.close(),
    onBack: ({ observableScreen, screenDelegate }) => {
      const { currentQuestion, showResult } = observableScreen.gameState;
      // A play is not thrown away by one touch.
      if (!currentQuestion || showResult) return screenDelegate.leaveByAd();
      screenDelegate.pause();
      return true;
    },
  });
}
