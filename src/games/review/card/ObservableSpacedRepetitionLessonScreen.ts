import { observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { LearningType } from "@/core/enums/LearningType";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableReviewLesson } from "../lesson/ObservableReviewLesson";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { ObservableReviewState } from "./ObservableReviewState";
import type { ReviewIterator } from "./ReviewIterator";

/** A lesson with cards to turn. */
export class ObservableSpacedRepetitionLessonScreen extends ObservableReviewLesson {
  readonly reviewState: ObservableReviewState;
  readonly speakExamState = observable.box(ActivityState.INACTIVE);

  constructor(
    componentId: string,
    screenName: ScreenName,
    params: ReviewLessonParams,
    cards: Pick<ReviewIterator, "current" | "total">,
  ) {
    super(componentId, screenName, params, LearningType.INPUT);
    this.reviewState = new ObservableReviewState(cards.current(), cards.total);
  }
}
