import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import type { AtomBoard } from "../board/AtomBoard";
import { ObservableAtomPlayScreen } from "../models/ObservableAtomPlayScreen";
import { ObservableAtomQuestion } from "../models/ObservableAtomQuestion";
import { AtomQuestion } from "../views/AtomQuestion";
import { AtomStage } from "../views/AtomStage";
import type { AtomPlayScreenDelegate } from "./AtomPlayScreenDelegate";
import { AtomPlayScreenFactory } from "./AtomPlayScreenFactory";

interface Props {
  screen: AtomBoard;
  delegate: AtomPlayScreenDelegate;
}

const AtomPlayScreen = observer(function AtomPlayScreen({ screen, delegate }: Props) {
  const { gameState, gameStats, screenLayout, question } = screen;
  if (gameState.showResult) {
    const { correctCount, score } = gameStats;
    return (
      <Screen
        testID={screen.screenName}
        observableScreen={screen}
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
          takeAnotherQuiz={delegate.restart}
          quit={delegate.quit}
        />
      </Screen>
    );
  }
  return (
    <AtomStage
      board={screen}
      delegate={delegate}
      button={
        <StageButton testID="PAUSE_BTN" icon="pause" label={gameViewStrings.pause} onPress={delegate.pause} />
      }
    >
      <AtomQuestion question={question} />
    </AtomStage>
  );
});

export const AtomPlayScreenContainer = defineScreen({
  name: ScreenName.ATOM_PLAY_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  factory: AtomPlayScreenFactory,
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
    if (observableScreen.gameState.showResult) return false;
    // A game is not thrown away by one touch.
    screenDelegate.pause();
    return true;
  },
});
