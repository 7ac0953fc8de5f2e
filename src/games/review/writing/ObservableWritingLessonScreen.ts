/*
 * Holds the state of one writing lesson: what the base class keeps for the writing type, the
 * form's state, and a result that begins empty.
 */
import { LearningType } from "@/core/enums/LearningType";
import type { ObservableWritingFormState } from "../../quiz/writing/ObservableWritingFormState";
import { ObservableWritingResult } from "../../quiz/writing/ObservableWritingResult";
import { ObservableReviewLesson } from "../lesson/ObservableReviewLesson";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";

export class ObservableWritingLessonScreen extends ObservableReviewLesson {
  readonly writingResult = new ObservableWritingResult();

  /**
   * The form state comes ready made, with its first question in it, because the questions belong
   * to the caller.
   */
  constructor(
    params: ReviewLessonParams,
    readonly writingFormState: ObservableWritingFormState,
    readonly shouldHighlightOnError: boolean,
  ) {
    super(params, LearningType.WRITING);
  }

  /** Where the countdown looks for its time. */
  get gameState(): ObservableWritingFormState {
    return this.writingFormState;
  }
}
