/*
 * Draws one term with its grade in each skill that the play trained. It observes the sheets' maps,
 * so a grade chosen in the menu or a newly computed next review redraws the row.
 */
import { observer } from "mobx-react-lite";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { FeedbackItem } from "../grades/FeedbackItem";
import type { ObservableReviewFeedbackScreen } from "./ObservableReviewFeedbackScreen";
import type { ReviewFeedbackScreenDelegate } from "./ReviewFeedbackScreenDelegate";

interface Props {
  term: SavedTerm;
  screen: ObservableReviewFeedbackScreen;
  delegate: ReviewFeedbackScreenDelegate;
}

export const ReviewFeedbackItem = observer(function ReviewFeedbackItem({ term, screen, delegate }: Props) {
  const { vocabularyId } = term;

  // A sheet without a grade for this term adds nothing: with grades in two of three sheets, the
  // row gets two entries.
  const grades = delegate.sheets.flatMap(({ skill, sheet }) => {
    const grade = sheet.grades.get(vocabularyId);
    if (!grade) return [];
    const change = () => delegate.showFeedbackSelectionMenu(vocabularyId, sheet);
    const next = sheet.nextReviews.get(vocabularyId);
    // Without `change` the grade can be seen but not altered, as a review requires.
    return [{ skill, grade, next, change: screen.isReview ? undefined : change }];
  });
  return <FeedbackItem term={term} grades={grades} editVocab={delegate.editVocab} />;
});
