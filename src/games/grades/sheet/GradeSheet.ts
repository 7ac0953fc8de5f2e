import { type ObservableMap, observableRef, runInAction } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { GradeList } from "@/exercises/play/ObservableGradeListState";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { type NextReviewData, ReviewGradeDataDelegate } from "./ReviewGradeDataDelegate";

export interface GradedPlay {
  skill: TypeSkillGame;
  /** By id, as they were before the play. */
  vocabularyList: ReadonlyMap<string, SavedTerm>;
}

/** Both go by the term's id. */
interface Grades {
  grades: GradeList;
  /** Filled for all terms that have a grade. */
  nextReviews: ObservableMap<string, NextReviewData>;
}

/** The grades that a play gave in one skill, and what they do to its terms. */
export class GradeSheet {
  readonly grades: GradeList;
  readonly nextReviews: ObservableMap<string, NextReviewData>;
  readonly dataDelegate: ReviewGradeDataDelegate;
  private readonly vocabularyList: ReadonlyMap<string, SavedTerm>;
  private readonly saveResultDelegate: SkillSaveResultDelegate;
  @observableRef private accessor stored: ReadonlyMap<string, Grade>;

  constructor(
    screen: Pick<OpenScreen, "eventBus" | "rootStore">,
    { skill, vocabularyList, grades, nextReviews }: GradedPlay & Grades,
  ) {
    this.grades = grades;
    this.nextReviews = nextReviews;
    this.vocabularyList = vocabularyList;
    this.dataDelegate = new ReviewGradeDataDelegate(skill, screen.rootStore);
    this.saveResultDelegate = new SkillSaveResultDelegate(screen, skill, vocabularyList, grades);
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
  async save(): Promise<void> {
    const grades = new Map(this.grades);
    await this.saveResultDelegate.save(false, this.changes);
    runInAction(() => {
      this.stored = grades;
    });
  }

  /** Grades that another screen has stored. */
  takeStored(grades: ReadonlyMap<string, Grade>): void {
    runInAction(() => {
      this.stored = new Map(grades);
      for (const [vocabularyId, grade] of grades) this.setGrade(vocabularyId, grade);
    });
  }
}
