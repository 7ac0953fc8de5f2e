import { observer } from "mobx-react-lite";
import type { ObservableFillInTheBlankScreen } from "../framework/models/ObservableFillInTheBlankScreen";
import type { PlayViewProps } from "../framework/play/defineSkillGame";
import { AnimatedQuestion } from "../framework/views/AnimatedQuestion";
import { ClueCard } from "../framework/views/ClueCard";
import { QuestionHalves } from "../framework/views/QuestionHalves";
import { RightAnswer } from "../framework/views/RightAnswer";
import { SkipBtn } from "../framework/views/SkipBtn";
import { TermAnswerInput } from "../framework/writing/TermAnswerInput";
import { WrongAnswerNote } from "../framework/writing/WrongAnswerNote";
import type { FillInTheBlankScreenDelegate } from "./FillInTheBlankScreenDelegate";

export const FillPlayView = observer(function FillPlayView(
  props: PlayViewProps<ObservableFillInTheBlankScreen, FillInTheBlankScreenDelegate>,
) {
  const { screen, delegate, theme, layout } = props;
  const { gameState } = screen;
  const { currentQuestion, currentAnswer, langCode, checking, showCorrectAnswer, getAnswer } = gameState;
  if (!currentQuestion) return null;
  return (
    <AnimatedQuestion
      animation={gameState.shouldRunFadeOutAnimation ? "fadeOut" : null}
      onEnd={delegate.endFadeOut}
    >
      <QuestionHalves
        layout={layout}
        clips={delegate.termClipDelegate}
        question={<ClueCard theme={theme} question={currentQuestion} onListen={delegate.speakContext} />}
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
              autoFocus={delegate.settings.autoShowKeyboard}
              marksMistakes={delegate.settings.highlightOnError}
              checkAnswer={delegate.submit}
            />
            {currentAnswer && !checking ? (
              <WrongAnswerNote isPartial={gameState.isCurrentAnswerPartiallyCorrect} />
            ) : null}
            {showCorrectAnswer ? <RightAnswer text={getAnswer} /> : null}
            <SkipBtn skip={delegate.canSkip && !checking ? delegate.skip : undefined} />
          </>
        }
      />
    </AnimatedQuestion>
  );
});
