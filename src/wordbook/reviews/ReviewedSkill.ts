import type { ActionType } from "@/core/actions/ActionType";
import type { LessonType } from "@/core/enums/LessonType";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { SkillScheduler } from "@/database/schedulers/SkillScheduler";
import type { PlayedTerm } from "@/state/terms/ReviewRequests";

export interface ReviewedSkill {
  /** Its actions and error codes begin with the same word. */
  lessonType: LessonType;
  scheduler: SkillScheduler;
  model: "spacedRepetitionModel" | "writingModel" | "speakingModel";
  settings: "spacedRepetition" | "writing" | "speaking";
  countsProgress?: ActionType;
  /** What a term knows of the skill. */
  getState(term: PlayedTerm): Partial<PlayedTerm>;
  /** What a term keeps of a review in this skill. */
  toChange(term: PlayedTerm, level: number, reviewedAt: Date): Omit<VocabularyChange, "vocabularyId">;
}

export const countReview = (reviewed: { reviewedCount?: number } | undefined) =>
  (reviewed?.reviewedCount ?? 0) + 1;
