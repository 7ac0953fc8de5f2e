import { observable } from "mobx";
import { config } from "@/core/config/config";
import { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";

/** The terms of a writing quiz by how they were answered. */
export class ObservableWritingResult {
  readonly vocabularyIdsWithNoHintsUsed = observable.array<string>();
  readonly vocabularyIdsWithHintsUsed = observable.array<string>();
  readonly skippedVocabularyIds = observable.array<string>();

  has(vocabularyId: string): boolean {
    return [
      this.vocabularyIdsWithNoHintsUsed,
      this.vocabularyIdsWithHintsUsed,
      this.skippedVocabularyIds,
    ].some((list) => list.includes(vocabularyId));
  }

  /** Only what was known without help counts as right. */
  get graded(): ObservableGradedResult {
    const others = this.vocabularyIdsWithHintsUsed.length + this.skippedVocabularyIds.length;
    return new ObservableGradedResult(
      config.quiz.gradeScale,
      this.vocabularyIdsWithNoHintsUsed.length,
      others,
    );
  }
}
