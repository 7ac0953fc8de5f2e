import { observable, runInAction } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import type { ReviewedTerm } from "@/database/schedulers/SkillScheduler";
import { ReviewGradeButtonDelegate } from "../../grades/sheet/ReviewGradeButtonDelegate";
import type { NextReviewData, ReviewGradeDataDelegate } from "../../grades/sheet/ReviewGradeDataDelegate";

export class ObservableReviewGradeBarState {
  /** For each button, in their order, what its grade would do to the term; replaced whole. */
  readonly nextReviewByGrade = observable.array<readonly [Grade, NextReviewData]>([], { deep: false });
}

/** Tells on each grade button when the term would come back. */
export class ReviewGradeBarDelegate {
  private readonly reviewGradeButtonDelegate = new ReviewGradeButtonDelegate();

  constructor(
    private readonly reviewGradeBarState: ObservableReviewGradeBarState,
    private readonly reviewGradeDataDelegate: ReviewGradeDataDelegate,
  ) {}

  /** @param given the grade that the term has: it gets a button, also when it is none of the usual ones */
  calculateNextReviewData(term: ReviewedTerm, numberOfGradeButtons: number, given?: Grade): void {
    const usual = this.reviewGradeButtonDelegate.getButtonsToShow(numberOfGradeButtons);
    const grades = this.reviewGradeButtonDelegate
      .getButtonsToShow(5)
      .filter((grade) => grade === given || usual.includes(grade));
    // "3 days" fits on four buttons, "3d" on five.
    const isShortForm = grades.length > 4;
    const next = grades.map(
      (grade) =>
        [
          grade,
          this.reviewGradeDataDelegate.calculateNextReviewData(term, grade, isShortForm, true),
        ] as const,
    );
    runInAction(() => this.reviewGradeBarState.nextReviewByGrade.replace(next));
  }
}
