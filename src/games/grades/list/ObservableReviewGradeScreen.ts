import type { ObservableMap } from "mobx";
import type { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { NextReviewData } from "../sheet/NextReviewData";

type NextReviews = ObservableMap<string, NextReviewData>;

/** The terms of a game with their grades. All maps go by the term's id. */
export class ObservableReviewGradeScreen extends ObservableScreen {
  /**
   * @param isReview played without points: the grades cannot be changed
   * @param speakNextReviewData this one and the two after it serve games that train several skills
   */
  constructor(
    readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    readonly isReview: boolean,
    readonly gradeListState: ObservableGradeListState,
    readonly allNextReviewData: NextReviews,
    readonly speakNextReviewData: NextReviews,
    readonly writeNextReviewData: NextReviews,
    readonly inputNextReviewData: NextReviews,
  ) {
    super();
  }
}
