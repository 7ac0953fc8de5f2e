/*
 * Defines the whole screen of the game and chooses between its three views: start, play and
 * result. The model holds the observable state, the delegate changes it, and the view picks what
 * to draw from two flags in that state. Start, restart and quit go straight to the delegate, so a
 * change of view follows from a change of flags and not from navigation. Leaving the screen clears
 * the game, so that no timer or fetch outlives it.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { stage } from "@/exercises/stage/stage";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import { gameStrings } from "@/state/games/gameStrings";
import { getGame } from "@/state/games/gameTable";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { AttemptResultView } from "../framework/views/AttemptResultView";
import { GameStartScreen } from "../framework/views/GameStartScreen";
import { ReflexPlay } from "./ReflexPlay";
import { ObservableReflexScreen, ReflexScreenDelegate } from "./ReflexScreenDelegate";

interface Props {
  screen: ObservableReflexScreen;
  delegate: ReflexScreenDelegate;
}

/** Every word was right. */
const ReflexResult = observer(function ReflexResult({ screen, delegate }: Props) {
  // A mistake or a timeout opens a light box instead of this view, so the wrong attempts are 0
  // when it is reached. After three right words it shows 3 of 3.
  const { correctAttempts, incorrectAttempts, grade } = screen.result;
  return (
    <AttemptResultView
      layout={screen.screenLayout}
      title={strings.ReflexGameName}
      correct={correctAttempts}
      total={correctAttempts + incorrectAttempts}
      rows={[
        [strings.Correct_attempt, correctAttempts],
        [strings.Incorrect_attempt, incorrectAttempts],
        [strings.Grade, grade ?? "N/A"],
      ]}
      takeAnotherQuiz={delegate.restart}
      quit={delegate.quit}
    />
  );
});

/**
 * Types the props for this screen name. Only the category names are taken from the wider
 * parameters of the skill games.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REFLEX_SCREEN]: Pick<SkillGameParams, "selectedCategoryNames">;
  }
}

/** The reflex game from its start to its result. */
export const ReflexScreenContainer = defineScreen({
  name: ScreenName.REFLEX_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  model: ({ passedProps }) => new ObservableReflexScreen(passedProps.selectedCategoryNames),
  // The learning timer is built from the same model that the delegate changes, so both work on one
  // state.
  delegate: (screen) =>
    new ReflexScreenDelegate(
      screen,
      createLearningTimer(screen, screen.observableScreen.observableLearningTimer),
    ),
  // The result is checked first because started stays true when a game is finished. With the
  // checks the other way round, the last question would stay on screen.
  view: ({ observableScreen, screenDelegate }) => {
    const { gameState, screenLayout, screenName, selectedCategoryNames } = observableScreen;
    const play = { screen: observableScreen, delegate: screenDelegate };
    return (
      <Screen testID={screenName} observableScreen={observableScreen} useSafeAreaView style={styles.screen}>
        {gameState.showResult ? (
          <ReflexResult {...play} />
        ) : gameState.started ? (
          <ReflexPlay {...play} />
        ) : (
          <GameStartScreen
            screenLayout={screenLayout}
            name={strings.ReflexGameName}
            description={gameStrings.reflexDesc}
            icon={getGame(ScreenName.REFLEX_SCREEN).icon}
            selectedCategoryNames={selectedCategoryNames}
            back={screenDelegate.quit}
            playNow={screenDelegate.startGame}
          />
        )}
      </Screen>
    );
  },
  // Needed even after a normal quit: the screen may go away by other means, and a running
  // countdown or pending fetch would then act on a screen that is gone.
  onUnmount: ({ screenDelegate }) => screenDelegate.clearGame(),
  onBack: ({ observableScreen, screenDelegate }) => {
    const { started, showResult } = observableScreen.gameState;
    // A game is not thrown away by one touch.
    if (!started || showResult) return false;
    // This does nothing between two questions, for instance while more words are awaited, but the
    // press is used up all the same.
    screenDelegate.pause();
    return true;
  },
});

const styles = StyleSheet.create({ screen: { backgroundColor: stage.ground } });
