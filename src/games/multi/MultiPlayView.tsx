import { observer } from "mobx-react-lite";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import { ClueCard } from "../framework/views/ClueCard";
import { MultiAnswerButtons } from "./MultiAnswerButtons";
import type { MultiScreenDelegate, MultiScreenModel } from "./MultiScreenDelegate";

/** On a lower screen a clip would push the last answers out of view, while the clock runs. */
const ROOMY = 660;

export const MultiPlayView = observer(function MultiPlayView(
  props: PlayViewProps<MultiScreenModel, MultiScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  const { currentQuestion } = screen.gameState;
  if (!currentQuestion) return null;
  const isLow = layout.height > layout.width && layout.height < ROOMY;
  return (
    <QuestionHalves
      layout={layout}
      clips={delegate.termClipDelegate}
      question={
        <ClueCard
          question={{ meaning: currentQuestion.correctMeaning, transcript: currentQuestion.transcript }}
          onListen={delegate.speakContext}
        />
      }
      answer={
        <MultiAnswerButtons
          gameState={screen.gameState}
          // Also without a clip: one that is found late must not move the answers from under the finger.
          inPairs={isLow && delegate.settings.autoplayVideo}
          onAnswerPressed={delegate.handleSelectAnswer}
        />
      }
    />
  );
});
