import { runInAction } from "mobx";
import type { Feedback } from "@/core/enums/Feedback";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ReviewFeedbackBarDelegate } from "../../review/card/ReviewFeedbackBarDelegate";
import type { GradeSaveDelegate } from "../grades/GradeSaveDelegate";
import type { GradeSheet } from "../grades/GradeSheet";
import type { ObservableEditReviewFeedbackScreen } from "./ObservableEditReviewFeedbackScreen";

/** All five, however many buttons a review offers. */
const GRADES = 5;

/** Changes the grades of a play, one term after the other, on a bar that shows what each grade does. */
export class EditReviewFeedbackScreenDelegate {
  constructor(
    private readonly screen: ObservableEditReviewFeedbackScreen,
    private readonly sheet: GradeSheet,
    private readonly reviewFeedbackBarDelegate: ReviewFeedbackBarDelegate,
    private readonly gradeSaveDelegate: GradeSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onSaveSucceeded: (feedbackList: ReadonlyMap<string, Feedback>) => void,
  ) {}

  /** Shows the bar for a term, and hides it when it is there already. */
  readonly showFeedbackSelectionMenu = (vocabularyId: string): void => {
    const { selectedVocabularyId, vocabularyList } = this.screen;
    const term = vocabularyList.get(vocabularyId);
    const isSelected = selectedVocabularyId.get() === vocabularyId;
    if (term && !isSelected) this.reviewFeedbackBarDelegate.calculateNextReviewData(term, GRADES);
    runInAction(() => selectedVocabularyId.set(isSelected ? "" : vocabularyId));
  };

  readonly setFeedBack = (grade: Feedback): void =>
    this.sheet.setGrade(this.screen.selectedVocabularyId.get(), grade);

  readonly saveResult = (): void =>
    this.gradeSaveDelegate.save([this.sheet], () => {
      this.onSaveSucceeded(new Map(this.sheet.grades));
      this.navigatorDelegate.dismissScreen();
    });

  /** Changed grades are not lost. */
  readonly leave = (): void => {
    if (this.sheet.isChanged) this.saveResult();
    else this.navigatorDelegate.dismissScreen();
  };
}
