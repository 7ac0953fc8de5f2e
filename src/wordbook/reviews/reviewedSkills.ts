import { ActionType } from "@/core/actions/ActionType";
import { LessonType } from "@/core/enums/LessonType";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { SkillScheduler } from "@/database/schedulers/SkillScheduler";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { SpeakingScheduler } from "@/database/schedulers/SpeakingScheduler";
import { WritingScheduler } from "@/database/schedulers/WritingScheduler";
import type { PlayedTerm } from "./ReviewRequests";

export interface ReviewedSkill {
  /** Its actions and error codes begin with the same word. */
  lessonType: LessonType;
  scheduler: SkillScheduler;
  model: "spacedRepetitionModel" | "writingModel" | "speakingModel";
  settings: "spacedRepetition" | "writing" | "speaking";
  countsProgress?: ActionType;
  /** What a term keeps of a review in this skill. */
  toChange(term: PlayedTerm, level: number, reviewedAt: Date): Omit<VocabularyChange, "vocabularyId">;
}

const countReview = (reviewed: { reviewedCount?: number } | undefined) => (reviewed?.reviewedCount ?? 0) + 1;

export const reviewedSkills: readonly ReviewedSkill[] = [
  {
    lessonType: LessonType.SPACED_REPETITION,
    scheduler: new SpacedRepetitionScheduler(),
    countsProgress: ActionType.SPACED_REPETITION__FETCHING_DUE_AND_NEW_COUNTS,
    model: "spacedRepetitionModel",
    settings: "spacedRepetition",
    toChange: (term, level, lastLearnedAt) => ({ level, lastLearnedAt, reviewedCount: countReview(term) }),
  },
  {
    lessonType: LessonType.WRITING,
    scheduler: new WritingScheduler(),
    model: "writingModel",
    settings: "writing",
    toChange: ({ writing }, level, lastWrittenAt) => ({
      writing: { level, lastWrittenAt, reviewedCount: countReview(writing) },
    }),
  },
  {
    lessonType: LessonType.SPEAKING,
    scheduler: new SpeakingScheduler(),
    model: "speakingModel",
    settings: "speaking",
    toChange: ({ speaking }, level, lastSpokenAt) => ({
      speaking: { level, lastSpokenAt, reviewedCount: countReview(speaking) },
    }),
  },
];
