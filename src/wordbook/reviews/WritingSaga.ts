/*
 * Fits the shared review flow to a skill that keeps its progress in the writing record of a term.
 */
import { LessonType } from "@/core/enums/LessonType";
import type { SagaServices } from "@/core/saga/SagaServices";
import { WritingScheduler } from "@/database/schedulers/WritingScheduler";
import { countReview, type ReviewedSkill } from "./ReviewedSkill";
import { ReviewSaga } from "./ReviewSaga";

/** Serves the reviews by writing. */
export class WritingSaga extends ReviewSaga {
  static readonly skill: ReviewedSkill = {
    lessonType: LessonType.WRITING,
    scheduler: new WritingScheduler(),
    model: "writingModel",
    settings: "writing",
    getState: ({ writing }) => ({ writing }),
    // Builds the whole record anew, so a field added to it must be set here too. A term never
    // written starts with a count of 1.
    toChange: ({ writing }, level, lastWrittenAt) => ({
      writing: { level, lastWrittenAt, reviewedCount: countReview(writing) },
    }),
  };

  constructor(services: SagaServices) {
    super(services, WritingSaga.skill);
  }
}
