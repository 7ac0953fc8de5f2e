/*
 * Builds the speak game's screen by adding a play view to the parts that speakGame already holds.
 * The view hands the current question and the delegate's handlers to SpeakScreen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SpeakScreen } from "@/exercises/speaking/question/SpeakScreen";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { speakGame } from "./SpeakScreenDelegate";

/**
 * Merged into the shared interface, so that navigation to this screen is checked against
 * SkillGameParams.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPEAK_SCREEN]: SkillGameParams;
  }
}

export const SpeakScreenContainer = defineSkillGame({
  ...speakGame,
  // Renders nothing while there is no current question.
  playView: ({ screen: { gameState }, delegate, layout }) =>
    gameState.currentQuestion ? (
      <SpeakScreen
        layout={layout}
        clips={delegate.termClipDelegate}
        question={gameState.currentQuestion}
        speakGameDelegate={delegate.speakGameDelegate}
        isLocked={gameState.checking}
        onListen={delegate.listen}
        onNext={delegate.submit}
        onSkip={delegate.skipSpeech}
      />
    ) : null,
});
