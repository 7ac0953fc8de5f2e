import { runInAction } from "mobx";
import type { ObservableRearrangeGameState } from "./ObservableRearrangeGameState";

const HINTS = 3;

/** Moves pieces between the stock and the answer. */
export class RearrangeDelegate {
  constructor(private readonly gameState: ObservableRearrangeGameState) {}

  get hintsLeft(): number {
    return HINTS - this.gameState.numOfHintsUsedForCurrentQuestion;
  }

  /** Adds a piece to the end of the answer. */
  readonly onPressQuestion = (index: number): void => {
    const { currentAnswerOrder, checking } = this.gameState;
    if (!checking && !currentAnswerOrder.includes(index)) runInAction(() => currentAnswerOrder.push(index));
  };

  /** Takes the piece at this place of the answer back. */
  readonly onPressAnswer = (place: number): void => {
    const { currentAnswerOrder, checking } = this.gameState;
    if (!checking) runInAction(() => currentAnswerOrder.splice(place, 1));
  };

  /** Keeps what is right from the start on, and adds the next piece to it. */
  readonly showHint = (): void => {
    const { gameState } = this;
    const { currentAnswerOrder, currentQuestion, checking } = gameState;
    if (checking || !currentQuestion || gameState.isCurrentAnswerCorrect || this.hintsLeft <= 0) return;
    const { randomAnswers, correctAnswers } = currentQuestion;
    const wrong = currentAnswerOrder.findIndex((_, place) => !gameState.isPlaceCorrect(place));
    const kept = wrong < 0 ? currentAnswerOrder.slice() : currentAnswerOrder.slice(0, wrong);
    const next = randomAnswers.findIndex(
      (piece, index) => piece === correctAnswers[kept.length] && !kept.includes(index),
    );
    runInAction(() => {
      currentAnswerOrder.replace([...kept, next]);
      gameState.numOfHintsUsedForCurrentQuestion++;
    });
  };
}
