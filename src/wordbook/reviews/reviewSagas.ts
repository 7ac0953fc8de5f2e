import type { ProtectedSagaBuilder } from "@/core/saga/ProtectedSaga";
import { CourseReviewSaga } from "./CourseReviewSaga";
import { GameSaga } from "./GameSaga";
import { ReviewSaga } from "./ReviewSaga";
import { reviewedSkills } from "./reviewedSkills";

export const reviewSagas: ProtectedSagaBuilder[] = [
  ...reviewedSkills.map(
    (skill): ProtectedSagaBuilder =>
      (services) =>
        new ReviewSaga(services, skill),
  ),
  (services) => new CourseReviewSaga(services),
  (services) => new GameSaga(services),
];
