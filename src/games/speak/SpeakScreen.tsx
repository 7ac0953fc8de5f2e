import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { SpeakScreen } from "@/exercises/speaking/question/SpeakScreen";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ObservableSpeakGameStats } from "./ObservableSpeakGameStats";
import { SpeakScreenDelegate, type SpeakScreenModel } from "./SpeakScreenDelegate";
import { speakRules } from "./speakRules";

export const createSpeakModel = ({ selectedCategoryNames }: SkillGameParams): SpeakScreenModel =>
  new ObservableSpokenGameScreen({
    rules: speakRules,
    gameState: new ObservableSkillGameState<ObservableSpeakQuestion>(),
    gameStats: new ObservableSpeakGameStats(),
    selectedCategoryNames,
  });

const SpeakPlayView = observer(function SpeakPlayView(
  props: PlayViewProps<SpeakScreenModel, SpeakScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  const { currentQuestion, checking } = screen.gameState;
  if (!currentQuestion) return null;
  return (
    <SpeakScreen
      layout={layout}
      clips={delegate.termClipDelegate}
      question={currentQuestion}
      speakGameDelegate={delegate.speakGameDelegate}
      isLocked={checking}
      onListen={delegate.listen}
      onNext={delegate.submit}
      onSkip={delegate.skipSpeech}
    />
  );
});

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPEAK_SCREEN]: SkillGameParams;
  }
}

export const SpeakScreenContainer = defineSkillGame({
  rules: speakRules,
  getTexts: () => ({ name: gameStrings.speakName, description: gameStrings.speakDesc }),
  createModel: createSpeakModel,
  createDelegate: (screen, tools) => new SpeakScreenDelegate(screen, tools),
  playView: SpeakPlayView,
});
