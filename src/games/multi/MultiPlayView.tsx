import { observer } from "mobx-react-lite";
import type { PlayViewProps } from "../framework/play/defineSkillGame";
import { ClueCard } from "../framework/views/ClueCard";
import { MultiAnswerButtons } from "../framework/views/MultiAnswerButtons";
import { QuestionHalves } from "../framework/views/QuestionHalves";
import type { MultiScreenDelegate, MultiScreenModel } from "./MultiScreenDelegate";

export const MultiPlayView = observer(function MultiPlayView(
  props: PlayViewProps<MultiScreenModel, MultiScreenDelegate>,
) {
  const { screen, delegate, theme, layout } = props;
  const { currentQuestion } = screen.gameState;
  if (!currentQuestion) return null;
  return (
    <QuestionHalves
      layout={layout}
      clips={delegate.termClipDelegate}
      question={
        <ClueCard
          theme={theme}
          question={{ meaning: currentQuestion.correctMeaning, transcript: currentQuestion.transcript }}
          onListen={delegate.speakContext}
        />
      }
      answer={
        <MultiAnswerButtons
          theme={theme}
          gameState={screen.gameState}
          onAnswerPressed={delegate.handleSelectAnswer}
        />
      }
    />
  );
});
