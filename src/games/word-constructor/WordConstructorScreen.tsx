/*
 * Makes the screen of the letter-building game by adding a settings screen and a play view to the
 * shared game logic. The view shows the clue and the letter board side by side; the board works on
 * the game state, and a submit goes back to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { LetterBoard } from "@/exercises/letters/LetterBoard";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ClueCard } from "../framework/views/ClueCard";
import { wordConstructorGame } from "./WordConstructorScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_CONSTRUCTOR_SCREEN]: SkillGameParams;
  }
}

export const WordConstructorScreenContainer = defineSkillGame({
  ...wordConstructorGame,
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  // The view is laid out from the size it is given: it sets showsEnd only while the width is below
  // the height.
  playView: ({ screen: { gameState }, delegate, layout }) => {
    const { currentQuestion } = gameState;
    // Without a current question there is no clue and no letters to show, so nothing is drawn.
    if (!currentQuestion) return null;
    const { meaning, hint, transcript } = currentQuestion;
    return (
      <QuestionHalves
        layout={layout}
        showsEnd={layout.width < layout.height}
        summary={meaning || hint || transcript}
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
  },
});
