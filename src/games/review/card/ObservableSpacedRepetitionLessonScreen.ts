import { observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { LearningType } from "@/core/enums/LearningType";
import { ObservableReviewLesson } from "../lesson/ObservableReviewLesson";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { ObservableReviewState } from "./ObservableReviewState";
import type { ReviewIterator } from "./ReviewIterator";

/** A lesson with cards to turn. */
export class ObservableSpacedRepetitionLessonScreen extends ObservableReviewLesson {
  readonly reviewState: ObservableReviewState;
  readonly speakExamState = observable.box(ActivityState.INACTIVE);

  constructor(params: ReviewLessonParams, cards: Pick<ReviewIterator, "current" | "total">) {
    super(params, LearningType.INPUT);
    this.reviewState = new ObservableReviewState(cards.current(), cards.total);
  }
}
