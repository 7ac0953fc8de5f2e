/*
 * Holds the state and the actions of a screen where the grades of one play are changed term by
 * term. The model copies the opener's grades into an observable map, and a grade sheet works on
 * that copy together with the map of next reviews. Selecting a term fills the bar, setGrade then
 * changes that term in the sheet, and saving stores the sheet before the opener gets the grades
 * and the screen is dismissed.
 */
import { type ObservableMap, observable, runInAction } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import {
  ObservableReviewGradeBarState,
  ReviewGradeBarDelegate,
} from "../../review/card/ReviewGradeBarDelegate";
import { GradeSaveDelegate } from "../sheet/GradeSaveDelegate";
import { type GradedPlay, GradeSheet } from "../sheet/GradeSheet";
import type { NextReviewData } from "../sheet/ReviewGradeDataDelegate";

interface EditReviewGradeParams extends GradedPlay {
  originalGradeList: ReadonlyMap<string, Grade>;
  /** As it is now: the terms are those of before the play. */
  isArchived(vocabularyId: string): boolean;
  /**
   * Called once the sheet is stored, with a copy of all its grades, changed or not.
   */
  onSaveSucceeded(gradeList: ReadonlyMap<string, Grade>): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_REVIEW_GRADE_SCREEN]: EditReviewGradeParams;
  }
}

/** Where the grades of a game are changed, one term after the other. */
export class ObservableEditReviewGradeScreen extends ObservableScreen {
  readonly vocabularyList: ReadonlyMap<string, SavedTerm>;
  readonly gradeListState: ObservableGradeListState;
  readonly allNextReviewData: ObservableMap<string, NextReviewData> = observable.map();
  readonly reviewGradeBarState = new ObservableReviewGradeBarState();
  /** Empty while no term is selected. */
  readonly selectedVocabularyId = observable.box("");

  constructor({ vocabularyList, originalGradeList }: EditReviewGradeParams) {
    super();
    this.vocabularyList = vocabularyList;
    // Copied, so that choosing a grade here leaves the opener's map as it was.
    this.gradeListState = new ObservableGradeListState(observable.map(new Map(originalGradeList)));
  }
}

/** All five, however many buttons a review offers. */
const GRADES = 5;

/** Changes the grades of a play, one term after the other, on a bar that shows what each grade does. */
export class EditReviewGradeScreenDelegate {
  private readonly sheet: GradeSheet;
  private readonly reviewGradeBarDelegate: ReviewGradeBarDelegate;
  private readonly gradeSaveDelegate: GradeSaveDelegate;

  constructor(private readonly screen: OpenScreen<EditReviewGradeParams, ObservableEditReviewGradeScreen>) {
    const { passedProps, dialogDelegate } = screen;
    const { gradeListState, allNextReviewData, reviewGradeBarState } = screen.observableScreen;
    // The sheet gets the model's own maps, not copies, so what it writes there is what the screen
    // shows.
    this.sheet = new GradeSheet(screen, {
      ...passedProps,
      grades: gradeListState.gradeList,
      nextReviews: allNextReviewData,
    });
    // The bar takes its previews from the sheet's data delegate, so the sheet has to be created
    // first.
    this.reviewGradeBarDelegate = new ReviewGradeBarDelegate(reviewGradeBarState, this.sheet.dataDelegate);
    this.gradeSaveDelegate = new GradeSaveDelegate(new RequestDialogs(dialogDelegate));
  }

  /** Shows the bar for a term, and hides it when it is there already. */
  readonly showGradeSelectionMenu = (vocabularyId: string): void => {
    const { selectedVocabularyId, vocabularyList } = this.screen.observableScreen;
    const term = vocabularyList.get(vocabularyId);
    const isSelected = selectedVocabularyId.get() === vocabularyId;
    // Filled before the selection changes, so the bar has the next reviews of this term by the
    // time it appears. A second press on the same term only clears the selection and needs no new
    // data.
    if (term && !isSelected) this.reviewGradeBarDelegate.calculateNextReviewData(term, GRADES);
    runInAction(() => selectedVocabularyId.set(isSelected ? "" : vocabularyId));
  };

  /**
   * Acts on whichever term is selected at the moment of the press, so showGradeSelectionMenu has
   * to come first.
   */
  readonly setGrade = (grade: Grade): void =>
    this.sheet.setGrade(this.screen.observableScreen.selectedVocabularyId.get(), grade);

  isArchived(vocabularyId: string): boolean {
    return this.screen.passedProps.isArchived(vocabularyId);
  }

  readonly hasChanges = (): boolean => this.sheet.isChanged;

  readonly saveResult = async (): Promise<void> => {
    const { passedProps, navigatorDelegate } = this.screen;
    // False means that the grades could not be stored: the opener hears nothing, the screen stays
    // open, and saving can be tried again.
    if (!(await this.gradeSaveDelegate.save([this.sheet]))) return;
    // A plain copy, so the opener does not hold the observable map that the sheet works on.
    passedProps.onSaveSucceeded(new Map(this.sheet.grades));
    navigatorDelegate.dismissScreen();
  };

  /** Changed grades are not lost. */
  readonly leave = (): void => {
    // saveResult dismisses the screen itself after a successful save, so only the other branch
    // does it here.
    if (this.hasChanges()) void this.saveResult();
    else this.screen.navigatorDelegate.dismissScreen();
  };
}
