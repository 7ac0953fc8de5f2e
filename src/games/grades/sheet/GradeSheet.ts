import { type ObservableMap, observableRef, runInAction } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import type { GradeList } from "@/exercises/play/ObservableGradeListState";
import type { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { NextReviewData } from "./NextReviewData";
import type { ReviewGradeDataDelegate } from "./ReviewGradeDataDelegate";

/** The grades that a play gave in one skill, and what they do to its terms. */
export class GradeSheet {
  @observableRef private accessor stored: ReadonlyMap<string, Grade>;

  /** All maps go by the term's id. The terms are as they were before the play. */
  constructor(
    private readonly vocabularyList: ReadonlyMap<string, SavedTerm>,
    readonly grades: GradeList,
    readonly nextReviews: ObservableMap<string, NextReviewData>,
    readonly dataDelegate: ReviewGradeDataDelegate,
    private readonly saveResultDelegate: SkillSaveResultDelegate,
  ) {
    this.stored = new Map(grades);
    for (const [vocabularyId, grade] of this.stored) this.setGrade(vocabularyId, grade);
  }

  get isChanged(): boolean {
    return this.changes.size > 0;
  }

  private get changes(): ReadonlyMap<string, Grade> {
    return new Map(
      [...this.grades].filter(([vocabularyId, grade]) => this.stored.get(vocabularyId) !== grade),
    );
  }

  setGrade(vocabularyId: string, grade: Grade): void {
    const term = this.vocabularyList.get(vocabularyId);
    runInAction(() => {
      this.grades.set(vocabularyId, grade);
      if (term) this.nextReviews.set(vocabularyId, this.dataDelegate.calculateNextReviewData(term, grade));
    });
  }

  /** A term that is gone is neither listed nor written again. */
  forget(vocabularyId: string): void {
    runInAction(() => this.grades.delete(vocabularyId));
  }

  /** The play has been counted before. Grades that stay keep their time, and what other devices made of them. */
  save(callbacks: SaveCallbacks): void {
    const grades = new Map(this.grades);
    this.saveResultDelegate.save(
      false,
      {
        ...callbacks,
        onSaveSucceeded: () => {
          runInAction(() => {
            this.stored = grades;
          });
          callbacks.onSaveSucceeded();
        },
      },
      this.changes,
    );
  }

  /** Grades that another screen has stored. */
  takeStored(grades: ReadonlyMap<string, Grade>): void {
    runInAction(() => {
      this.stored = new Map(grades);
      for (const [vocabularyId, grade] of grades) this.setGrade(vocabularyId, grade);
    });
  }
}
