import { runInAction } from "mobx";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import type { ObservableRearrangeGameState } from "./ObservableRearrangeGameState";

const HINTS = 3;

/** Moves pieces between the stock and the answer, in the game and in the lessons of a course. */
export class RearrangeDelegate {
  constructor(private readonly gameState: ObservableRearrangeGameState) {}

  get hintsLeft(): number {
    return HINTS - this.gameState.numOfHintsUsedForCurrentQuestion;
  }

  /** The piece that a hint points to; -1 without a hint. */
  get hinted(): number {
    return this.gameState.hintShow ? this.findNext(this.gameState.currentAnswerOrder) : -1;
  }

  readonly reset = (): void => this.gameState.resetSession();

  /** Adds a piece to the end of the answer. */
  readonly onPressQuestion = (index: number): void => {
    if (!this.isInStock(index)) return;
    soundEffects.playTab();
    runInAction(() => this.gameState.currentAnswerOrder.push(index));
  };

  /** Takes the piece only if it is the next one. */
  readonly onPressQuestionCheckFalse = (index: number, onComplete: () => void, onWrong: () => void): void => {
    const { currentQuestion, currentAnswerOrder } = this.gameState;
    if (!currentQuestion || !this.isInStock(index)) return;
    if (currentQuestion.randomAnswers[index] !== currentQuestion.correctAnswers[currentAnswerOrder.length]) {
      soundEffects.playTab();
      onWrong();
      return;
    }
    this.onPressQuestion(index);
    if (this.gameState.isComplete) onComplete();
  };

  /** Takes the piece at this place of the answer back. */
  readonly onPressAnswer = (place: number): void => {
    const { currentAnswerOrder, checking } = this.gameState;
    if (checking) return;
    soundEffects.playTab();
    runInAction(() => currentAnswerOrder.splice(place, 1));
  };

  /** Checks a complete answer. */
  handleSelectAnswer(onCorrect: () => void, onIncorrect: () => void): void {
    const { isComplete, isCurrentAnswerCorrect, checking } = this.gameState;
    if (!isComplete || checking) return;
    soundEffects[isCurrentAnswerCorrect ? "playCorrect" : "playInCorrect"]();
    if (isCurrentAnswerCorrect) onCorrect();
    else onIncorrect();
  }

  updateHitEnterFail(termId: string): void {
    runInAction(() => this.gameState.numFalseHitEnter.set(termId, this.getHitEnterFail(termId) + 1));
  }

  getHitEnterFail(termId: string): number {
    return this.gameState.numFalseHitEnter.get(termId) ?? 0;
  }

  /** From now on the next piece is pointed out. It costs none of the learner's hints. */
  readonly showHintForce = (): void =>
    runInAction(() => {
      this.gameState.hintShow = true;
    });

  /** Keeps what is right from the start on, and adds the next piece to it. */
  readonly showHint = (): void => {
    const { gameState } = this;
    const { currentAnswerOrder, currentQuestion, checking } = gameState;
    if (checking || !currentQuestion || gameState.isCurrentAnswerCorrect || this.hintsLeft <= 0) return;
    const wrong = currentAnswerOrder.findIndex((_, place) => !gameState.isPlaceCorrect(place));
    const kept = wrong < 0 ? currentAnswerOrder.slice() : currentAnswerOrder.slice(0, wrong);
    runInAction(() => {
      currentAnswerOrder.replace([...kept, this.findNext(kept)]);
      gameState.numOfHintsUsedForCurrentQuestion++;
    });
  };

  private isInStock(index: number): boolean {
    const { currentAnswerOrder, checking } = this.gameState;
    return !checking && !currentAnswerOrder.includes(index);
  }

  private findNext(placed: readonly number[]): number {
    const { randomAnswers = [], correctAnswers = [] } = this.gameState.currentQuestion ?? {};
    return randomAnswers.findIndex(
      (piece, index) => piece === correctAnswers[placed.length] && !placed.includes(index),
    );
  }
}
