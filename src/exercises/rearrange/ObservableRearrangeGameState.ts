import { action, computed, observable } from "mobx";
import { ObservableSkillGameState } from "../play/ObservableSkillGameState";
import type { ObservableRearrangeQuestion } from "./ObservableRearrangeQuestion";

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
