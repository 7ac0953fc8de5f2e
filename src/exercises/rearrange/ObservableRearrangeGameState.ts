import { action, computed, observable } from "mobx";
import { ObservableSkillGameState } from "../play/ObservableSkillGameState";
import type { SkillQuestion } from "../play/SkillGameModel";

/** Asks for a sentence, or for a term alone, to be put together. `transcript` is what comes out. */
export interface ObservableRearrangeQuestion extends SkillQuestion {
  meaning: string;
  /** In the right order. */
  correctAnswers: readonly string[];
  /** In the order shown. */
  randomAnswers: readonly string[];
}

export class ObservableRearrangeGameState extends ObservableSkillGameState<ObservableRearrangeQuestion> {
  /** The places, in `randomAnswers`, of the pieces picked so far. */
  readonly currentAnswerOrder = observable.array<number>([]);
  @observable accessor numOfHintsUsedForCurrentQuestion = 0;
  /** The piece that comes next is pointed out. */
  @observable accessor hintShow = false;
  /** The pieces that were touched out of order, by term. */
  readonly numFalseHitEnter = observable.map<string, number>();

  @action resetSession(): void {
    this.currentAnswerOrder.clear();
    this.numOfHintsUsedForCurrentQuestion = 0;
    this.hintShow = false;
  }

  @computed get isComplete(): boolean {
    return this.currentAnswerOrder.length === this.currentQuestion?.correctAnswers.length;
  }

  @computed get isCurrentAnswerCorrect(): boolean {
    return this.isComplete && this.currentAnswerOrder.every((_, place) => this.isPlaceCorrect(place));
  }

  /** Pieces that read the same stand for each other. */
  isPlaceCorrect(place: number): boolean {
    const { randomAnswers, correctAnswers } = this.currentQuestion ?? {};
    const index = this.currentAnswerOrder[place];
    return index !== undefined && randomAnswers?.[index] === correctAnswers?.[place];
  }
}
