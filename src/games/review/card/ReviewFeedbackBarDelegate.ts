import { runInAction } from "mobx";
import type { ReviewedTerm } from "@/database/schedulers/SkillScheduler";
import type { ObservableReviewFeedbackBarState } from "../../framework/models/ObservableReviewFeedbackBarState";
import type { ReviewFeedbackButtonDelegate } from "../../framework/settings/ReviewFeedbackButtonDelegate";
import type { ReviewFeedbackDataDelegate } from "../../framework/skills/ReviewFeedbackDataDelegate";

/** Tells on each grade button when the term would come back. */
export class ReviewFeedbackBarDelegate {
  constructor(
    private readonly reviewFeedbackBarState: ObservableReviewFeedbackBarState,
    private readonly reviewFeedbackDataDelegate: ReviewFeedbackDataDelegate,
    private readonly reviewFeedbackButtonDelegate: ReviewFeedbackButtonDelegate,
  ) {}

  calculateNextReviewData(term: ReviewedTerm, numberOfFeedbackButtons: number): void {
    const grades = this.reviewFeedbackButtonDelegate.getButtonsToShow(numberOfFeedbackButtons);
    // "3 days" fits on four buttons, "3d" on five.
    const isShortForm = grades.length > 4;
    const next = grades.map(
      (grade) =>
        [
          grade,
          this.reviewFeedbackDataDelegate.calculateNextReviewData(term, grade, isShortForm, true),
        ] as const,
    );
    runInAction(() => this.reviewFeedbackBarState.nextReviewByFeedback.replace(next));
  }
}
