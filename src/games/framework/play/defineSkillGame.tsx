import { observer } from "mobx-react-lite";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameName, SkillGameRules } from "@/exercises/play/SkillGameRules";
import { defineScreen, type ScreenContainer } from "@/ui-framework/containers/defineScreen";
import { SkillGameScreen } from "../views/SkillGameScreen";
import { createSkillGameTools } from "./createSkillGameTools";
import type { SkillGame } from "./SkillGame";
import type { SkillGameDelegate } from "./SkillGameDelegate";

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
>(game: SkillGame<Screen, Delegate> & { rules: SkillGameRules<Name> }): ScreenContainer<Name> {
  const { rules, createModel, createDelegate, playView } = game;
  // A plain function is made an observer.
  const observed = { ...game, playView: typeof playView === "function" ? observer(playView) : playView };
  return defineScreen({
    name: rules.screenName,
    kind: "night",
    model: ({ passedProps }) => createModel(passedProps),
    delegate: (screen) => createDelegate(screen.observableScreen, createSkillGameTools(screen, rules)),
    view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
      <SkillGameScreen
        game={observed as unknown as SkillGame}
        screen={observableScreen}
        delegate={screenDelegate}
        navigatorDelegate={navigatorDelegate}
      />
    ),
    onUnmount: ({ screenDelegate }) => screenDelegate.close(),
    onBack: ({ observableScreen, screenDelegate }) => {
      const { currentQuestion, showResult } = observableScreen.gameState;
      if (showResult) screenDelegate.quit(true);
      // A play is not thrown away by one touch.
      else if (currentQuestion) screenDelegate.pause();
      else return screenDelegate.leaveByAd();
      return true;
    },
  });
}
