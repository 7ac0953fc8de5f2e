import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { Screen } from "@/ui-framework/containers/Screen";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import type { AtomBoard } from "../board/AtomBoard";
import { AtomQuestion } from "../views/AtomQuestion";
import { AtomStage } from "../views/AtomStage";
import type { AtomPlayScreenDelegate } from "./AtomPlayScreenDelegate";

interface Props {
  screen: AtomBoard;
  delegate: AtomPlayScreenDelegate;
}

export const AtomPlayScreen = observer(function AtomPlayScreen({ screen, delegate }: Props) {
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
