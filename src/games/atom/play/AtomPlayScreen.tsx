/*
 * Draws the atom game: the board with the gapped sentence and a pause button while it is played,
 * and the result once `showResult` is set. The delegate puts the first question into the model as
 * it is constructed. Mounting then sets up the board and its reactions, and unmounting stops the
 * timer, the speech and the fetch. A back press pauses a running game instead of leaving it.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { getSigns } from "@/core/strings/getSigns";
import { strings } from "@/core/strings/strings";
import { createGameSpeaker } from "@/exercises/play/GameSpeaker";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import { ObservableAtomPlayScreen, type ObservableAtomQuestion } from "../board/ObservableAtomPlayScreen";
import { AtomStage } from "../views/AtomStage";
import { type AtomPlayParams, AtomPlayScreenDelegate } from "./AtomPlayScreenDelegate";

/**
 * Takes the escapes out for display: `a\_b` is shown as `a_b`. Run it only on the parts around the
 * gap, after the gap has been found.
 */
const showGaps = (text: string) => text.replaceAll("\\_", "_");

/** The text with its gap, and what the word in it means. */
const AtomQuestion = observer(function AtomQuestion({ question }: { question: ObservableAtomQuestion }) {
  const { textWithUnderscores, answer, hint } = question;
  // Counted in UTF-16 units, as in the code that puts the gap into the text. Counting letters
  // another way could give a different length.
  const blank = "_".repeat(answer.length);
  // In an escaped run a backslash stands before each underscore, so a blank of two or more does
  // not match inside it. For "I ___ it" and the answer "see", `start` is 2 and the rest begins at
  // 5. The text and the answer have to come from the same question, or the lengths differ.
  const start = textWithUnderscores.indexOf(blank);
  return (
    <>
      <DefaultText testID="QUESTION" kind="heading" style={styles.text}>
        {showGaps(textWithUnderscores.slice(0, start))}
        <DefaultText kind="heading" style={[styles.text, styles.blank]}>
          {blank}
        </DefaultText>
        {showGaps(textWithUnderscores.slice(start + blank.length))}
      </DefaultText>
      <DefaultText style={styles.hint}>
        <DefaultText style={[styles.hint, styles.bold]}>{strings.Hint + getSigns().colon}</DefaultText>
        {hint}
      </DefaultText>
    </>
  );
});

const styles = StyleSheet.create({
  text: { color: config.atom.textColor, textAlign: "center" },
  blank: { letterSpacing: 1 },
  hint: { color: stage.secondaryText, textAlign: "center" },
  bold: { fontWeight: "700" },
});

/**
 * Ties the params to the screen name for the type checker.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ATOM_PLAY_SCREEN]: AtomPlayParams;
  }
}

export const AtomPlayScreenContainer = defineScreen({
  name: ScreenName.ATOM_PLAY_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  model: () => new ObservableAtomPlayScreen(),
  // The delegate gets its timer and speaker from outside and drives both. The timer delegate works
  // on the timer that the model holds.
  delegate: (screen) =>
    new AtomPlayScreenDelegate(screen, {
      learningTimerDelegate: createLearningTimer(screen, screen.observableScreen.observableLearningTimer),
      speaker: createGameSpeaker(screen),
    }),
  view: ({ observableScreen, screenDelegate }) => {
    const { gameState, gameStats, question, screenLayout, screenName } = observableScreen;
    const { correctCount, score } = gameStats;
    // The count of right words is passed as the total too, so the result shows no misses. Running
    // out of moves does not lead here: that end has a light box of its own.
    return gameState.showResult ? (
      <Screen
        testID={screenName}
        observableScreen={observableScreen}
        useSafeAreaView
        style={{ backgroundColor: stage.ground }}
      >
        <AttemptResultView
          layout={screenLayout}
          title={strings.AtomGameName}
          correct={correctCount}
          total={correctCount}
          rows={[
            [strings.Correct_attempt, correctCount],
            [strings.SCORE, score],
          ]}
          takeAnotherQuiz={screenDelegate.restart}
          quit={screenDelegate.quit}
        />
      </Screen>
    ) : (
      <AtomStage
        board={observableScreen}
        delegate={screenDelegate}
        button={
          <StageButton
            testID="PAUSE_BTN"
            icon="pause"
            label={gameViewStrings.pause}
            onPress={screenDelegate.pause}
          />
        }
      >
        <AtomQuestion question={question} />
      </AtomStage>
    );
  },
  // The first call also starts the learning timer and gives the batches a chance to fetch more
  // terms. The two reactions are set up after it.
  onMount: ({ screenDelegate }) => {
    screenDelegate.initializeShellsAndParticles();
    screenDelegate.autoUnhighlightArcsOnOriginPositionChange();
    screenDelegate.autoMoveParticlesOnOriginPositionChange();
  },
  // Without this, the timer, the speech or a fetch could outlive the screen.
  onUnmount: ({ screenDelegate }) => screenDelegate.clearGame(),
  onBack: ({ observableScreen, screenDelegate }) => {
    // The game is over and there is nothing to pause, so the press is left to the default.
    if (observableScreen.gameState.showResult) return false;
    // A game is not thrown away by one touch.
    screenDelegate.pause();
    // The press has been used up by the pause box and must not close the screen as well.
    return true;
  },
});
