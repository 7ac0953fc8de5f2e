/*
 * Holds the observable state of a card lesson: the iterator that orders the terms, the card now in
 * view, and whether its example is being read. The first card is taken from the iterator at
 * construction; later ones are put in through `setUpItem`.
 */
import { action, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { LearningType } from "@/core/enums/LearningType";
import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { ObservableReviewLesson, type ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import { ReviewIterator, type ReviewQuestion } from "./ReviewIterator";

/** The card in view, and how far the lesson has come. */
export class ObservableReviewState {
  @observableRef accessor vocabulary: ObservableVocabulary;
  @observable accessor currentQuestionType: ReviewQuestion["questionType"];
  /** How many cards were passed. */
  @observable accessor currentIndex = 0;
  @observable accessor shouldShowAnswer = false;
  /** The card makes room for the next one. */
  @observable accessor shouldRunFadeOutAnimation = false;

  constructor(
    { vocabulary, questionType }: ReviewQuestion,
    readonly total: number,
  ) {
    this.vocabulary = vocabulary;
    this.currentQuestionType = questionType;
  }

  /**
   * As one action, so observers never draw the new term with the old answer still open. The fade
   * flag is not reset here: a caller has to wait until the old card has left. Going back from the
   * third card passes index 1.
   */
  @action setUpItem({ vocabulary, questionType }: ReviewQuestion, index: number): void {
    this.vocabulary = vocabulary;
    this.currentQuestionType = questionType;
    this.currentIndex = index;
    this.shouldShowAnswer = false;
  }
}

/** A lesson with cards to turn. */
export class ObservableSpacedRepetitionLessonScreen extends ObservableReviewLesson {
  readonly cards: ReviewIterator;
  readonly reviewState: ObservableReviewState;
  readonly speakExamState = observable.box(ActivityState.INACTIVE);

  constructor(params: ReviewLessonParams, reviewStrategy: ReviewStrategy) {
    super(params, LearningType.INPUT);
    // Has to come before the review state, which takes its first card and the fixed total from it.
    this.cards = new ReviewIterator(params.vocabularyList, reviewStrategy);
    this.reviewState = new ObservableReviewState(this.cards.current(), this.cards.total);
  }
}
