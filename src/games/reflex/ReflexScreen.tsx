import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Screen } from "@/ui-framework/containers/Screen";
import { GameProgress } from "../framework/views/GameProgress";
import { GameStage } from "../framework/views/GameStage";
import { GameStartScreen } from "../framework/views/GameStartScreen";
import { gameIds } from "../framework/views/gameIds";
import { gameViewStrings } from "../framework/views/gameViewStrings";
import { QuestionHalves } from "../framework/views/QuestionHalves";
import { StageButton } from "../framework/views/StageButton";
import { stage } from "../framework/views/stage";
import { TimeBar } from "../framework/views/TimeBar";
import { gameStrings } from "../gameStrings";
import { getGameIcon } from "../gameTable";
import type { ReflexScreenModel } from "./createReflexModel";
import { ReflexAnswerButtons } from "./ReflexAnswerButtons";
import { ReflexQuestionBox } from "./ReflexQuestionBox";
import { ReflexResult } from "./ReflexResult";
import type { ReflexScreenDelegate } from "./ReflexScreenDelegate";

interface Props {
  theme: Theme;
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

const Play = observer(function Play({ theme, screen, delegate }: Props) {
  const { gameState, gameStats, screenLayout } = screen;
  const { currentQuestion } = gameState;

  return (
    <GameStage
      screenName={screen.screenName}
      layout={screenLayout}
      top={
        <>
          <StageButton
            testID={gameIds.PAUSE_BTN}
            icon="pause"
            label={gameViewStrings.pause}
            onPress={delegate.pause}
          />
          <GameProgress done={gameStats.indexQuestion} total={gameStats.total} />
        </>
      }
    >
      <TimeBar state={gameState} />
      {currentQuestion ? (
        <QuestionHalves
          layout={screenLayout}
          question={<ReflexQuestionBox theme={theme} question={currentQuestion} />}
          answer={
            <ReflexAnswerButtons
              theme={theme}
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
