/*
 * Shows the current question of the word building game: the clue card in one half, the letter
 * board in the other. The board gets the game state and the letters' delegate directly, and its
 * answer goes back through delegate.onSubmit.
 */
import { observer } from "mobx-react-lite";
import { LetterBoard } from "@/exercises/letters/LetterBoard";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import { ClueCard } from "../framework/views/ClueCard";
import type {
  WordConstructorScreenDelegate,
  WordConstructorScreenModel,
} from "./WordConstructorScreenDelegate";

/**
 * speakContext and onSubmit are passed on without their object, so both must stay bound to the
 * delegate.
 */
export const WordConstructorPlayView = observer(function WordConstructorPlayView(
  props: PlayViewProps<WordConstructorScreenModel, WordConstructorScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  const { gameState } = screen;
  const { currentQuestion } = gameState;
  // Without a current question nothing is drawn; as an observer, the view appears once one is set.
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
