/*
 * Fits the shared review flow to a skill that keeps its progress in the speaking record of a term.
 */
import { LessonType } from "@/core/enums/LessonType";
import type { SagaServices } from "@/core/saga/SagaServices";
import { SpeakingScheduler } from "@/database/schedulers/SpeakingScheduler";
import { countReview, type ReviewedSkill } from "./ReviewedSkill";
import { ReviewSaga } from "./ReviewSaga";

/** Serves the reviews by speaking. */
export class SpeakingSaga extends ReviewSaga {
  static readonly skill: ReviewedSkill = {
    lessonType: LessonType.SPEAKING,
    scheduler: new SpeakingScheduler(),
    model: "speakingModel",
    settings: "speaking",
    getState: ({ speaking }) => ({ speaking }),
    // Builds the whole record anew, so a field added to it must be set here too. A term never
    // spoken starts with a count of 1.
    toChange: ({ speaking }, level, lastSpokenAt) => ({
      speaking: { level, lastSpokenAt, reviewedCount: countReview(speaking) },
    }),
  };

  constructor(services: SagaServices) {
    super(services, SpeakingSaga.skill);
  }
}
