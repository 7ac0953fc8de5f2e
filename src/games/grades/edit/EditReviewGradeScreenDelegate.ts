import { runInAction } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ReviewGradeBarDelegate } from "../../review/card/ReviewGradeBarDelegate";
import type { GradeSaveDelegate } from "../sheet/GradeSaveDelegate";
import type { GradeSheet } from "../sheet/GradeSheet";
import type { ObservableEditReviewGradeScreen } from "./ObservableEditReviewGradeScreen";

/** All five, however many buttons a review offers. */
const GRADES = 5;

/** Changes the grades of a play, one term after the other, on a bar that shows what each grade does. */
export class EditReviewGradeScreenDelegate {
  constructor(
    private readonly screen: ObservableEditReviewGradeScreen,
    private readonly sheet: GradeSheet,
    private readonly reviewGradeBarDelegate: ReviewGradeBarDelegate,
    private readonly gradeSaveDelegate: GradeSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onSaveSucceeded: (gradeList: ReadonlyMap<string, Grade>) => void,
  ) {}

  /** Shows the bar for a term, and hides it when it is there already. */
  readonly showGradeSelectionMenu = (vocabularyId: string): void => {
    const { selectedVocabularyId, vocabularyList } = this.screen;
    const term = vocabularyList.get(vocabularyId);
    const isSelected = selectedVocabularyId.get() === vocabularyId;
    if (term && !isSelected) this.reviewGradeBarDelegate.calculateNextReviewData(term, GRADES);
    runInAction(() => selectedVocabularyId.set(isSelected ? "" : vocabularyId));
  };

  readonly setGrade = (grade: Grade): void =>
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
