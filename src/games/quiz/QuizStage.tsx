import type { ReactNode } from "react";
import { strings } from "@/core/strings/strings";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

interface Props {
  screen: ObservableScreen;
  /** The place of the question, from 0, and how many there are. Absent beside the result. */
  progress?: readonly [index: number, total: number];
  quit(): void;
  children: ReactNode;
}

/** The screen on which a quiz is taken. It can be left at any time. */
export const QuizStage = ({ screen, progress, quit, children }: Props) => (
  <Screen
    testID={screen.screenName}
    observableScreen={screen}
    useSafeAreaView
    style={{ backgroundColor: stage.ground }}
  >
    <GameStage
      step={progress?.[0]}
      screenName={screen.screenName}
      layout={screen.screenLayout}
      top={
        <>
          <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={quit} />
          {progress ? <GameProgress done={progress[0]} total={progress[1]} /> : null}
        </>
      }
    >
      {children}
    </GameStage>
  </Screen>
);
