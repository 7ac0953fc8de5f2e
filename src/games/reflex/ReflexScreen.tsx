import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { gameStrings } from "@/exercises/gameStrings";
import { getGameIcon } from "@/exercises/gameTable";
import { GameFactory } from "@/exercises/play/GameFactory";
import { TimerDelegate } from "@/exercises/play/TimerDelegate";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import type { Layout } from "@/ui-framework/styles/Layout";
import { TermBatchDelegate } from "../framework/fetching/TermBatchDelegate";
import type { ObservableGradedResult } from "../framework/models/ObservableGradedResult";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { AttemptResultView } from "../framework/views/AttemptResultView";
import { GameStartScreen } from "../framework/views/GameStartScreen";
import { createReflexModel, type ReflexScreenModel } from "./createReflexModel";
import { ReflexAnswerButtons } from "./ReflexAnswerButtons";
import { ReflexQuestionBox } from "./ReflexQuestionBox";
import { ReflexQuestionIterator } from "./ReflexQuestionIterator";
import { ReflexScreenDelegate } from "./ReflexScreenDelegate";

interface ReflexResultProps {
  layout: Layout;
  result: ObservableGradedResult;
  takeAnotherQuiz(): void;
  quit(): void;
}

/** Every word was right. */
const ReflexResult = observer(function ReflexResult({ result, ...props }: ReflexResultProps) {
  const { correctAttempts, incorrectAttempts, grade } = result;
  return (
    <AttemptResultView
      {...props}
      title={strings.ReflexGameName}
      correct={correctAttempts}
      total={correctAttempts + incorrectAttempts}
      rows={[
        [strings.Correct_attempt, correctAttempts],
        [strings.Incorrect_attempt, incorrectAttempts],
        [strings.Grade, grade ?? "N/A"],
      ]}
    />
  );
});

class ReflexScreenFactory extends GameFactory {
  createScreenDelegate(screen: ReflexScreenModel): ReflexScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore } = this.props;
    const dialogDelegate = this.createGameDialogDelegate();
    return new ReflexScreenDelegate(screen, new ReflexQuestionIterator(), {
      observer,
      batches: new TermBatchDelegate(eventBus, rootStore.setStore, "REFLEX"),
      timerDelegate: new TimerDelegate(observer, screen, () => true),
      dialogDelegate,
      requestDialogs: new RequestDialogs(dialogDelegate),
      navigatorDelegate: this.createNavigatorDelegate(),
      learningTimerDelegate: this.createLearningTimerDelegate(screen.observableLearningTimer),
      playGameWin: soundEffects.playGameWin,
    });
  }
}

interface Props {
  screen: ReflexScreenModel;
  delegate: ReflexScreenDelegate;
}

/** The reflex game from its start to its result. */
const ReflexScreen = observer(function ReflexScreen(props: Props) {
  const { screen, delegate } = props;
  const { started, showResult } = screen.gameState;
  return (
    <Screen testID={screen.screenName} observableScreen={screen} useSafeAreaView style={styles.screen}>
      {showResult ? (
        <ReflexResult
          layout={screen.screenLayout}
          result={screen.result}
          takeAnotherQuiz={delegate.restart}
          quit={delegate.quit}
        />
      ) : started ? (
        <Play {...props} />
      ) : (
        <GameStartScreen
          screenLayout={screen.screenLayout}
          name={strings.ReflexGameName}
          description={gameStrings.reflexDesc}
          icon={getGameIcon(ScreenName.REFLEX_SCREEN)}
          selectedCategoryNames={screen.selectedCategoryNames}
          back={delegate.quit}
          playNow={delegate.startGame}
        />
      )}
    </Screen>
  );
});

const Play = observer(function Play({ screen, delegate }: Props) {
  const { gameState, gameStats, screenLayout } = screen;
  const { currentQuestion } = gameState;

  return (
    <GameStage
      screenName={screen.screenName}
      layout={screenLayout}
      top={
        <>
          <StageButton
            testID="PAUSE_BTN"
            icon="pause"
            label={gameViewStrings.pause}
            onPress={delegate.pause}
          />
          <GameProgress done={gameStats.indexQuestion} total={gameStats.total} />
        </>
      }
    >
      <TimeBar state={gameState} onLeave={delegate.pause} />
      {currentQuestion ? (
        <QuestionHalves
          layout={screenLayout}
          question={<ReflexQuestionBox question={currentQuestion} />}
          answer={
            <ReflexAnswerButtons
              // Made anew, so that it takes no touch that was meant for the last question.
              key={gameStats.indexQuestion}
              question={currentQuestion}
              onAnswerPressed={delegate.handleSelectAnswer}
            />
          }
        />
      ) : null}
    </GameStage>
  );
});

const styles = StyleSheet.create({ screen: { backgroundColor: stage.ground } });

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
  model: ({ passedProps }) => createReflexModel(passedProps.selectedCategoryNames),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ({ observableScreen, screenDelegate }) => (
    <ReflexScreen screen={observableScreen} delegate={screenDelegate} />
  ),

  onUnmount: ({ screenDelegate }) => screenDelegate.clearGame(),
  onBack: ({ observableScreen, screenDelegate }) => {
    const { started, showResult } = observableScreen.gameState;
    // A game is not thrown away by one touch.
    if (!started || showResult) return false;
    screenDelegate.pause();
    return true;
  },
});
