/*
 * Renders one term of a play with an entry for each skill in which it has a grade. As an observer
 * it renders again when a sheet changes that grade or its next review.
 */
import { observer } from "mobx-react-lite";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { GradeItem } from "../sheet/GradeItem";
import type { ObservableReviewGradeScreen } from "./ObservableReviewGradeScreen";
import type { ReviewGradeScreenDelegate } from "./ReviewGradeScreenDelegate";

interface Props {
  term: SavedTerm;
  screen: ObservableReviewGradeScreen;
  delegate: ReviewGradeScreenDelegate;
}

export const ReviewGradeItem = observer(function ReviewGradeItem({ term, screen, delegate }: Props) {
  const { vocabularyId } = term;

  const grades = delegate.sheets.flatMap(({ skill, sheet }) => {
    const grade = sheet.grades.get(vocabularyId);
    // A skill without a grade for this term gives an empty array, which flatMap drops.
    if (!grade) return [];
    const change = () => delegate.showGradeSelectionMenu(vocabularyId, sheet);
    const next = sheet.nextReviews.get(vocabularyId);
    // Without a change callback the item has nothing to call, which keeps the grades of a review
    // as they are.
    return [{ skill, grade, next, change: screen.isReview ? undefined : change }];
  });
  return <GradeItem term={term} grades={grades} editVocab={delegate.editVocab} />;
});
