import { ScreenName } from "@/core/enums/ScreenName";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ClueCard } from "../framework/views/ClueCard";
import { MultiAnswerButtons } from "./MultiAnswerButtons";
import { multiGame } from "./MultiScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MULTI_SCREEN]: SkillGameParams;
  }
}

/** On a lower screen a clip would push the last answers out of view, while the clock runs. */
const ROOMY = 660;

export const MultiScreenContainer = defineSkillGame({
  ...multiGame,
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  playView: ({ screen, delegate, layout }) => {
    const { currentQuestion } = screen.gameState;
    if (!currentQuestion) return null;
    const { correctMeaning: meaning, transcript, hint } = currentQuestion;
    const isLow = layout.height > layout.width && layout.height < ROOMY;
    return (
      <QuestionHalves
        layout={layout}
        clips={delegate.termClipDelegate}
        question={<ClueCard question={{ meaning, transcript, hint }} onListen={delegate.speakContext} />}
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
  },
});
