/*
 * Defines the game in which the learner types a missing term. The rules come from `fillGame`,
 * while this code adds the settings screen and the play view. The view reads the question and the
 * state of the answer from the game state and passes typing, submitting and skipping to the
 * delegate, so it decides nothing about right or wrong.
 */
import { useMemo } from "react";
import { ScreenName } from "@/core/enums/ScreenName";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ClueCard } from "../framework/views/ClueCard";
import { fillGame } from "./FillInTheBlankScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.FILL_IN_THE_BLANK_SCREEN]: SkillGameParams;
  }
}

export const FillInTheBlankScreenContainer = defineSkillGame({
  ...fillGame,
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  // The field's key is worked out anew when the question object changes, not after a wrong try, so
  // the learner can mend what has been typed.
  playView: ({ screen, delegate, layout }) => {
    const { gameState } = screen;
    const { currentQuestion, langCode, checking, showCorrectAnswer, getAnswer } = gameState;
    // A term that is asked again starts with an empty field; until then its last answer stands beside the right one.
    const fieldKey = useMemo(
      () => `${currentQuestion?.questionId} ${delegate.getCurFalse()}`,
      [currentQuestion, delegate],
    );
    // Comes after `useMemo` because React needs the same hooks in the same order at every render,
    // with or without a question.
    if (!currentQuestion) return null;
    // While an answer is being checked the field is locked and the skip button gets no action,
    // even if skipping is allowed.
    return (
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
    );
  },
});
