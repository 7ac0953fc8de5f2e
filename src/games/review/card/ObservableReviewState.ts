import { action, observable, observableRef } from "mobx";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { ReviewQuestion } from "./ReviewIterator";

/** The card in view, and how far the lesson has come. */
export class ObservableReviewState {
  @observableRef accessor vocabulary: ObservableVocabulary;
  @observable accessor currentQuestionType: ReviewQuestion["questionType"];
  /** How many cards were passed. */
  @observable accessor currentIndex = 0;
  @observable accessor shouldShowAnswer = false;
  /** The card clears it when it has left: only then the next one comes. */
  @observable accessor shouldRunFadeOutAnimation = false;

  constructor(
    { vocabulary, questionType }: ReviewQuestion,
    readonly total: number,
  ) {
    this.vocabulary = vocabulary;
    this.currentQuestionType = questionType;
  }

  @action setUpItem({ vocabulary, questionType }: ReviewQuestion, index: number): void {
    this.vocabulary = vocabulary;
    this.currentQuestionType = questionType;
    this.currentIndex = index;
    this.shouldShowAnswer = false;
  }
}
