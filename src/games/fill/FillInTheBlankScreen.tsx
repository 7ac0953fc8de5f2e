import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { gameStrings } from "@/exercises/gameStrings";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { TermQueue } from "../framework/play/TermQueue";
import { AnimatedQuestion } from "../framework/views/AnimatedQuestion";
import { ClueCard } from "../framework/views/ClueCard";
import { FillInTheBlankScreenDelegate } from "./FillInTheBlankScreenDelegate";
import { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import { ObservableFillInTheBlankGameStats } from "./ObservableFillInTheBlankGameStats";
import { ObservableFillInTheBlankQuestion } from "./ObservableFillInTheBlankQuestion";
import { ObservableFillInTheBlankScreen } from "./ObservableFillInTheBlankScreen";

export const fillRules: SkillGameRules<ScreenName.FILL_IN_THE_BLANK_SCREEN> = {
  screenName: ScreenName.FILL_IN_THE_BLANK_SCREEN,
  section: "fillInTheBlank",
  mode: ModeMixGame.FILL_IN_THE_BLANK,
  skill: TypeSkillGame.WRITING,
  needsClue: true,
  hasClips: true,
  countsEveryAnswer: true,
  names: { start: "start_fillInTheBlank", finish: "fill in the blank", points: "fillInTheBlank" },
  maxLength: 300,
};

export const createFillModel = ({ selectedCategoryNames }: SkillGameParams): ObservableFillInTheBlankScreen =>
  new ObservableFillInTheBlankScreen({
    rules: fillRules,
    gameState: new ObservableFillInTheBlankGameState(),
    gameStats: new ObservableFillInTheBlankGameStats(),
    selectedCategoryNames,
  });

/** Asks for a term to be written, by its meaning or by a sentence that lacks it. */
export class FillInTheBlankQuestionIterator extends TermQueue<ObservableFillInTheBlankQuestion> {
  protected createQuestion(term: GameTerm): ObservableFillInTheBlankQuestion {
    const { questionId, vocabularyTerm, transcript, meaning, audio_f, audio_m } = askTerm(term);
    return new ObservableFillInTheBlankQuestion(
      questionId,
      vocabularyTerm,
      undefined,
      transcript,
      meaning,
      audio_f,
      audio_m,
    );
  }
}

const FillPlayView = observer(function FillPlayView(
  props: PlayViewProps<ObservableFillInTheBlankScreen, FillInTheBlankScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  const { gameState } = screen;
  const { currentQuestion, langCode, checking, showCorrectAnswer, getAnswer } = gameState;
  // A term that is asked again starts with an empty field; until then its last answer stands beside the right one.
  const fieldKey = useMemo(
    () => `${currentQuestion?.questionId} ${delegate.getCurFalse()}`,
    [currentQuestion, delegate],
  );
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

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.FILL_IN_THE_BLANK_SCREEN]: SkillGameParams;
  }
}

export const FillInTheBlankScreenContainer = defineSkillGame({
  rules: fillRules,
  getTexts: () => ({ name: gameStrings.fillName, description: gameStrings.fillDesc }),
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  createModel: createFillModel,
  createDelegate: (screen, tools) =>
    new FillInTheBlankScreenDelegate(screen, tools, fillRules, new FillInTheBlankQuestionIterator()),
  playView: FillPlayView,
});
