/*
 * Lists builders that each make one review saga from the services passed in. Importing the list
 * constructs no saga; that happens when a builder is called.
 */
import type { ProtectedSagaBuilder } from "@/core/saga/ProtectedSaga";
import { CourseReviewSaga } from "./CourseReviewSaga";
import { GameSaga } from "./GameSaga";
import { SpacedRepetitionSaga } from "./SpacedRepetitionSaga";
import { SpeakingSaga } from "./SpeakingSaga";
import { WritingSaga } from "./WritingSaga";

export const reviewSagas: ProtectedSagaBuilder[] = [
  (services) => new SpacedRepetitionSaga(services),
  (services) => new WritingSaga(services),
  (services) => new SpeakingSaga(services),
  (services) => new CourseReviewSaga(services),
  (services) => new GameSaga(services),
];
