/*
 * Fits the shared review flow to a skill whose level, date and count lie directly on the term. The
 * static skill object holds all that differs, and the constructor hands it to ReviewSaga.
 */
import { ActionType } from "@/core/actions/ActionType";
import { LessonType } from "@/core/enums/LessonType";
import type { SagaServices } from "@/core/saga/SagaServices";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { countReview, type ReviewedSkill } from "./ReviewedSkill";
import { ReviewSaga } from "./ReviewSaga";

/** Serves the reviews by reading and listening. */
export class SpacedRepetitionSaga extends ReviewSaga {
  static readonly skill: ReviewedSkill = {
    lessonType: LessonType.SPACED_REPETITION,
    scheduler: new SpacedRepetitionScheduler(),
    countsProgress: ActionType.SPACED_REPETITION__FETCHING_DUE_AND_NEW_COUNTS,
    model: "spacedRepetitionModel",
    settings: "spacedRepetition",
    getState: ({ level, lastLearnedAt, reviewedCount }) => ({ level, lastLearnedAt, reviewedCount }),
    // Counts on from the term's own reviewedCount; a term without one gets 1.
    toChange: (term, level, lastLearnedAt) => ({ level, lastLearnedAt, reviewedCount: countReview(term) }),
  };

  constructor(services: SagaServices) {
    super(services, SpacedRepetitionSaga.skill);
  }
}
