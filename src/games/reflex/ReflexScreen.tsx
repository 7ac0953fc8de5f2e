import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { gameStrings } from "@/exercises/gameStrings";
import { getGameIcon } from "@/exercises/gameTable";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { Screen } from "@/ui-framework/containers/Screen";
import { GameStartScreen } from "../framework/views/GameStartScreen";
import type { ReflexScreenModel } from "./createReflexModel";
import { ReflexAnswerButtons } from "./ReflexAnswerButtons";
import { ReflexQuestionBox } from "./ReflexQuestionBox";
import { ReflexResult } from "./ReflexResult";
import type { ReflexScreenDelegate } from "./ReflexScreenDelegate";

interface Props {
  screen: ReflexScreenModel;
  delegate: ReflexScreenDelegate;
}

/** The reflex game from its start to its result. */
export const ReflexScreen = observer(function ReflexScreen(props: Props) {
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
