import { runInAction } from "mobx";
import type { Feedback } from "@/core/enums/Feedback";
import type { ReviewedTerm } from "@/database/schedulers/SkillScheduler";
import type { ObservableReviewFeedbackBarState } from "../../feedback/grades/ObservableReviewFeedbackBarState";
import type { ReviewFeedbackButtonDelegate } from "../../feedback/grades/ReviewFeedbackButtonDelegate";
import type { ReviewFeedbackDataDelegate } from "../../feedback/grades/ReviewFeedbackDataDelegate";

/** Tells on each grade button when the term would come back. */
export class ReviewFeedbackBarDelegate {
  constructor(
    private readonly reviewFeedbackBarState: ObservableReviewFeedbackBarState,
    private readonly reviewFeedbackDataDelegate: ReviewFeedbackDataDelegate,
    private readonly reviewFeedbackButtonDelegate: ReviewFeedbackButtonDelegate,
  ) {}

  /** @param given the grade that the term has: it gets a button, also when it is none of the usual ones */
  calculateNextReviewData(term: ReviewedTerm, numberOfFeedbackButtons: number, given?: Feedback): void {
    const usual = this.reviewFeedbackButtonDelegate.getButtonsToShow(numberOfFeedbackButtons);
    const grades = this.reviewFeedbackButtonDelegate
      .getButtonsToShow(5)
      .filter((grade) => grade === given || usual.includes(grade));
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
