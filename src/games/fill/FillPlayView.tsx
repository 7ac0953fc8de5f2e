/*
 * Renders one question of the written game: the clue card and a field where the term is typed. The
 * game state decides what is shown, and the learner's acts go back through the delegate's type,
 * submit and skip. Being an observer, the view renders again when a value that it read changes,
 * such as answersMore, which may be filled in after the question is up.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import { AnimatedQuestion } from "../framework/views/AnimatedQuestion";
import { ClueCard } from "../framework/views/ClueCard";
import type { FillInTheBlankScreenDelegate } from "./FillInTheBlankScreenDelegate";
import type { ObservableFillInTheBlankScreen } from "./ObservableFillInTheBlankScreen";

export const FillPlayView = observer(function FillPlayView(
  props: PlayViewProps<ObservableFillInTheBlankScreen, FillInTheBlankScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  const { gameState } = screen;
  // The key built below follows the question object, not each change of getCurFalse: a mistake
  // made while the question stands doesn't mount the field anew and lose what was typed.
  const { currentQuestion, langCode, checking, showCorrectAnswer, getAnswer } = gameState;
  // A term that is asked again starts with an empty field; until then its last answer stands beside the right one.
  const fieldKey = useMemo(
    () => `${currentQuestion?.questionId} ${delegate.getCurFalse()}`,
    [currentQuestion, delegate],
  );
  // Stays below useMemo: React needs the same hooks in the same order on each render, with or
  // without a question.
  if (!currentQuestion) return null;
  return (
    <AnimatedQuestion
      animation={gameState.shouldRunFadeOutAnimation ? "fadeOut" : null}
      onEnd={delegate.endFadeOut}
    >
      <QuestionHalves
        layout={layout}
        clips={delegate.termClipDelegate}
        question={<ClueCard question={currentQuestion} onListen={delegate.speakContext} />}
        answer={
          <>
            <TermAnswerInput
              key={fieldKey}
              testID="ANSWER_INPUT"
              textCorrect={getAnswer}
              langCode={langCode}
              isLocked={checking}
              autoFocus={delegate.settings.autoShowKeyboard}
              marksMistakes={delegate.settings.highlightOnError}
              synonyms={currentQuestion.answersMore}
              onType={delegate.type}
              checkAnswer={delegate.submit}
            />
            {showCorrectAnswer ? <RightAnswer text={getAnswer} /> : null}
            <SkipBtn skip={delegate.canSkip && !checking ? delegate.skip : undefined} />
          </>
        }
      />
    </AnimatedQuestion>
  );
});
