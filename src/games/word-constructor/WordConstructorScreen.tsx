import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { LetterBoard } from "@/exercises/letters/LetterBoard";
import { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ClueCard } from "../framework/views/ClueCard";
import { ObservableWordConstructorGameStats } from "./ObservableWordConstructorGameStats";
import { ObservableWordConstructorScreen } from "./ObservableWordConstructorScreen";
import {
  WordConstructorScreenDelegate,
  type WordConstructorScreenModel,
} from "./WordConstructorScreenDelegate";
import { wordConstructorRules } from "./wordConstructorRules";

export const createWordConstructorModel = ({
  selectedCategoryNames,
}: SkillGameParams): WordConstructorScreenModel =>
  new ObservableWordConstructorScreen({
    rules: wordConstructorRules,
    gameState: new ObservableWordConstructorGameState(),
    gameStats: new ObservableWordConstructorGameStats(),
    selectedCategoryNames,
  });

const WordConstructorPlayView = observer(function WordConstructorPlayView(
  props: PlayViewProps<WordConstructorScreenModel, WordConstructorScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  const { gameState } = screen;
  const { currentQuestion } = gameState;
  if (!currentQuestion) return null;
  return (
    <QuestionHalves
      layout={layout}
      clips={delegate.termClipDelegate}
      question={<ClueCard question={currentQuestion} onListen={delegate.speakContext} />}
      answer={
        <LetterBoard
          gameState={gameState}
          letters={delegate.wordConstructorDelegate}
          onSubmit={delegate.onSubmit}
        />
      }
    />
  );
});

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_CONSTRUCTOR_SCREEN]: SkillGameParams;
  }
}

export const WordConstructorScreenContainer = defineSkillGame({
  rules: wordConstructorRules,
  getTexts: () => ({ name: gameStrings.constructorName, description: gameStrings.constructorDesc }),
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  createModel: createWordConstructorModel,
  createDelegate: (screen, tools) => new WordConstructorScreenDelegate(screen, tools),
  playView: WordConstructorPlayView,
});
