import type { IObservableArray } from "mobx";
import type { Feedback } from "@/core/enums/Feedback";
import type { NextReviewData } from "./NextReviewData";

export class ObservableReviewFeedbackBarState {
  /** @param nextReviewByFeedback for each button, in their order, what its grade would do to the term; replaced whole */
  constructor(readonly nextReviewByFeedback: IObservableArray<readonly [Feedback, NextReviewData]>) {}
}
