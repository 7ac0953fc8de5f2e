import type { FunctionComponent } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameName, SkillGameRules } from "@/exercises/play/SkillGameRules";
import type { ContainerClass } from "@/ui-framework/containers/ContainerClass";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { Layout } from "@/ui-framework/styles/Layout";
import { SkillGameScreen } from "../views/SkillGameScreen";
import type { SkillGameDelegate } from "./SkillGameDelegate";
import { SkillGameFactory } from "./SkillGameFactory";
import type { SkillGameParams } from "./SkillGameParams";
import type { SkillGameTools } from "./SkillGameTools";

/** What a game draws while it is played, below the countdown. */
export interface PlayViewProps<Screen, Delegate> {
  screen: Screen;
  delegate: Delegate;
  theme: Theme;
  layout: Layout;
}

export interface SkillGame<
  // biome-ignore lint/suspicious/noExplicitAny: each game has questions of its own
  Screen extends SkillGameModel<any> = SkillGameModel<any>,
  // biome-ignore lint/suspicious/noExplicitAny: as above
  Delegate extends SkillGameDelegate<any, any, any> = SkillGameDelegate<any, any, any>,
> {
  rules: SkillGameRules;
  /** Read while drawing, so that they follow the display language. */
  getTexts(): { name: string; description: string };
  /** Opens the game's own settings. */
  settingsScreen?: ScreenName.GAME_DETAIL_SETTINGS_SCREEN | ScreenName.MIXGAME_SETTINGS_SCREEN;
  createModel(componentId: string, params: SkillGameParams): Screen;
  createDelegate(screen: Screen, tools: SkillGameTools): Delegate;
  playView: FunctionComponent<PlayViewProps<Screen, Delegate>>;
}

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
    view: ({ themeStore, observableScreen, screenDelegate, navigatorDelegate }) => (
      <SkillGameScreen
        game={game as unknown as SkillGame}
        theme={themeStore.theme}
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
