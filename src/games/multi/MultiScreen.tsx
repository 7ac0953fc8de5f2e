import { observer } from "mobx-react-lite";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ClueCard } from "../framework/views/ClueCard";
import { MultiAnswerButtons } from "./MultiAnswerButtons";
import { MultiQuestionIterator } from "./MultiQuestionIterator";
import { MultiScreenDelegate, type MultiScreenModel } from "./MultiScreenDelegate";
import { ObservableMultiGameStats } from "./ObservableMultiGameStats";
import type { ObservableMultiQuestion } from "./ObservableMultiQuestion";
import { ObservableMultiScreen } from "./ObservableMultiScreen";

export const multiRules: SkillGameRules<ScreenName.MULTI_SCREEN> = {
  screenName: ScreenName.MULTI_SCREEN,
  section: "multi",
  mode: ModeMixGame.MULTIPLE_CHOICE,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  hasClips: true,
  names: { start: "multi", finish: "multiple choice", points: "multi" },
};

export const createMultiModel = ({ selectedCategoryNames }: SkillGameParams): MultiScreenModel =>
  new ObservableMultiScreen({
    rules: multiRules,
    gameState: new ObservableSkillGameState<ObservableMultiQuestion>(),
    gameStats: new ObservableMultiGameStats(),
    selectedCategoryNames,
  });

/** On a lower screen a clip would push the last answers out of view, while the clock runs. */
const ROOMY = 660;

const MultiPlayView = observer(function MultiPlayView(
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

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MULTI_SCREEN]: SkillGameParams;
  }
}

export const MultiScreenContainer = defineSkillGame({
  rules: multiRules,
  getTexts: () => ({ name: strings.MultiGameName, description: strings.Select_a_correct_answer }),
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  createModel: createMultiModel,
  createDelegate: (screen, tools) =>
    new MultiScreenDelegate(screen, tools, multiRules, new MultiQuestionIterator()),
  playView: MultiPlayView,
});
