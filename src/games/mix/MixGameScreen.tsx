import { observer } from "mobx-react-lite";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { LetterBoard } from "@/exercises/letters/LetterBoard";
import { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import { SpeakScreen } from "@/exercises/speaking/question/SpeakScreen";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ClueCard } from "../framework/views/ClueCard";
import { MultiAnswerButtons } from "../multi/MultiAnswerButtons";
import { AnswerClip } from "./AnswerClip";
import { MixGameScreenDelegate, type MixGameScreenModel } from "./MixGameScreenDelegate";
import type { MixQuestion } from "./MixQuestion";
import { mixRules } from "./mixRules";
import { ObservableMixGameGameStats } from "./ObservableMixGameGameStats";

export const createMixModel = ({ selectedCategoryNames }: SkillGameParams): MixGameScreenModel =>
  new ObservableSpokenGameScreen({
    rules: mixRules,
    gameState: new ObservableWordConstructorGameState<MixQuestion>(),
    gameStats: new ObservableMixGameGameStats(),
    selectedCategoryNames,
  });

type Props = PlayViewProps<MixGameScreenModel, MixGameScreenDelegate>;

/** Each question looks as it does in its own game. */
const MixPlayView = observer(function MixPlayView(props: Props) {
  const { screen, delegate, layout } = props;
  const { currentQuestion, checking } = screen.gameState;
  if (!currentQuestion) return null;
  if (delegate.termClipDelegate.clip) return <AnswerClip delegate={delegate.termClipDelegate} />;
  if (currentQuestion.mode === ModeMixGame.SPEAK)
    return (
      <SpeakScreen
        layout={layout}
        question={currentQuestion}
        speakGameDelegate={delegate.speakGameDelegate}
        isLocked={checking}
        onListen={delegate.listen}
        onNext={delegate.submitSpeech}
        onSkip={delegate.skipSpeech}
      />
    );
  return (
    <QuestionHalves
      layout={layout}
      question={<ClueCard question={currentQuestion} onListen={delegate.speakContext} />}
      answer={<Answer {...props} />}
    />
  );
});

const Answer = observer(function Answer({ screen, delegate }: Props) {
  const { gameState } = screen;
  const { currentQuestion, checking, showCorrectAnswer } = gameState;
  switch (currentQuestion?.mode) {
    case ModeMixGame.MULTIPLE_CHOICE:
      return <MultiAnswerButtons gameState={gameState} onAnswerPressed={delegate.handleSelectAnswer} />;
    case ModeMixGame.WORD_CONSTRUCTOR:
      return (
        <LetterBoard
          gameState={gameState}
          letters={delegate.wordConstructorDelegate}
          onSubmit={delegate.submitLetters}
        />
      );
    case ModeMixGame.FILL_IN_THE_BLANK:
      return (
        <>
          <TermAnswerInput
            // The next question starts with an empty field, also when it is the same.
            key={`${currentQuestion.questionId} ${delegate.getCurFalse()}`}
            testID="ANSWER_INPUT"
            textCorrect={currentQuestion.vocabularyTerm}
            langCode={delegate.languageCode}
            isLocked={checking}
            autoFocus={delegate.settings.autoShowKeyboard}
            marksMistakes={delegate.settings.highlightOnError}
            synonyms={currentQuestion.answersMore}
            onType={delegate.type}
            onSubmit={delegate.submitText}
          />
          {showCorrectAnswer ? <RightAnswer text={currentQuestion.vocabularyTerm} /> : null}
          <SkipBtn skip={delegate.canSkip && !checking ? delegate.skip : undefined} />
        </>
      );
    default:
      return null;
  }
});

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MIX_GAME_SCREEN]: SkillGameParams;
  }
}

export const MixGameScreenContainer = defineSkillGame({
  rules: mixRules,
  getTexts: () => ({ name: gameStrings.mixName, description: gameStrings.mixDesc }),
  settingsScreen: ScreenName.MIX_GAME_SETTINGS_SCREEN,
  createModel: createMixModel,
  createDelegate: (screen, tools) => new MixGameScreenDelegate(screen, tools),
  playView: MixPlayView,
});
