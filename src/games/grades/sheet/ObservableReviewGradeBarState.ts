import type { IObservableArray } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import type { NextReviewData } from "./NextReviewData";

export class ObservableReviewGradeBarState {
  /** @param nextReviewByGrade for each button, in their order, what its grade would do to the term; replaced whole */
  constructor(readonly nextReviewByGrade: IObservableArray<readonly [Grade, NextReviewData]>) {}
}
