import { observer } from "mobx-react-lite";
import type { ObservableFillInTheBlankScreen } from "../framework/models/ObservableFillInTheBlankScreen";
import type { PlayViewProps } from "../framework/play/defineSkillGame";
import { ClueCard } from "../framework/views/ClueCard";
import { QuestionHalves } from "../framework/views/QuestionHalves";
import { RightAnswer } from "../framework/views/RightAnswer";
import { SkipBtn } from "../framework/views/SkipBtn";
import { TermAnswerInput } from "../framework/writing/TermAnswerInput";
import type { FillScreenDelegate } from "./FillScreenDelegate";

export const FillPlayView = observer(function FillPlayView(
  props: PlayViewProps<ObservableFillInTheBlankScreen, FillScreenDelegate>,
) {
  const { screen, delegate, theme, layout } = props;
  const { currentQuestion, langCode, checking, showCorrectAnswer, getAnswer } = screen.gameState;
  if (!currentQuestion) return null;
  return (
    <QuestionHalves
      layout={layout}
      question={<ClueCard theme={theme} question={currentQuestion} onListen={delegate.readQuestion} />}
      answer={
        <>
          <TermAnswerInput
            // A term that is asked again starts with an empty field.
            key={`${currentQuestion.questionId} ${delegate.getCurFalse()}`}
            testID="ANSWER_INPUT"
            theme={theme}
            textCorrect={getAnswer}
            langCode={langCode}
            isLocked={checking}
            onSubmit={delegate.submit}
          />
          {showCorrectAnswer ? <RightAnswer text={getAnswer} /> : null}
          <SkipBtn skip={delegate.canSkip && !checking ? delegate.skip : undefined} />
        </>
      }
    />
  );
});
