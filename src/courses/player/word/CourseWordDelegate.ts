/*
 * Runs a question in which a word is built from letters, and ties the letter board's state to the
 * player's score and hearts. `submit` hands a right word to the player. For a wrong one it counts
 * a mistake, waits, and then empties only the wrong slots. The `checking` flag orders this by
 * blocking further submissions until the wrong letters are gone.
 */
import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import {
  type BuiltTerm,
  ObservableWordConstructorGameState,
} from "@/exercises/letters/ObservableWordConstructorGameState";
import { WordConstructorDelegate } from "@/exercises/letters/WordConstructorDelegate";
import type { QuestionPlayer } from "../QuestionPlayer";

/** Wrong letters are seen before they go back to the keys. */
const WRONG_DURATION = 900;

/** Lets a word be built from its letters, and mended until it is right. */
export class CourseWordDelegate {
  readonly gameState = new ObservableWordConstructorGameState({ started: true });
  readonly letters = new WordConstructorDelegate(this.gameState);

  constructor(
    model: BuiltTerm,
    private readonly player: QuestionPlayer,
  ) {
    runInAction(() => {
      this.gameState.currentQuestion = model;
      this.gameState.resetSession();
    });
  }

  readonly submit = (): void => {
    const { gameState, player } = this;
    if (gameState.checking || !gameState.isComplete) return;
    runInAction(() => {
      gameState.checking = true;
    });
    // `checking` stays set after a right word, so it cannot be handed in twice. With `usedHint` at
    // 2, two mistakes are counted before the player takes the answer.
    if (gameState.isCorrect) {
      // Each hint costs as much as a mistake.
      for (let hint = 0; hint < gameState.usedHint; hint++) player.setFalseHitEnter();
      player.handleAnswerCorrect();
      return;
    }
    player.setFalseHitEnter();
    player.setHeartAndCheckOver();
    setTimeout(this.takeWrongBack, WRONG_DURATION);
  };

  /**
   * Hands in a right word that is still waiting and tells whether there was one. A wrong or
   * unfinished word is left untouched and costs nothing.
   */
  readonly takeWaiting = (): boolean => {
    const { isCorrect } = this.gameState;
    if (isCorrect) this.submit();
    return isCorrect;
  };

  readonly skipQuestionCommon = (): void => {
    runInAction(() => Object.assign(this.gameState, { checking: true, showCorrectAnswer: true }));
    this.player.handleAnswerCorrect({ withoutPoints: true });
  };

  getNumFalseToShowSkip(): boolean {
    return !this.gameState.checking && this.player.getFalseHitEnter() >= get("numFalseShowSkipFillGame");
  }

  private readonly takeWrongBack = (): void =>
    runInAction(() => {
      const { gameState } = this;
      gameState.slots.forEach((_, slot) => {
        if (!gameState.isSlotCorrect(slot)) gameState.slots[slot] = undefined;
      });
      gameState.checking = false;
    });
}
